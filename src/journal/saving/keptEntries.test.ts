/*
 * Pins down which words win when an edited text meets what the service has now. Each row gives the
 * edited text, the earlier attempts, the service's text and the expected result; the former text
 * is 'A nap.' throughout.
 */
import { expect, test } from 'vitest';

import { textOver } from '@/journal/saving/keptEntries';

const sent = (description: string) => ({ description, date: '2024-03-05' });

test.each([
  ['nobody else has written', 'A long nap.', [], 'A nap.', 'A long nap.'],
  ['only somebody else has written', 'A nap.', [], 'No nap.', 'No nap.'],
  ['both have written', 'A long nap.', [], 'No nap.', 'No nap.\n\nA long nap.'],
  ['the service has an earlier try', 'A long nap.', [sent('A short nap.')], 'A short nap.', 'A long nap.'],
  ['an earlier try is taken back', 'A nap.', [sent('A long nap.')], 'A long nap.', 'A nap.'],
])('%s', (_, description, attempts, now, expected) => {
  expect(textOver({ description, stored: 'A nap.', attempts }, now)).toBe(expected);
});
