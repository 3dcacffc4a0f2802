import { afterAll, afterEach, beforeAll, beforeEach, expect, jest } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { type RunningBackend, startBackend } from '../../backend/server';

/** React Navigation warns apps that restore where they were; this one starts anew. */
const expected = /Non-serializable values were found in the navigation state/;
const complaints: unknown[] = [];

/** For a file whose tests run the whole app: with a backend of its own, and a console that must stay quiet. */
export function useBackend(): () => RunningBackend {
  let backend: RunningBackend;

  beforeAll(async () => {
    backend = await startBackend({ port: 0 });
    process.env.EXPO_PUBLIC_API_HOST = backend.address;
  });
  afterAll(() => backend.stop());

  beforeEach(() => {
    for (const kind of ['error', 'warn'] as const) {
      jest.spyOn(console, kind).mockImplementation((...texts) => {
        if (!expected.test(String(texts[0]))) complaints.push(texts);
      });
    }
  });
  afterEach(() => {
    expect(complaints.splice(0)).toEqual([]);
  });

  return () => backend;
}

export async function openApp() {
  // Only now, since the address of the service is read while the code is loaded.
  const { RootApp } = await import('@/app/RootApp');
  render(<RootApp />);
  // Nothing is drawn before the phone has said how much room there is.
  const insets = { top: 40, bottom: 30, left: 0, right: 0 };
  fireEvent(screen.root, 'insetsChange', { nativeEvent: { insets, frame: { x: 0, y: 0, width: 390, height: 844 } } });
  // What the phone has answered already is drawn now.
  await act(async () => undefined);
}
