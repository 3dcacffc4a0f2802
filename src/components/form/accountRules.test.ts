/*
 * Pins down the messages for new passwords and how e-mail addresses with blanks are treated.
 */
import { expect, test } from 'vitest';

import { emailRule, newPasswordRule } from '@/components/form/accountRules';
import { withoutBlank } from '@/components/form/fieldRules';

// Blanks count: "eight  8" has exactly 8 characters. "qwerty" is also too short, so its row fixes
// which message comes first.
test.each([
  ['', 'This field is required'],
  ['seven 7', 'Password should be minimum 8 characters'],
  ['eight  8', undefined],
  ['qwerty', 'This password is banned due to commonality. Please choose a different password.'],
  ['Qwerty123', 'This password is banned due to commonality. Please choose a different password.'],
  ['QWERTY123', undefined],
])('the new password %j gets %j', (password, message) => {
  expect(newPasswordRule(password)).toBe(message);
});

test('of two pasted blanks the second stays, and the address is refused', () => {
  const address = withoutBlank('sam @ example.com');
  expect(address).toBe('sam@ example.com');
  expect(emailRule(address)).toBe('Please enter a valid email');
  // Each call takes out one blank, so the second call makes the address valid.
  expect(emailRule(withoutBlank(address))).toBeUndefined();
});
