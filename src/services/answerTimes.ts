/**
 * In which order questions were asked and changes were saved. A list that was asked for before a change was saved
 * doesn't know of it, however late its answer comes.
 */
let moment = 0;
let lastChange = 0;

/** Of anything that the parent changes. */
export const nextMoment = (): number => (lastChange = ++moment);
/** Of a request that only reads. */
export const nextReading = (): number => ++moment;
/** Whether nothing has been changed since. */
export const isLatest = (asked: number): boolean => asked > lastChange;

const askedAt = new WeakMap<object, number>();

/** Remembers for every record of an answer when it was asked for. */
export function stampAnswer(answer: unknown, asked: number): void {
  if (typeof answer !== 'object' || answer === null) return;
  askedAt.set(answer, asked);
  for (const part of Object.values(answer)) stampAnswer(part, asked);
}

/** A record that the app has copied and changed is as old as the answer it comes from. */
export function stampCopies(answer: unknown, asked: number): void {
  if (typeof answer !== 'object' || answer === null || askedAt.has(answer)) return;
  askedAt.set(answer, asked);
  for (const part of Object.values(answer)) stampCopies(part, asked);
}

export const whenAsked = (record: object): number => askedAt.get(record) ?? 0;
