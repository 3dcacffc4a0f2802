/*
 * Checks that readAfterSaves waits for a save under way and reads again when another starts during
 * the read.
 */
import { expect, test } from 'vitest';

import { readAfterSaves, trackSave } from '@/milestones/saves';

test('an answer of the service always knows of the saves that were sent before it came', async () => {
  const stored: string[] = [];
  const save = (text: string) =>
    trackSave(new Promise(resolve => setTimeout(() => resolve(void stored.push(text)), 20)));

  void save('before');
  let isFirst = true;
  // The first read sees only 'before' and starts 'meanwhile', so its answer is dropped. The second
  // starts no save; without isFirst each read would cause another.
  const seen = await readAfterSaves(async () => {
    const answer = [...stored];
    if (isFirst) void save('meanwhile');
    isFirst = false;
    return answer;
  });
  expect(seen).toEqual(['before', 'meanwhile']);
});
