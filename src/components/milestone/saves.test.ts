/*
 * Checks with short real timers that a read overtaken by a save is repeated, and that saves wait
 * for each other within one milestone but not across two.
 */
import { expect, test } from 'vitest';

import { readAfterSaves, saveInTurn, trackSave } from '@/components/milestone/saves';

test('an answer of the service always knows of the saves that were sent before it came', async () => {
  const stored: string[] = [];
  const save = (text: string) =>
    trackSave(new Promise(resolve => setTimeout(() => resolve(void stored.push(text)), 20)));

  void save('before');
  let isFirst = true;
  const seen = await readAfterSaves(async () => {
    const answer = [...stored];
    // Starts after `answer` was copied, so the first read holds just 'before' and has to be
    // repeated; the flag keeps the second read from starting yet another save.
    if (isFirst) void save('meanwhile');
    isFirst = false;
    return answer;
  });
  expect(seen).toEqual(['before', 'meanwhile']);
});

test('the later answer on a milestone stands, however slow the earlier one is', async () => {
  const stored = new Map<string, string>();
  const save = (behaviourId: string, answer: string, ms: number) =>
    saveInTurn({ childId: 'ella', behaviourId }, async () => {
      await new Promise(resolve => setTimeout(resolve, ms));
      stored.set(behaviourId, answer);
    });

  // Sent side by side, the save of 1 ms would finish first and the one of 60 ms would then replace
  // it.
  const saves = [save('points', 'sometimes', 60), save('points', 'frequently', 1)];
  await save('waves', 'frequently', 1);
  expect([...stored]).toEqual([['waves', 'frequently']]);
  await Promise.all(saves);
  expect(stored.get('points')).toBe('frequently');
});
