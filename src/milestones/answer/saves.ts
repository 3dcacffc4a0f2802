/** Longer than this a page doesn't wait for a save that hangs. */
const PATIENCE = 5000;

const underWay = new Set<Promise<unknown>>();
let started = 0;

/** For every request that changes a milestone. */
export function trackSave<Result>(save: Promise<Result>): Promise<Result> {
  started++;
  underWay.add(save);
  const end = () => underWay.delete(save);
  save.then(end, end);
  return save;
}

const latest = new Map<string, Promise<unknown>>();

type Place = { childId: string; behaviourId: string };

/** What is saved of one milestone goes one after another, so that an earlier answer never replaces a later one. */
export function saveInTurn<Result>(
  { childId, behaviourId }: Place,
  send: () => Promise<Result>,
): Promise<Result> {
  const place = `${childId} ${behaviourId}`;
  const save = (latest.get(place) ?? Promise.resolve()).then(send, send);
  latest.set(place, save);
  return trackSave(save);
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
