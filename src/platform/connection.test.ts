/*
 * Runs the phone's listenToConnection against a made-up network and app state, with fake timers in
 * place of its delay. Each case sets the connection at the start, plays its events and counts how
 * often onBack was called.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/**
 * Hoisted because vi.mock is moved above the imports, and its factories use this object.
 */
const phone = vi.hoisted(() => ({
  isConnected: true,
  tellNetwork: (_: { isConnected: boolean }) => undefined as void,
  tellApp: (_: string) => undefined as void,
}));

vi.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: phone.isConnected }),
  addNetworkStateListener: (listener: typeof phone.tellNetwork) => {
    phone.tellNetwork = listener;
    return { remove: () => (phone.tellNetwork = () => undefined) };
  },
}));
vi.mock('@/platform/appState', () => ({
  listenToAppState: (listener: typeof phone.tellApp) => {
    phone.tellApp = listener;
    return () => (phone.tellApp = () => undefined);
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const lost = () => phone.tellNetwork({ isConnected: false });
const found = () => phone.tellNetwork({ isConnected: true });
const opened = () => phone.tellApp('active');

// In "back together with the parent", opened starts the delay and found starts it over, so two
// reasons make one call.
test.each([
  { name: 'lost before anybody listened, then back', atStart: false, events: [found], told: 1 },
  { name: 'another network, but never none', atStart: true, events: [found, found], told: 0 },
  { name: 'lost and back', atStart: true, events: [lost, found], told: 1 },
  { name: 'back together with the parent', atStart: false, events: [opened, found], told: 1 },
  { name: 'the parent is back where there is still none', atStart: false, events: [opened, lost], told: 1 },
])('the connection: $name', async ({ atStart, events, told }) => {
  const { listenToConnection } = await vi.importActual<typeof import('@/platform/connection')>('./connection.ts');
  phone.isConnected = atStart;
  const onBack = vi.fn();
  const stop = listenToConnection(onBack);
  // Lets the first network state arrive before the events, since a loss is known only by
  // comparison with it.
  await vi.advanceTimersByTimeAsync(100);
  for (const event of events) event();
  await vi.advanceTimersByTimeAsync(5000);
  expect(onBack).toHaveBeenCalledTimes(told);

  // Leaves a call waiting when stop comes; the count stays the same only if stop cancels it.
  lost();
  found();
  stop();
  await vi.advanceTimersByTimeAsync(5000);
  expect(onBack).toHaveBeenCalledTimes(told);
});
