/*
 * Follows two wishes, one of them withdrawn, while two sheets leave one after the other.
 */
import { expect, test, vi } from 'vitest';

import { finishLeaving, startLeaving, whenNoneLeaves } from '@/platform/layerTurns';

test('what follows a sheet comes only after all that leave have gone', async () => {
  const [former, other] = [{}, {}];
  const [act, withdrawn] = [vi.fn(), vi.fn()];
  whenNoneLeaves(act);
  const withdraw = whenNoneLeaves(withdrawn);
  // Closed in the same update, but after the wish.
  startLeaving(former);
  startLeaving(other);
  // Both wishes wait in microtasks: this lets them register while the sheets are already leaving.
  await Promise.resolve();

  finishLeaving(former);
  expect(act).not.toHaveBeenCalled();
  withdraw();
  finishLeaving(other);
  // A sheet that has already gone is no longer in the set, so telling of it again starts nothing.
  finishLeaving(other);
  expect(act).toHaveBeenCalledTimes(1);
  expect(withdrawn).not.toHaveBeenCalled();
});
