// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, expect, test, vi } from 'vitest';

import { useSessionCheck } from '@/app/useSessionCheck';
import { askService } from '@/services/askService';
import { fetchQuery } from '@/services/GraphqlClient';

// Only the GraphQL client is mocked; `askService` stays real, so refusals reach the hook from the
// stubbed `fetch`.
vi.mock('@/services/GraphqlClient');

afterEach(() => vi.useRealTimers());

test('after refusals the service is asked who is signed in, at most once a minute', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const onEnded = vi.fn();
  const onSignedIn = vi.fn();
  const Root = () => {
    useSessionCheck(onEnded, onSignedIn);
    return null;
  };
  await act(async () => createRoot(document.createElement('div')).render(<Root />));
  // The second that passes lets a check without delay fire and its answer arrive.
  const gets = async (body: string, status = 200) => {
    vi.stubGlobal('fetch', async () => new Response(body, { status }));
    await askService('/');
    await vi.advanceTimersByTimeAsync(1000);
  };

  // An answer without errors is no refusal and starts no check.
  await gets('{"data":{}}');
  expect(fetchQuery).not.toHaveBeenCalled();

  vi.mocked(fetchQuery).mockResolvedValueOnce({ me: '{}' });
  await gets('{"errors":[{"message":"This name is too long."}]}');
  // Waits for the second check. The first ran at 1 s and this refusal comes at 2 s, so the timer
  // is set to 1 + 60 - 2 = 59 s and one call is still all there is.
  vi.mocked(fetchQuery).mockResolvedValueOnce({ me: null });
  await gets('{"detail":"You are not signed in."}', 401);
  expect(fetchQuery).toHaveBeenCalledTimes(1);
  expect(onEnded).not.toHaveBeenCalled();
  expect(onSignedIn).toHaveBeenCalledTimes(1);
  // Passes the due time at 61 s; `me` is null now, so the session counts as ended.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetchQuery).toHaveBeenCalledTimes(2);
  expect(onEnded).toHaveBeenCalledTimes(1);
});
