/*
 * Holds isOpenable and isWebAddress to one table, where each row gives an address and the two
 * answers expected for it.
 */
import { expect, test } from 'vitest';

import { isOpenable, isWebAddress } from '@/platform/address';

// The blank, the line break and the control character are stripped before the scheme is read, so
// "java\nscript:" counts as javascript and is refused.
test.each([
  ['https://example.com/page', true, true],
  ['HTTP://EXAMPLE.COM', true, true],
  ['tel:+15551234567', true, false],
  ['mailto:a@example.com', true, false],
  ['sms:+15551234567', false, false],
  ['itms-services://?action=download-manifest', false, false],
  ['javascript:alert(1)', false, false],
  [' JavaScript:alert(1)', false, false],
  ['java\nscript:alert(1)', false, false],
  ['\u0001data:text/html,<script>alert(1)</script>', false, false],
  ['file:///data/data/app/storage', false, false],
  ['intent://scan/#Intent;end', false, false],
  ['/settings', false, false],
  ['', false, false],
])('%j may be opened: %s, as a page of the web: %s', (address, openable, web) => {
  expect([isOpenable(address), isWebAddress(address)]).toEqual([openable, web]);
});
