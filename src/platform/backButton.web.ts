const handlers: (() => boolean)[] = [];

const isAnswered = () => [...handlers].reverse().some(handler => handler());

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  // A dialog of the page answers the key itself.
  if ((event.target as Element | null)?.closest?.('dialog')) return;
  if (isAnswered()) event.preventDefault();
}

/** The browser's back button stands in for the phone's, and so does the Escape key. */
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

/** Nobody is kept on a web page. */
export const keepAppOpen = () => () => undefined;

/*
 * A page hears of a press on the browser's back button only when the browser has gone back. So the app stands on top
 * of entries in the browser's history that are nothing but steps: a press leads one down, is answered, and the app
 * climbs up again. The second step is there for a second press that comes before that.
 */
const TOP = 2;

/** Two moves through the history at a time would break off what the page is loading. */
const CLIMB_DELAY = 100;

const height = () => (history.state as { height?: number } | null)?.height ?? 0;

/** `goBack` gets the presses that no listener has answered; what it doesn't answer either leaves the page. */
export function takeBrowserBack(goBack: () => boolean): () => void {
  let stoodAt = height();
  let isLeaving = false;
  let climbing: ReturnType<typeof setTimeout> | undefined;

  const buildSteps = () => {
    isLeaving = false;
    for (let step = height() + 1; step <= TOP; step++) history.pushState({ height: step }, '');
    stoodAt = height();
  };

  const climb = () => {
    if (height() < TOP) history.go(TOP - height());
  };

  const answer = () => {
    const dialog = document.querySelector('dialog[open]');
    if (!dialog) return isAnswered() || goBack();
    dialog.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    return true;
  };

  const onPopState = () => {
    const presses = stoodAt - height();
    stoodAt = height();
    for (let press = 0; press < presses && !isLeaving; press++) isLeaving = !answer();
    clearTimeout(climbing);
    if (!isLeaving) climbing = setTimeout(climb, CLIMB_DELAY);
    else if (presses > 0) history.back();
  };

  // The address has said where to begin; a reload begins at the start.
  history.replaceState(history.state, '', '/');
  // Browsers pass over entries that a page adds before it has been touched.
  if (navigator.userActivation?.hasBeenActive) buildSteps();
  window.addEventListener('click', buildSteps, true);
  window.addEventListener('popstate', onPopState);
  return () => {
    clearTimeout(climbing);
    window.removeEventListener('click', buildSteps, true);
    window.removeEventListener('popstate', onPopState);
  };
}
