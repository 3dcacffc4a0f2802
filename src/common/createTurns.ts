import { onForget } from '@/common/createShared';

/** Work on the same thing is done one after another, whatever becomes of each: what began first never ends last. */
export function createTurns() {
  const latest = new Map<string, Promise<unknown>>();
  // What waits for the service then never ends.
  onForget(() => latest.clear());

  return <Result>(thing: string, work: () => Promise<Result>): Promise<Result> => {
    const turn = (latest.get(thing) ?? Promise.resolve()).then(work, work);
    latest.set(thing, turn);
    return turn;
  };
}
