import { expect, test, vi } from 'vitest';

import { finishLeaving, startLeaving, whenNoneLeaves } from '@/components/sheet/sheetTurns';

test('a sheet comes only after those that leave have gone', async () => {
  const [former, other] = [{}, {}];
  const [show, withdrawn] = [vi.fn(), vi.fn()];
  whenNoneLeaves(show);
  const withdraw = whenNoneLeaves(withdrawn);
  // Closed in the same update, but after the new one has asked.
  startLeaving(former);
  startLeaving(other);
  await Promise.resolve();

  finishLeaving(former);
  expect(show).not.toHaveBeenCalled();
  withdraw();
  finishLeaving(other);
  finishLeaving(other);
  expect(show).toHaveBeenCalledTimes(1);
  expect(withdrawn).not.toHaveBeenCalled();
});
