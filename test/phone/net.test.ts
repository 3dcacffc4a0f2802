/*
 * Breaks the app on purpose, on both systems, and checks that the simulated phone reports it. One
 * journey makes a view fail while drawing and follows the crash to the parent's dialog and the
 * crash reporter; the other plants a mistake that the app itself catches.
 */
import { expect } from 'vitest';

import { onBoth, openNewEntry, openPhone } from './journey';

/* What the other journeys count on: that no failure of the app stays unseen. */

onBoth('when drawing fails, the parent reads so, and the crash reporter gets the stack', async system => {
  const phone = await openPhone(system, { brokenView: 'TextInput' });
  await expect(phone.press('Log In')).rejects.toThrow(/can’t draw a .*TextInput[^]*ReactFabric-prod\.js:\d+/);
  const { dialog, items } = await phone.look();
  expect(dialog).toMatchObject({ title: 'Something unexpected happened!!' });
  expect(items, 'the page behind it').toMatchObject([{ name: 'Something unexpected happened!!' }]);
  expect(phone.sent('crash-reports')).toMatchObject([
    { body: { kind: 'error', stack: expect.stringMatching(/app\.js:\d+/) } },
  ]);

  await phone.press('Close App');
  await phone.expect(system === 'ios' ? 'a fresh start' : 'the phone’s home screen');
});

onBoth('a mistake in the code is found, also where the app catches it', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await openNewEntry(phone);
  await phone.press('Add media');
  // The app now gets `undefined` where it expects an image to work on. The press still has to
  // fail, naming the function and the source file.
  phone.module('ExpoImageManipulator').manipulate = () => undefined;
  await expect(phone.press('Camera Roll')).rejects.toThrow(
    /undefined[^]*at savePicture \(src\/platform\/savePicture\.ts:\d+\)/,
  );
});
