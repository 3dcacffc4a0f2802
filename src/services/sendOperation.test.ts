/*
 * Checks that an answer requested ahead serves exactly one later question, and is dropped once it
 * is too old or the shared state is forgotten.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import currentUserQuery from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { forgetShared } from '@/common/createShared';
import { sendAhead, sendOperation } from '@/services/sendOperation';

/**
 * Numbers the requests, so `me: 2` proves that a second one went out.
 */
let asked = 0;
vi.mock('@/services/askService', () => ({ askService: async () => ({ data: { me: ++asked } }) }));

const ask = () => sendOperation(currentUserQuery, {});

beforeEach(() => {
  asked = 0;
  vi.useFakeTimers();
  forgetShared();
});

test('what was asked ahead is asked once, and answers one question', async () => {
  sendAhead(currentUserQuery);
  expect(await ask()).toEqual({ data: { me: 1 } });
  expect(await ask()).toEqual({ data: { me: 2 } });
});

test.each([
  ['a while', () => vi.advanceTimersByTimeAsync(3001)],
  ['a log-out', forgetShared],
])('after %s it is asked again', async (_, pass) => {
  sendAhead(currentUserQuery);
  // Lets the early answer arrive first: its 3000 ms start only then, and 3001 more outlast them.
  await vi.advanceTimersByTimeAsync(1);
  await pass();
  expect(await ask()).toEqual({ data: { me: 2 } });
});
