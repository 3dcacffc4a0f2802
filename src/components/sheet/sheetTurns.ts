/*
 * One sheet leaves before the next one comes: iOS refuses to present anything beside a modal that is still there, and
 * two dimmed backgrounds on top of each other flicker.
 */
const leaving = new Set<object>();
const waiting = new Set<() => void>();

/** What iOS takes to dismiss a modal that is no longer drawn. */
const dismissal = 50;

export function startLeaving(sheet: object) {
  leaving.add(sheet);
}

export function finishLeaving(sheet: object) {
  if (!leaving.has(sheet)) return;
  setTimeout(() => {
    leaving.delete(sheet);
    const next = [...waiting];
    waiting.clear();
    next.forEach(act => act());
  }, dismissal);
}

/** Calls `act` once no sheet is leaving; gives a function that takes the wish back. */
export function whenNoneLeaves(act: () => void): () => void {
  let isWanted = true;
  const turn = () => {
    if (!isWanted) return;
    if (leaving.size > 0) waiting.add(turn);
    else act();
  };
  // A sheet that closes in the same update may only say so after this one.
  queueMicrotask(turn);
  return () => {
    isWanted = false;
    waiting.delete(turn);
  };
}
