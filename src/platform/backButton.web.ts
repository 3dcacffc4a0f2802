const handlers: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  // A dialog of the page answers the key itself.
  if ((event.target as Element | null)?.closest?.('dialog')) return;
  if ([...handlers].reverse().some(handler => handler())) event.preventDefault();
}

/** The Escape key stands in for the phone's back button. */
export function listenToBackButton(handler: () => boolean): () => void {
  // On its way down: react-native-web lets no key of a text field rise to the window.
  if (!handlers.length) window.addEventListener('keydown', onKeyDown, true);
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (!handlers.length) window.removeEventListener('keydown', onKeyDown, true);
  };
}
