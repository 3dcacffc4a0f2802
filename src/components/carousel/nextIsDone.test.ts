/*
 * Replays paths through the cards and checks the value that `nextIsDone` ends with.
 */
import { expect, test } from 'vitest';

import { nextIsDone } from '@/components/carousel/nextIsDone';

test.each([
  { count: 3, path: [0, 1], isDone: false },
  { count: 3, path: [0, 1, 2], isDone: true },
  { count: 3, path: [0, 1, 2, 1], isDone: false },
  { count: 3, path: [0, 1, 2, 1, 2], isDone: true },
  { count: 2, path: [0, 1], isDone: true },
  { count: 1, path: [0], isDone: false },
])('of $count cards, after $path "Done" shows: $isDone', ({ count, path, isDone }) => {
  // `slice(1)` shifts the indexes by one, so `path[index]` is the card before `to`: [0, 1, 2]
  // gives 0 to 1 and 1 to 2.
  const moves = path.slice(1).map((to, index) => ({ from: path[index], isForward: to > path[index] }));
  expect(moves.reduce((done, move) => nextIsDone(done, move, count), false)).toBe(isDone);
});
