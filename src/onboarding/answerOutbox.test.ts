import { beforeEach, expect, it, vi } from 'vitest';

import { resumeAnswers, sendAnswer } from './answerOutbox';

const device = vi.hoisted(() => new Map<string, string>());
const service = vi.hoisted(() => ({ isSignedIn: true, mutate: vi.fn() }));
const showAlert = vi.hoisted(() => vi.fn());

vi.mock('@/platform/alert', () => ({ showAlert }));
vi.mock('@/services/GraphqlClient', () => ({ mutate: service.mutate }));
vi.mock('@/services/LocalStorage', () => ({ LocalStorage: { getAuthToken: async () => service.isSignedIn } }));
vi.mock('@/platform/storage', () => ({
  storage: {
    getItem: async (key: string) => device.get(key) ?? null,
    setItem: async (key: string, text: string) => void device.set(key, text),
    removeItem: async (key: string) => void device.delete(key),
  },
}));

type Request = { input: object; onSuccess(): void; onFailure(message: string, fromService: boolean): void };

const accept = async ({ onSuccess }: Request) => onSuccess();
const fail = (fromService: boolean) => async (request: Request) => request.onFailure('No.', fromService);
const arrived = () => service.mutate.mock.calls.map(([{ input }]) => input);

const yes = { screenName: 'DidYouKnow', answer: 'yes' };
const no = { screenName: 'DidYouKnow', answer: 'no' };
const goals = { screenName: 'WhatBringToQM', answer: 'goals' };

beforeEach(async () => {
  device.clear();
  service.isSignedIn = true;
  await resumeAnswers();
  vi.clearAllMocks();
  service.mutate.mockImplementation(accept);
});

it('keeps what can’t be sent, tells of it once, and sends each step’s latest answer later', async () => {
  service.mutate.mockImplementation(fail(false));
  await sendAnswer(yes);
  await sendAnswer(goals);
  await sendAnswer(no);
  expect(showAlert).toHaveBeenCalledTimes(1);

  service.mutate.mockClear().mockImplementation(accept);
  await resumeAnswers();
  expect(arrived()).toEqual([goals, no]);
  await resumeAnswers();
  expect(arrived()).toHaveLength(2);
});

it('an answer changed while the former is under way arrives after it', async () => {
  let arrive = () => {};
  const underWay = new Promise<void>(resolve => (arrive = resolve));
  service.mutate.mockImplementationOnce(request => underWay.then(() => accept(request)));
  const sending = sendAnswer(yes);
  await vi.waitFor(() => expect(arrived()).toEqual([yes]));
  await sendAnswer(no);
  expect(arrived()).toEqual([yes]);
  arrive();
  await sending;
  expect(arrived()).toEqual([yes, no]);
});

it('a refusal is shown and not asked for again', async () => {
  service.mutate.mockImplementationOnce(fail(true));
  await sendAnswer(yes);
  expect(showAlert).toHaveBeenCalledWith('Error', 'No.');
  await sendAnswer(goals);
  expect(arrived()).toEqual([yes, goals]);
});

it('sends nothing of one parent in the name of the next', async () => {
  service.mutate.mockImplementation(fail(false));
  await sendAnswer(yes);
  service.mutate.mockClear().mockImplementation(accept);
  service.isSignedIn = false;
  device.clear();
  await sendAnswer(goals);
  service.isSignedIn = true;
  await resumeAnswers();
  expect(arrived()).toEqual([]);
});
