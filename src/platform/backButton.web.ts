const handlers: (() => boolean)[] = [];

/** Dialogs and fields that use Escape themselves mark the event as handled. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if ([...handlers].reverse().some(handler => handler())) event.preventDefault();
}

/** The Escape key stands in for the phone's back button. */
export function listenToBackButton(handler: () => boolean): () => void {
  if (!handlers.length) window.addEventListener('keydown', onKeyDown);
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (!handlers.length) window.removeEventListener('keydown', onKeyDown);
  };
}
