/*
 * Checks the rewording against the real report content: comparing by identity keeps just the
 * blocks inClassicWords replaced, since untouched ones come back as the same object.
 */
import { expect, test } from 'vitest';

import { swycScientificContent } from '@/reports/about/swycScientificContent';

import { inClassicWords } from './inClassicWords';

test('the classic page calls the second result by its own name, wherever the page explains it', () => {
  const changed = swycScientificContent.map(inClassicWords).filter((block, i) => block !== swycScientificContent[i]);
  const texts = JSON.stringify(changed);
  expect(texts.match(/needs review/gi)).toHaveLength(3);
  expect(texts).not.toMatch(/discuss with pediatrician|flags/i);
});
