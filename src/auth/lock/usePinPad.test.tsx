// @vitest-environment jsdom
import { createStore, StoreProvider } from 'easy-peasy';
import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import { usePinPad } from '@/auth/lock/usePinPad';
import { showAlert } from '@/platform/alert';
import { storeModel } from '@/store/StoreModel';

vi.mock('@/platform/alert');

const RIGHT_PIN = '1203';
const authHandler = vi.fn();
const close = vi.fn();
let isOnline: boolean;
/**
 * Requests since the last settle, which waits for exactly one and then sets this back to 0.
 */
let asked: number;
let pad: ReturnType<typeof usePinPad>;

/**
 * Stands in for fetch. An input variable marks a PIN check; a request without one gets the user,
 * whose data is a JSON string and not an object.
 */
async function answer(_: string, { body }: { body: string }) {
  asked++;
  if (!isOnline) throw new Error('Network request failed');
  const { variables } = JSON.parse(body);
  const data = variables.input
    ? { validatePin: { success: variables.input.pin === RIGHT_PIN } }
    : { me: JSON.stringify({ id: 'UserType-1', firstName: 'Maya' }) };
  return { json: async () => ({ data }) };
}

function Pad() {
  const current = usePinPad({ createPin: false, close, authHandler });
  // Hands out the newest result after each render: onKey closes over the entry of its own render,
  // so an old pad would add a digit to an old entry.
  useEffect(() => {
    pad = current;
  });
  return null;
}

/** Until the next request has been answered and what follows from it is done. */
async function settle() {
  await act(async () => {
    await vi.waitFor(() => expect(asked).toBe(1));
    await new Promise(resolve => setTimeout(resolve, 20));
  });
  asked = 0;
}

/**
 * Each digit has its own act, so that the pad has rendered before the next key. The digits must
 * lead to one request, or settle fails.
 */
async function enter(digits: string) {
  for (const digit of digits) act(() => pad.onKey(digit));
  await settle();
}

beforeEach(async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('fetch', answer);
  vi.clearAllMocks();
  localStorage.clear();
  isOnline = true;
  asked = 0;
  const root = createRoot(document.createElement('div'));
  act(() =>
    root.render(
      <StoreProvider store={createStore(storeModel)}>
        <Pad />
      </StoreProvider>,
    ),
  );
  // Uses up the user query that mounting sends; otherwise the first enter would take it for its
  // own request.
  await settle();
  return () => act(() => root.unmount());
});

test('the third wrong PIN in a row signs out, and those of an earlier run count', async () => {
  // One wrong PIN from before: the next entry makes 2, and the one after it 3, which is PIN_TRIES.
  localStorage.setItem('count', '1');
  await enter('9999');
  expect(pad).toMatchObject({ failures: 2, entry: '' });
  expect(authHandler).not.toHaveBeenCalled();

  await enter('9998');
  expect(authHandler).toHaveBeenCalledWith();
  expect(close).toHaveBeenCalledWith({ onLogout: true });
  expect(showAlert).toHaveBeenCalledWith('Oops!!', 'Too many wrong attempts');
  expect(localStorage.getItem('count')).toBeNull();
});

test('a lost connection is no wrong PIN, and the right one forgets the wrong ones', async () => {
  await enter('9999');
  isOnline = false;
  await enter(RIGHT_PIN);
  expect(localStorage.getItem('count')).toBe('1');

  isOnline = true;
  // The lost request left 1203 in the full entry, so this fifth key adds nothing and sends 1203
  // again.
  await enter('5');
  expect(close).toHaveBeenCalledWith({ showReview: false, showTellAFriend: false });
  expect(localStorage.getItem('count')).toBeNull();
});
