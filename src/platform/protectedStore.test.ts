// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';

/**
 * Lies outside the modules that start() loads anew, so its entries outlast a restart and the
 * clearing of localStorage.
 */
const keychain = new Map<string, string>();
const afterWhile = () => new Promise(resolve => setTimeout(resolve, 20));

vi.mock('expo-secure-store', () => ({
  WHEN_UNLOCKED_THIS_DEVICE_ONLY: 1,
  getItemAsync: async (key: string) => keychain.get(key) ?? null,
  // The entry appears only after 20 ms, so a read that relied on the keychain alone would miss a
  // token that was just set.
  setItemAsync: async (key: string, text: string) => {
    await afterWhile();
    keychain.set(key, text);
  },
  deleteItemAsync: async (key: string) => void keychain.delete(key),
}));

/** The phone's file, as a new start of the app finds it. */
async function start() {
  // Without this the module would keep its map of known values, and a restart would prove nothing
  // about what was stored.
  vi.resetModules();
  return vi.importActual<typeof import('@/platform/protectedStore')>('./protectedStore.ts');
}

test('a token is there for the very next request, after a restart, and not in a new install', async () => {
  const first = await start();
  // Not awaited yet: the read that follows has to succeed while the write is still under way.
  const isWritten = first.setProtected('authToken', 'abc');
  expect(await first.getProtected('authToken')).toBe('abc');
  await isWritten;
  expect(await (await start()).getProtected('authToken')).toBe('abc');

  // Takes the mark away but leaves "abc" in the keychain, which must then no longer count.
  localStorage.clear();
  expect(await (await start()).getProtected('authToken')).toBeNull();
});

test('a removed token is gone at once and for good', async () => {
  const { getProtected, setProtected, removeProtected } = await start();
  await setProtected('authToken', 'abc');
  const isRemoved = removeProtected('authToken');
  expect(await getProtected('authToken')).toBeNull();
  await isRemoved;
  expect(await (await start()).getProtected('authToken')).toBeNull();
  expect(keychain.size).toBe(0);
});
