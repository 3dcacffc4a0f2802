/*
 * Starts the app from a link to the screenings with a session in the keychain but no stored child,
 * all prepared before the opening, and expects the screening to appear nevertheless.
 */
import { jest, test } from '@jest/globals';
import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { logIn } from '../logIn';
import { keychain, stored } from './native';
import { openApp, useBackend } from './runningApp';

const backend = useBackend();

test('a link opens the screenings on a phone that knows no child yet', async () => {
  keychain.set('authToken', JSON.stringify(await logIn(backend())));
  stored.set('authToken.isProtected', 'true');
  Linking.getInitialURL = jest.fn(async () => `${backend().address}/link/child/clinical`);

  await openApp();
  await screen.findByText('Upcoming screening');
});
