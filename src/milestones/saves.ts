/** Longer than this a page doesn't wait for a save that hangs. */
const PATIENCE = 5000;

const underWay = new Set<Promise<void>>();

/** For every request that changes a milestone. */
export function trackSave(save: Promise<void>): Promise<void> {
  underWay.add(save);
  void save.then(() => underWay.delete(save));
  return save;
}

/**
 * Waits for the saves that are under way. A page that loads right after a press would otherwise
 * overtake it on a bad connection and show the former answer.
 */
export async function savesSettled(): Promise<void> {
  if (underWay.size === 0) return;
  await Promise.race([Promise.all(underWay), new Promise(resolve => setTimeout(resolve, PATIENCE))]);
}
