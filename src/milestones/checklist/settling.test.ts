/*
 * Drives createSettling with fake timers to check when waiting changes run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { createSettling } from '@/milestones/checklist/settling';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('cards move in the order of the answers, and never while one is being answered', () => {
  const moved: string[] = [];
  const { later, hold } = createSettling(1000);
  later(() => moved.push('first'));
  vi.advanceTimersByTime(900);
  later(() => moved.push('second'));
  // At 1800 nothing has moved: the answer at 900 started the rest of 1000 anew, up to 1900.
  vi.advanceTimersByTime(900);
  expect(moved).toEqual([]);

  const release = hold();
  // The rest ends during the hold, which leaves the changes waiting.
  vi.advanceTimersByTime(5000);
  expect(moved).toEqual([]);
  later(() => moved.push('third'));
  release();
  vi.advanceTimersByTime(1000);
  expect(moved).toEqual(['first', 'second', 'third']);
});
