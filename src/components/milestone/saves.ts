import { onForget } from '@/common/createShared';
import { createTurns } from '@/common/createTurns';
import { whilePatient } from '@/store/useLoader';

const underWay = new Set<Promise<unknown>>();
onForget(() => underWay.clear());
let started = 0;

/** For every request that changes a milestone. */
export function trackSave<Result>(save: Promise<Result>): Promise<Result> {
  started++;
  underWay.add(save);
  const end = () => underWay.delete(save);
  save.then(end, end);
  return save;
}

const inTurn = createTurns();

type Place = { childId: string; behaviourId: string };

/** What is saved of one milestone goes one after another, so that an earlier answer never replaces a later one. */
export function saveInTurn<Result>({ childId, behaviourId }: Place, send: () => Promise<Result>): Promise<Result> {
  return trackSave(inTurn(`${childId} ${behaviourId}`, send));
}

/**
 * Reads milestones so that the answer knows of every save. On a bad connection, a page that loads
 * right after a press would otherwise overtake it and show the former answer.
 */
export async function readAfterSaves<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  if (underWay.size > 0) await whilePatient(Promise.allSettled(underWay));
  const before = started;
  const answer = await read();
  return started === before ? answer : readAfterSaves(read);
}
