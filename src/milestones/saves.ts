/** Longer than this a page doesn't wait for a save that hangs. */
const PATIENCE = 5000;

const underWay = new Set<Promise<void>>();
let started = 0;

/** For every request that changes a milestone. */
export function trackSave(save: Promise<void>): Promise<void> {
  started++;
  underWay.add(save);
  void save.then(() => underWay.delete(save));
  return save;
}

/** For a save that repeats part of an earlier one: it waits for them, however long they take. */
export async function allSaved(): Promise<void> {
  await Promise.all(underWay);
}

async function savesSettled(): Promise<void> {
  if (underWay.size === 0) return;
  await Promise.race([Promise.all(underWay), new Promise(resolve => setTimeout(resolve, PATIENCE))]);
}

/**
 * Reads milestones so that the answer knows of every save. On a bad connection, a page that loads
 * right after a press would otherwise overtake it and show the former answer.
 */
export async function readAfterSaves<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  await savesSettled();
  const before = started;
  const answer = await read();
  return started === before ? answer : readAfterSaves(read);
}
