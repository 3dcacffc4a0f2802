/*
 * One sheet leaves before the next one comes: iOS refuses to present a modal beside one that is still there, and two
 * dimmed backgrounds on top of each other flicker.
 */
const leaving = new Set<object>();
const waiting = new Set<() => void>();

export function startLeaving(sheet: object) {
  leaving.add(sheet);
}

export function finishLeaving(sheet: object) {
  if (!leaving.delete(sheet) || leaving.size > 0) return;
  const next = [...waiting];
  waiting.clear();
  next.forEach(show => show());
}

/** Calls `show` once no sheet is leaving; gives a function that takes the wish back. */
export function whenNoneLeaves(show: () => void): () => void {
  let wanted = true;
  const turn = () => {
    if (!wanted) return;
    if (leaving.size > 0) waiting.add(turn);
    else show();
  };
  // A sheet that closes in the same update may only say so after this one.
  queueMicrotask(turn);
  return () => {
    wanted = false;
    waiting.delete(turn);
  };
}
