/*
 * Checks that giving up the biometric lock ends at a log-in, whether the service accepts, refuses
 * or never answers. giveUpLock brings the phone to the question, either after a restart or during
 * the log-in. The answer of the service is planned before "Yes" is pressed, since that press sends
 * the request.
 */
import { expect, test } from 'vitest';

import { onBoth, openPhone } from './journey';
import type { Phone } from './phone';

/* Nobody but the phone's owner gets past the biometric lock, whatever becomes of the requests around it. */

async function giveUpLock(phone: Phone, where: 'at the start' | 'at the log-in') {
  phone.me.authenticationMethod = 2;
  if (where === 'at the start') {
    await phone.logIn();
    // The first log-in has to succeed, so recognition fails only from the restart on.
    await phone.restart({ recognises: false });
  } else {
    phone.settings.recognises = false;
    await phone.logIn();
  }
  await phone.expect('Continue Without Activation?');
}

const givingUp = 'apiUpdateProfileMutation';

test.each(['at the start', 'at the log-in'] as const)(
  'who gives up the lock %s and closes the app before the answer has to log in',
  async where => {
    const phone = await openPhone('android');
    await giveUpLock(phone, where);
    phone.plan(givingUp, 'late', { ms: 2000 });
    await phone.press('Yes');
    // The service has made the change but holds its answer back for 2000 ms, so the restart falls
    // between the two.
    await expect.poll(() => phone.me.authenticationMethod).toBe(3);
    await phone.restart();
    await phone.expect('Create Account');
  },
);

onBoth('who gives up the lock is signed out, and hears when the service didn’t take it', async system => {
  for (const where of ['at the start', 'at the log-in'] as const) {
    for (const [give, words] of [
      ['errors', 'Not today.'],
      ['cut', /We couldn’t connect/],
    ] as const) {
      const phone = await openPhone(system);
      await giveUpLock(phone, where);
      phone.plan(givingUp, give, { messages: ['Not today.'] });
      await phone.press('Yes');
      await phone.expect(words);
      await phone.press('OK');
      await phone.expect('Forgot Password?');
      // The session is gone even though the service didn't take the change, so the restart can't
      // lead back in.
      expect(phone.kept().keychain).toEqual([]);
      await phone.restart();
      await phone.expect('Create Account');
    }
  }
});

onBoth('what an ended session has left outlives a log-in that is given up', async system => {
  const phone = await openPhone(system);
  phone.me.authenticationMethod = 2;
  const { id } = phone.me;
  await phone.logIn();
  const kept = phone.remember();
  const unsent = { 'unsentNote ChildType-1 a': '{"note":"She sings.","replaces":[]}', unsentFiles: 'true' };
  // Built by hand: an owner and an unsent note without a session. The same parent then gives up
  // the log-in, which must not cost the note.
  const left = { ...kept, stored: Object.entries({ owner: id, ...unsent }), keychain: [] };
  await phone.restart({ kept: left, recognises: false });
  await phone.logIn();
  await phone.press('Yes');
  await phone.expect('Forgot Password?');
  // Leaves time for a clearing that might still be running, which would otherwise go unnoticed.
  await phone.wait(5);
  expect(phone.kept().stored).toMatchObject(unsent);
});
