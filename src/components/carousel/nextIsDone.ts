import type { Move } from '@/components/carousel/SnapScroll';

/** Whether "Next" reads "Done" after a move: once the last card has been reached, until a move back. */
export function nextIsDone(
  isDone: boolean,
  { from, isForward }: Pick<Move, 'from' | 'isForward'>,
  count: number,
) {
  if (!isForward) return false;
  return isDone || from + 2 >= count;
}
