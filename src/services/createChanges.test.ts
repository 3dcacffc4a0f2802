/*
 * Tests how a pressed value is laid over the records of lists while its save is under way,
 * accepted, refused or overtaken by another press. Each test makes records with `read`, saves
 * through `marks`, and asks `valueOf` what a given record should show; undefined means that no
 * pressed value applies to it. What counts is the order of readings and saves, so moving a
 * `read()` call changes what a test proves.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { forgetShared } from '@/common/createShared';
import { nextReading, stampAnswer } from '@/services/answerTimes';
import { createChanges } from '@/services/createChanges';
import type { Outcome } from '@/services/outcome';
import { hasUnsent } from '@/services/unsent';

const place = { childId: 'ella', id: 'points' };
const accepted: Outcome<unknown> = { data: {} };
const refused: Outcome<unknown> = { failure: { message: 'No.', fromService: true } };

/** A record as a list has it that is asked for now. */
function read() {
  const record = {};
  // Stamping goes down through the list to the record, as it does for a real answer. Each call
  // takes a later number, so records compare by when they were read.
  stampAnswer({ list: [record] }, nextReading());
  return record;
}

/** A save that ends when the test says so. */
function underWay() {
  // Until `send` has been called, `end` does nothing and the outcome given to it is lost. The
  // tests therefore wait for `send` first; otherwise the save would never finish.
  let end: (outcome: Outcome<unknown>) => void = () => undefined;
  const send = vi.fn(() => new Promise<Outcome<unknown>>(resolve => (end = resolve)));
  return { send, end: (outcome: Outcome<unknown>) => end(outcome) };
}

let marks: ReturnType<typeof createChanges<string>>;
beforeEach(() => {
  marks = createChanges<string>();
});

test('every list shows a press at once, and a list read after the save speaks for itself', async () => {
  const before = read();
  const { send, end } = underWay();
  const saving = marks.save(place, { value: 'often', send });
  // Read after the press but before the save is accepted, so this list may not know of the change
  // and must go on showing 'often' afterwards too.
  const meanwhile = read();
  expect([before, meanwhile].map(record => marks.valueOf(place, record))).toEqual(['often', 'often']);
  expect(marks.valueOf({ ...place, childId: 'noah' }, before)).toBeUndefined();

  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  end(accepted);
  await saving;
  expect([before, meanwhile, read()].map(record => marks.valueOf(place, record))).toEqual([
    'often',
    'often',
    undefined,
  ]);
});

test('what the service says it has stored is what shows', async () => {
  const record = read();
  const send = async () => ({ data: { status: 'sometimes' } });
  // The press says 'often' but the reply says 'sometimes', and `stored` picks the value out of
  // that reply.
  await marks.save(place, { value: 'often', send, stored: ({ status }) => status });
  expect(marks.valueOf(place, record)).toBe('sometimes');
});

test('a refused press goes back to what was saved before it', async () => {
  const record = read();
  // The check sits inside the callback because the old value must already be back by the time the
  // caller hears of the failure.
  const onFailed = vi.fn(() => expect(marks.valueOf(place, record)).toBe('sometimes'));
  await marks.save(place, { value: 'sometimes', send: async () => accepted });
  await marks.save(place, { value: 'often', send: async () => refused, onFailed });
  expect(onFailed).toHaveBeenCalledWith(refused.failure);

  // With nothing saved before the refused press there is no value to go back to, so the record
  // speaks for itself again.
  const other = { ...place, id: 'waves' };
  await marks.save(other, { value: 'often', send: async () => refused });
  expect(marks.valueOf(other, record)).toBeUndefined();
});

test.each([
  ['saved', accepted],
  ['refused', refused],
])('of several presses the last one wins, when the first is %s', async (_, outcome) => {
  const record = read();
  const first = underWay();
  const onFailed = vi.fn();
  const saves = [marks.save(place, { value: 'sometimes', send: first.send, onFailed })];
  await vi.waitFor(() => expect(first.send).toHaveBeenCalled());

  const [second, third] = [vi.fn(async () => accepted), vi.fn(async () => accepted)];
  // Both presses wait behind the first. Only the newest is worth sending once it ends, so 'not
  // yet' is never sent: the calls come to 0 and 1.
  saves.push(marks.save(place, { value: 'not yet', send: second }), marks.save(place, { value: 'often', send: third }));
  expect(third).not.toHaveBeenCalled();
  first.end(outcome);
  await Promise.all(saves);

  expect(marks.valueOf(place, record)).toBe('often');
  expect([second, third].map(send => send.mock.calls.length)).toEqual([0, 1]);
  // Even when the first press is refused nobody is told, since a later one has already taken its
  // place.
  expect(onFailed).not.toHaveBeenCalled();
});

test('a press is sent although what followed the one before has failed', async () => {
  const onSaved = () => {
    throw new Error('The page has gone.');
  };
  await expect(marks.save(place, { value: 'often', send: async () => accepted, onSaved })).rejects.toThrow('gone');
  const send = vi.fn(async () => accepted);
  // Only the sending matters here, so a rejection of this second save is ignored.
  await marks.save(place, { value: 'sometimes', send }).catch(() => undefined);
  expect(send).toHaveBeenCalled();
});

test('a log-out asks while a press is on its way or waits for its turn', async () => {
  const first = underWay();
  const saves = [marks.save(place, { value: 'sometimes', send: first.send })];
  await vi.waitFor(() => expect(first.send).toHaveBeenCalled());
  const second = underWay();
  saves.push(marks.save(place, { value: 'often', send: second.send }));
  expect(await hasUnsent()).toBe(true);
  first.end(accepted);
  await vi.waitFor(() => expect(second.send).toHaveBeenCalled());
  // The first save is over by now, so this answer rests on the second alone; the earlier one
  // covered a press that was still waiting.
  expect(await hasUnsent()).toBe(true);
  second.end(refused);
  await Promise.all(saves);
  // A refused save counts as finished: nothing of it is left to send.
  expect(await hasUnsent()).toBe(false);
});

test('nothing comes back after a log-out', async () => {
  const record = read();
  const { send, end } = underWay();
  const saving = marks.save(place, { value: 'often', send });
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  // The log-out comes between sending and answer. The record is older than the save, so without
  // the forgetting it would show 'often' once the acceptance arrives.
  forgetShared();
  end(accepted);
  await saving;
  expect(marks.valueOf(place, record)).toBeUndefined();
});
