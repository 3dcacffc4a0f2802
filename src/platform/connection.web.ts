/**
 * Passes on the browser's online event without delay, until the returned function is called.
 */
export function listenToConnection(onBack: () => void): () => void {
  window.addEventListener('online', onBack);
  return () => window.removeEventListener('online', onBack);
}
