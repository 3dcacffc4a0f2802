/*
 * Pins down which email addresses, phone numbers and zip codes the form patterns accept, and that
 * a huge address is refused quickly. Each table row is a test of its own, with the expected answer
 * last.
 */
import { expect, test } from 'vitest';

import { ValidationPatterns } from '@/common/ValidationPatterns';

test.each([
  ['sam@example.com', true],
  ['first.last@mail.example.co', true],
  ['zoë+kids@example.com', true],
  ['"sam @ home"@example.com', true],
  ['sam@[300.1.1.1]', true],
  ['sam@example', false],
  ['sam@example.c', false],
  ['sam@example.c0m', false],
  ['sam..taylor@example.com', false],
  ['.sam@example.com', false],
  ['sam@home@example.com', false],
  [' sam@example.com', false],
  ['sam@example.com ', false],
  ['sam taylor@example.com', false],
])('the address %j is accepted: %s', (address, accepted) => {
  expect(ValidationPatterns.EMAIL.test(address)).toBe(accepted);
});

// `as const` keeps the names as literal types, so that `ValidationPatterns[name]` compiles.
test.each([
  ['PHONE_NUMBER', '6125550199', true],
  ['PHONE_NUMBER', '+61 2555-0199', true],
  ['PHONE_NUMBER', '612555019', false],
  ['PHONE_NUMBER', '61255501990', false],
  ['PHONE_NUMBER', '(61)25550199', false],
  ['ZIPCODE', '55414', true],
  ['ZIPCODE', '5541', false],
] as const)('%s takes %s: %s', (name, text, accepted) => {
  expect(ValidationPatterns[name].test(text)).toBe(accepted);
});

// The first text has 50,004 characters and no dot after the `@`, the second 50,000 and no `@` at
// all. Both can fail only late, which is where a pattern that backtracks heavily would stall. The
// 500 milliseconds cover both.
test('an endless address is refused at once', () => {
  const start = performance.now();
  expect(ValidationPatterns.EMAIL.test(`sam@${'a'.repeat(50_000)}`)).toBe(false);
  expect(ValidationPatterns.EMAIL.test(`${'a.'.repeat(25_000)}`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});
