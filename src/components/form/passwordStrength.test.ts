/*
 * Pins example passwords to the label they must get.
 */
import { expect, test } from 'vitest';

import { passwordStrength, strengthLevels } from '@/components/form/passwordStrength';

// Qwerty123 would score 7 + 2 * 3 = 13, a Good, so its row rests on the banned list.
test.each([
  ['Ab1!xyz', 'Weak'],
  ['aaaaaaaaaaaaaaaa', 'Weak'],
  ['1234567890123', 'Weak'],
  ['sunshine', 'Weak'],
  ['Qwerty123', 'Weak'],
  ['sunshine7', 'Fair'],
  ['Sunshine7!', 'Good'],
  ['kJ8#mQ2!vR7p', 'Strong'],
  ['correct horse battery staple', 'Strong'],
])('%s is %s', (password, label) => {
  expect(strengthLevels[passwordStrength(password)].label).toBe(label);
});
