// @vitest-environment jsdom
import { beforeAll, beforeEach, expect, test } from 'vitest';

import { showAlert } from '@/platform/alert';
import { forgetAlerts, lockAlerts } from '@/platform/alertQueue';
import { authenticate } from '@/platform/localAuth';
import { closeDialogs } from '@/platform/openDialogs';
import { showOptionSheet } from '@/platform/optionSheet';
import { requestPermissions } from '@/platform/permissions';

let answers: unknown[];

beforeAll(() => {
  // Fills in showModal and close only where jsdom lacks them. These versions just flip `open` and
  // fire no close event, so the tests leave a dialog by its buttons or by Escape.
  HTMLDialogElement.prototype.showModal ??= function (this: HTMLDialogElement) {
    this.open = true;
  };
  HTMLDialogElement.prototype.close ??= function (this: HTMLDialogElement) {
    this.open = false;
  };
});

beforeEach(() => {
  answers = [];
  // Some tests describe their phone in localStorage.phone, which must not reach the next test.
  localStorage.clear();
});

const dialog = () => document.querySelector('dialog');
const title = () => dialog()?.getAttribute('aria-label');
const escape = () => dialog()?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));

/**
 * The text must match exactly; where no button has it, the click throws and the test fails.
 */
function press(text: string) {
  const button = [...document.querySelectorAll('dialog button')].find(({ textContent }) => textContent === text);
  (button as HTMLElement).click();
}

test('alerts wait for one another, and each is answered once', () => {
  showAlert('First', 'Sure?', [
    { text: 'No', onPress: () => answers.push('no') },
    {
      text: 'Yes',
      onPress: () => {
        answers.push('yes');
        showAlert('Third');
      },
    },
  ]);
  showAlert('Second');
  expect([title(), document.querySelectorAll('dialog').length]).toEqual(['First', 1]);

  // Kept in a variable, as the first click takes the button off the page. The second still runs
  // its handler, but end() no longer finds the dialog in the queue and does nothing.
  const yes = document.querySelectorAll('dialog button')[1] as HTMLElement;
  yes.click();
  yes.click();
  // Third was asked for during the answer to First, yet Second has waited longer and comes before
  // it.
  expect([answers, title()]).toEqual([['yes'], 'Second']);
  press('OK');
  expect(title()).toBe('Third');
  press('OK');
  expect(dialog()).toBeNull();
});

test('a handler that fails does not keep the next alert back', () => {
  // An exception in a click handler reaches the window as an error event; this keeps the
  // deliberate one from being reported as uncaught.
  const onError = (event: Event) => event.preventDefault();
  window.addEventListener('error', onError);
  // Reading the length of undefined throws before anything is pushed.
  showAlert('First', '', [{ text: 'OK', onPress: () => void answers.push((undefined as unknown as string[]).length) }]);
  showAlert('Second');
  press('OK');
  window.removeEventListener('error', onError);
  expect(title()).toBe('Second');
  press('OK');
});

test('the lock hides an alert until the unlock, and a log-out answers none but with a no', async () => {
  const answer = (text: string) => ({ text, onPress: () => void answers.push(text) });
  showAlert('Noah’s result', '', [answer('Begin')]);
  lockAlerts(true);
  closeDialogs();
  expect(dialog()).toBeNull();
  // The lock holds Noah's result back, but a public alert shows all the same.
  showAlert('Do without the lock?', '', [answer('Yes')], { isPublic: true });
  expect(title()).toBe('Do without the lock?');
  press('Yes');
  expect(dialog()).toBeNull();

  lockAlerts(false);
  expect(title()).toBe('Noah’s result');
  showAlert('Delete?', '', [answer('Delete'), { ...answer('Keep'), style: 'cancel' }]);
  forgetAlerts();
  // "Begin" is missing: neither the lock nor the log-out pressed it, though it was the only
  // button. "Keep" has the cancel style and is answered, though its alert was still waiting behind
  // the other.
  expect([answers, dialog()]).toEqual([['Yes', 'Keep'], null]);
});

test('Escape leaves only what can be cancelled', () => {
  showAlert('Please restart the app', '', [{ text: 'Close App' }]);
  // No button here has the cancel style, so Escape must leave the alert open.
  escape();
  expect(title()).toBe('Please restart the app');
  press('Close App');

  showAlert('Delete?', '', [
    { text: 'Delete' },
    { text: 'Keep', style: 'cancel', onPress: () => answers.push('keep') },
  ]);
  escape();
  showOptionSheet({ title: 'Select a media', options: ['Camera', 'Cancel'], cancelIndex: 1 }, index =>
    answers.push(index),
  );
  escape();
  // Escape ran the handler of "Keep" and then gave the sheet's cancelIndex, 1.
  expect([answers, dialog()]).toEqual([['keep', 1], null]);
});

test('the biometric prompt passes, is cancelled, and is refused where the phone has no biometry', async () => {
  const settings = { title: 'Authentication Required' };
  const passed = authenticate(settings);
  // The prompt opens only after some asynchronous steps, so its title is polled for.
  await expect.poll(title).toBe('Authentication Required');
  press('Authenticate');
  await passed;

  const cancelled = authenticate(settings);
  await expect.poll(title).toBe('Authentication Required');
  press('Cancel');
  await expect(cancelled).rejects.toThrow();

  // Without biometry the call rejects by itself: no button is pressed, and no dialog is left.
  localStorage.phone = '{"biometry":"none"}';
  await expect(authenticate(settings)).rejects.toThrow();
  expect(dialog()).toBeNull();
});

test('a permission is asked for once, and a refused one stays blocked', async () => {
  localStorage.phone = '{"camera":"denied","photoLibrary":"limited"}';
  const answer = requestPermissions(['photoLibrary', 'camera']);
  // Only the camera brings up a question; the library's "limited" is handed on as it is.
  await expect.poll(title).toMatch(/take pictures/);
  press('Don’t allow');
  expect(await answer).toEqual({ photoLibrary: 'limited', camera: 'blocked' });
  // Nothing is pressed this time: a second question would leave the call waiting until the test
  // times out.
  expect(await requestPermissions(['camera'])).toEqual({ camera: 'blocked' });
});
