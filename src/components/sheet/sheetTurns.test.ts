/*
 * Checks with fake timers that a waiting call runs once, after the last leaving sheet has gone,
 * and that a withdrawn one doesn't run.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { finishLeaving, startLeaving, whenNoneLeaves } from '@/components/sheet/sheetTurns';

afterEach(() => vi.useRealTimers());

test('a sheet comes only after those that leave have gone', async () => {
  vi.useFakeTimers();
  const [former, other] = [{}, {}];
  const [show, withdrawn] = [vi.fn(), vi.fn()];
  whenNoneLeaves(show);
  const withdraw = whenNoneLeaves(withdrawn);
  // Closed in the same update, but after the new one has asked.
  startLeaving(former);
  startLeaving(other);
  // Lets the queued microtasks run: both calls now find two sheets leaving and start to wait.
  await Promise.resolve();

  finishLeaving(former);
  vi.runAllTimers();
  expect(show).not.toHaveBeenCalled();
  withdraw();
  finishLeaving(other);
  // Sets a second timer, which finds nobody waiting any more.
  finishLeaving(other);
  vi.runAllTimers();
  expect(show).toHaveBeenCalledTimes(1);
  expect(withdrawn).not.toHaveBeenCalled();
});
