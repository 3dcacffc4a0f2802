/*
 * Renders the whole app in Jest against a real backend that is started once, and walks through the
 * journal and the choice of stored videos. openApp puts a session into the backend and into the
 * phone's storage, and only then imports and renders the app. The tests act through the screen and
 * compare it with the backend's state and with what lies in the storage. Warnings and errors on
 * the console are gathered meanwhile, and fail the test in which they came.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { type RunningBackend, startBackend } from '../../backend/server';
import { appBecomes, expo, granted, keychain, reactNative, stored } from './native';

/** React Navigation warns apps that restore where they were, and React of what goes on after a test's last look. */
const expected = /Non-serializable values were found in the navigation state|not wrapped in act/;
const complaints: unknown[] = [];
let backend: RunningBackend;

// Port 0 lets the system pick a free port, so the address is known only after the start and is
// handed to the app from here.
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
  // splice empties the list as it reads it, so a complaint fails its own test and isn't counted
  // again in the next.
  expect(complaints.splice(0)).toEqual([]);
});

/** Signed in, with Linnea selected: her fourth tab is the journal. */
async function openApp() {
  const { state } = backend.backend;
  // Only now, since the address of the service is read while the code is loaded.
  const { LocalStorage } = await import('@/services/LocalStorage');
  // The backend has to know the same token that the phone is given, or the app's requests would
  // belong to nobody.
  state.sessions.push({ token: 'of-maya', userId: state.users[0].id });
  LocalStorage.onLogin('of-maya');
  LocalStorage.setData(
    'child',
    state.children.find(({ firstName }) => firstName === 'Linnea'),
  );
  // The writes above aren't awaited, so the app waits here until both the child and the token have
  // arrived.
  await waitFor(() => expect(stored.has('child') && keychain.has('authToken')).toBe(true));

  const { RootApp } = await import('@/app/RootApp');
  render(<RootApp />);
  const insets = { top: 40, bottom: 30, left: 0, right: 0 };
  // Nothing measures a screen in Jest, so the size and the insets are reported by hand.
  fireEvent(screen.root, 'insetsChange', { nativeEvent: { insets, frame: { x: 0, y: 0, width: 390, height: 844 } } });
  // Lets promises that are already settled, and the updates they cause, run before the test goes
  // on.
  await act(async () => undefined);
  return userEvent.setup();
}

const unsent = () => [...stored].filter(([key]) => key.startsWith('unsentEntry')).map(([, text]) => JSON.parse(text));

test('what is being written lies on the phone as soon as another app is in front, until it is sent', async () => {
  const user = await openApp();
  await user.press(await screen.findByRole('tab', { name: 'Journal' }));
  await user.press(await screen.findByRole('button', { name: 'New entry' }));
  await user.type(await screen.findByLabelText('Jot a note...'), 'Snail!');
  act(() => appBecomes('background'));
  // Nothing has been sent at this point: the draft is written because the app went to the
  // background, and isLogged stays false.
  await waitFor(() => expect(unsent()).toMatchObject([{ description: 'Snail!', isLogged: false }]));
  act(() => appBecomes('active'));

  await user.press(screen.getByRole('button', { name: 'Log Entry' }));
  await waitFor(() => expect(backend.backend.state.journal.at(-1)?.description).toBe('Snail!'));
  await screen.findByText('Snail!');
  expect(unsent()).toEqual([]);
});

const isIos = Platform.OS === 'ios';

(isIos ? test : test.skip)('who shares only some photos with the app chooses among the stored videos', async () => {
  const user = await openApp();
  const limited = { ...granted, accessPrivileges: 'limited' };
  expo.ExponentImagePicker.getMediaLibraryPermissionsAsync.mockResolvedValue(limited);
  await user.press(await screen.findByRole('tab', { name: 'Milestones' }));
  await user.press(await screen.findByRole('button', { name: 'Tells a story in which at least two things happen' }));
  await user.press(await screen.findByRole('button', { name: 'Upload Video' }));
  const { showActionSheetWithOptions: sheet } = reactNative.ActionSheetManager;
  await waitFor(() => expect(sheet).toHaveBeenCalled());
  // The mocked sheet shows nothing, so the test takes the options and the callback from the last
  // call and answers with the index, as the system would.
  const [{ options }, choose] = sheet.mock.lastCall as [{ options: string[] }, (index: number) => void];
  act(() => choose(options.indexOf('Choose from memories videos')));
  await screen.findByText('Select Videos from Memories');
  const [first] = await screen.findAllByRole('button', { name: 'Select video' });
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  expect(confirm()).toBeDisabled();
  await user.press(first);
  expect(confirm()).toBeEnabled();
  // A second press takes the choice back, and with nothing chosen there is nothing to confirm.
  await user.press(first);
  expect(confirm()).toBeDisabled();
});
