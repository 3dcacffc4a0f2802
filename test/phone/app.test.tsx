/*
 * Runs the app inside Jest against a backend, with `stored` and `keychain` standing for what the
 * device keeps. One test delays a read of the store to see that it doesn't disturb the start, the
 * other follows a parent from log-in to log-out and looks at what is left behind.
 */
import { expect, test } from '@jest/globals';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';

import { isKeyOfApp } from '@/platform/storageKeys';
import { keychain, lastAlert, reactNative, stored } from './native';
import { openApp, useBackend } from './runningApp';

useBackend();

test('what the store has kept comes back late, and takes nothing with it', async () => {
  stored.set('[Rarerodud][0][swyc]', '{"swycSequence":[3]}');
  const { multiGet } = reactNative.RNCAsyncStorage;
  const isRead = new Promise<void>(resolve => {
    // Only reads whose first key starts with “[” are held up for two seconds, the others pass
    // straight through. The swap has to come before `openApp`, as the app reads the store while it
    // starts.
    reactNative.RNCAsyncStorage.multiGet = (keys, done) => {
      if (!keys[0].startsWith('[')) return multiGet(keys, done);
      setTimeout(() => {
        multiGet(keys, done);
        resolve();
      }, 2000);
    };
  });
  await openApp();
  await screen.findByRole('button', { name: 'Log In' });
  // Waiting inside `act` lets React apply what the late values set off, so the second look at “Log
  // In” sees the screen after them.
  await act(() => isRead);
  await screen.findByRole('button', { name: 'Log In' }, { timeout: 1000 });
});

const tabs: [name: string, heading: string | RegExp][] = [
  ['Activities', 'Try these activities'],
  ['Smart Detection', /19 Month Highlight Reel/],
  ['Screenings', 'Screenings'],
  ['Milestones', 'Cognitive'],
  ['Home', 'Explore more'],
];

test('a parent logs in, opens every tab and logs out, after which the phone has forgotten the family', async () => {
  const user = userEvent.setup();
  await openApp();
  await user.press(await screen.findByRole('button', { name: 'Log In' }));
  await user.type(await screen.findByLabelText('Email'), 'maya.lindqvist@example.com');
  await user.type(screen.getByLabelText('Password'), 'sunny');
  await user.press(screen.getByRole('button', { name: 'Log In' }));
  await waitFor(() => expect(lastAlert().message).toBe('Please enter valid credentials.'));
  lastAlert().press('OK');
  // Typing adds to what the field holds, so this completes the password only if the refused first
  // part is still there.
  await user.type(screen.getByLabelText('Password'), '-garden-8');
  await user.press(screen.getByRole('button', { name: 'Log In' }));

  for (const [name, heading] of tabs) {
    await user.press(await screen.findByRole('tab', { name }));
    await screen.findByRole('header', { name: heading });
  }
  // Guards the list above: a tab added to the app but not to `tabs` fails here.
  expect(screen.getAllByRole('tab')).toHaveLength(tabs.length);
  expect([...keychain.keys()]).toEqual(['authToken']);
  // Shows that there is something to forget, without which the empty list at the end would mean
  // little.
  expect(stored.has('child')).toBe(true);

  await user.press(screen.getByRole('tab', { name: 'Milestones' }));
  await user.press(await screen.findByRole('tab', { name: 'Journey' }));
  await screen.findByText('Overdue Milestones');

  await user.press(screen.getByRole('button', { name: 'Settings' }));
  // Only Android has a hardware back button. It has to close the settings, which are then opened
  // again for the log-out.
  if (Platform.OS === 'android') {
    await screen.findByRole('button', { name: 'Log Out' });
    act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Log Out' })).toBeNull());
    await user.press(screen.getByRole('button', { name: 'Settings' }));
  }
  await user.press(await screen.findByRole('button', { name: 'Log Out' }));
  await screen.findByRole('button', { name: 'Create Account' });
  // A function, so that each try of `waitFor` reads both stores afresh while the log-out is still
  // clearing them.
  const left = () => [...keychain.keys(), ...stored.keys()].filter(isKeyOfApp);
  await waitFor(() => expect(left()).toEqual([]));
});
