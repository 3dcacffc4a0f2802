/*
 * Runs the app's platform modules on both systems. Some scenarios load a module through phone.load
 * and call it directly, others reach it by pressing through the screens. Callbacks write into
 * local arrays, which shows the order and number of answers as well as what is on screen. Where
 * Android and iOS differ, labels and expected results are chosen by the system argument.
 */
import { expect } from 'vitest';

import { alertsOf, onBoth, openPhone } from './journey';
import type { Phone } from './phone';

/* What the system does for the app: dialogs, sheets, permissions, files. */

onBoth('each button of an alert gives its own answer, and alerts wait for each other', async system => {
  const phone = await openPhone(system);
  const { showAlert } = alertsOf(phone);
  const answers: string[] = [];
  const texts = ['Later', 'No', 'Yes'];
  const buttons = texts.map(text => ({ text, onPress: () => answers.push(text) }));
  // The three alerts are requested in one go, before the first is answered, so the later two have
  // to queue. They share the same buttons, and each round presses a different one, which gives
  // Later, No, Yes.
  for (const text of texts) showAlert(`Time to say ${text}`, '', buttons);
  for (const text of texts) {
    await phone.expect(`Time to say ${text}`);
    await phone.press(text);
  }
  expect(answers).toEqual(texts);
  await phone.expectNot('Time to say');
});

onBoth('an alert that comes while the app is away shows on return', async system => {
  const phone = await openPhone(system);
  await phone.leave();
  alertsOf(phone).showAlert('Your photo is here');
  await phone.comeBack({ minutes: 1 });
  await phone.press('OK');
  await phone.expectNot('Your photo is here');
});

onBoth('option sheets come one after the other, and give what was chosen', async system => {
  const phone = await openPhone(system);
  const { showOptionSheet } = phone.load<typeof import('@/platform/optionSheet')>('src/platform/optionSheet.ts');
  const answers: number[] = [];
  const sheet = { options: ['Take', 'Delete', 'Cancel'], cancelIndex: 2, destructiveIndex: 1 };
  showOptionSheet({ ...sheet, title: 'Photo' }, index => answers.push(index));
  // A second sheet is requested while the first is still open, on Android alone; on iOS the test
  // ends after the first answer.
  if (system === 'android') showOptionSheet({ ...sheet, title: 'Video' }, index => answers.push(index));
  await phone.press('Delete');
  expect(answers).toEqual([1]);
  if (system === 'ios') return;
  await phone.expect('Video');
  // Going back closes the sheet without a choice and counts as cancelIndex, so 2 follows the 1
  // that Delete gave.
  await phone.back();
  expect(answers).toEqual([1, 2]);
  await phone.expectNot('Video');
});

const confirm = { android: 'OK', ios: 'Confirm' };
const cancel = { android: 'CANCEL', ios: 'Cancel' };

onBoth('a day counts once it is confirmed, and none lies beyond the limits', async system => {
  const phone = await openPhone(system);
  const { DatePicker } = phone.load<typeof import('@/platform/DatePicker')>('src/platform/DatePicker.tsx');
  const calls: string[] = [];
  const limits = { minimum: '2021-01-01', maximum: '2026-06-15' };
  // Takes the picker through one opening and returns its calls in order, joined by commas.
  // "closed" alone means that no day was given; a day before it means onChange ran ahead of
  // onClose.
  const pick = async (date: string, button: string) => {
    phone.settings.date = date;
    // Emptied in place because the callbacks of each round write to this same array.
    calls.length = 0;
    const onClose = () => calls.push('closed');
    const picker = { open: true, value: '2024-02-29', onChange: (day: string) => calls.push(day), onClose };
    await phone.draw(DatePicker, { ...picker, ...limits, accessibilityLabel: 'Birthday' });
    await phone.press(button);
    await phone.draw(DatePicker, { ...picker, open: false, accessibilityLabel: 'Birthday' });
    return calls.join();
  };
  expect(await pick('2024-03-01T08:00', cancel[system])).toBe('closed');
  expect(await pick('2024-03-01T08:00', confirm[system])).toBe('2024-03-01,closed');
  // A day outside the limits comes back as the nearer limit: one in 2020 becomes the minimum, one
  // in 2027 the maximum.
  expect(await pick('2020-03-01T08:00', confirm[system])).toBe('2021-01-01,closed');
  expect(await pick('2027-03-01T08:00', confirm[system])).toBe('2026-06-15,closed');
});

onBoth('reminders come at a quarter of an hour', async system => {
  const phone = await openPhone(system, { date: '2027-01-05T07:20' });
  await phone.logIn();
  await phone.press('Settings');
  await phone.press('Time: 7:00 PM');
  await phone.press(confirm[system]);
  // The picker answers with the phone's date setting, 7:20, and the app keeps the quarter before
  // it, 7:15.
  await phone.expect('Time: 7:15 AM');
});

onBoth('what is shared goes out whole, and stays when the sheet is closed', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Share video');
  // The anchors make the whole shared text a local file address ending in .mp4, with no words
  // around it.
  await phone.expect(/^file:\S+\.mp4$/);
  await phone.press('Cancel');

  await phone.press('Settings');
  await phone.press('Tell a Friend');
  await phone.expect(/I use Rarerodud Vadezo .*link\/get-the-app/);
  await phone.press('Cancel');
  await phone.expect('Tell a Friend');
});

const permissions = (phone: Phone) =>
  phone.load<typeof import('@/platform/permissions')>('src/platform/permissions.ts');

onBoth('permissions are read as the system gives them, without a question', async system => {
  const given = { camera: 'denied', notifications: 'blocked', photoLibrary: 'limited' };
  const phone = await openPhone(system, given);
  const { readPermissions } = permissions(phone);
  const read = readPermissions(['camera', 'notifications', 'photoLibrary', 'microphone']);
  // Android's own picker needs no permission, and cameras ask for the microphone themselves.
  const photoLibrary = system === 'ios' ? 'limited' : 'granted';
  // The microphone isn't among the given settings and is still reported as granted.
  expect(await phone.answerOf(read)).toEqual({ ...given, photoLibrary, microphone: 'granted' });
  // Reading must leave the settings as they were. A question would show here, since asking turns
  // denied into granted, as the next scenario expects.
  expect(phone.settings).toMatchObject(given);
});

onBoth('permissions are asked for one after the other', async system => {
  const phone = await openPhone(system, { camera: 'denied', notifications: 'denied' });
  const answers = permissions(phone).requestPermissions(['camera', 'notifications']);
  expect(await phone.answerOf(answers)).toEqual({ camera: 'granted', notifications: 'granted' });
});
