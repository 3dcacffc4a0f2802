export function listenToScriptErrors(onError: (error: unknown, isFatal: boolean) => void): void {
  // Without an error it is one of the browser's own remarks, such as one about its layout.
  window.addEventListener('error', event => event.error && onError(event.error, true));
  window.addEventListener('unhandledrejection', event => onError(event.reason, false));
}
