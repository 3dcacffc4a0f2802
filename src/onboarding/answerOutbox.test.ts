/*
 * Runs the outbox against a fake device, service, log-in and alert, and judges it by what reached
 * the service and what was shown. The outbox keeps its queue in module state that outlives a test,
 * so the setup empties it through resumeAnswers.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { resumeAnswers, sendAnswer } from './answerOutbox';

/**
 * Vitest lifts the vi.mock calls above the imports, so what their factories use has to be hoisted
 * too.
 */
const device = vi.hoisted(() => new Map<string, string>());
const service = vi.hoisted(() => ({ isSignedIn: true, send: vi.fn() }));
const showAlert = vi.hoisted(() => vi.fn());

vi.mock('@/platform/alert', () => ({ showAlert }));
vi.mock('@/services/GraphqlClient', () => ({ sendMutation: service.send }));
// A boolean can stand for the token, as the outbox only asks whether there is one.
vi.mock('@/services/LocalStorage', () => ({ LocalStorage: { getAuthToken: async () => service.isSignedIn } }));
vi.mock('@/platform/storage', () => ({
  storage: {
    getItem: async (key: string) => device.get(key) ?? null,
    setItem: async (key: string, text: string) => void device.set(key, text),
    removeItem: async (key: string) => void device.delete(key),
  },
}));

const accept = async () => ({ data: {} });
/**
 * The flag decides the outcome: true is a refusal, which drops the answer, and false is a delay,
 * which keeps it.
 */
const fail = (fromService: boolean) => async () => ({ failure: { message: 'No.', fromService } });
const arrived = () => service.send.mock.calls.map(([, input]) => input);

/**
 * These two share a screenName, so the later one replaces the former in the queue.
 */
const yes = { screenName: 'DidYouKnow', answer: 'yes' };
const no = { screenName: 'DidYouKnow', answer: 'no' };
const goals = { screenName: 'WhatBringToQM', answer: 'goals' };

beforeEach(async () => {
  device.clear();
  service.isSignedIn = true;
  // The device must be empty and the token present by now: resuming then loads an empty queue and
  // also resets the memory of the last alert.
  await resumeAnswers();
  vi.clearAllMocks();
  // Set anew because clearing the mocks forgets their calls but not the implementation.
  service.send.mockImplementation(accept);
});

it('keeps what can’t be sent, tells of it once, and sends each step’s latest answer later', async () => {
  service.send.mockImplementation(fail(false));
  await sendAnswer(yes);
  await sendAnswer(goals);
  // The queue goes from yes, goals to goals, no: the old answer is taken out and the new one is
  // put at the end.
  await sendAnswer(no);
  expect(showAlert).toHaveBeenCalledTimes(1);

  service.send.mockClear().mockImplementation(accept);
  await resumeAnswers();
  expect(arrived()).toEqual([goals, no]);
  await resumeAnswers();
  expect(arrived()).toHaveLength(2);
});

it('an answer changed while the former is under way arrives after it', async () => {
  let arrive = () => {};
  const underWay = new Promise<void>(resolve => (arrive = resolve));
  service.send.mockImplementationOnce(() => underWay.then(accept));
  const sending = sendAnswer(yes);
  // The outbox awaits the token before it sends, so the call isn't there at once.
  await vi.waitFor(() => expect(arrived()).toEqual([yes]));
  // Returns without sending, as a run is under way, but has already replaced yes in the queue.
  // Once yes arrives, the running loop finds no and sends it.
  await sendAnswer(no);
  expect(arrived()).toEqual([yes]);
  arrive();
  await sending;
  expect(arrived()).toEqual([yes, no]);
});

it('a refusal is shown and not asked for again', async () => {
  service.send.mockImplementationOnce(fail(true));
  await sendAnswer(yes);
  expect(showAlert).toHaveBeenCalledWith('Error', 'No.');
  // Had the refused answer stayed queued, it would be sent a second time before goals.
  await sendAnswer(goals);
  expect(arrived()).toEqual([yes, goals]);
});

it('sends nothing of one parent in the name of the next', async () => {
  service.send.mockImplementation(fail(false));
  await sendAnswer(yes);
  service.send.mockClear().mockImplementation(accept);
  service.isSignedIn = false;
  device.clear();
  // Without a token the loop empties the queue, the kept yes included, so the later resume finds
  // nothing.
  await sendAnswer(goals);
  service.isSignedIn = true;
  await resumeAnswers();
  expect(arrived()).toEqual([]);
});
