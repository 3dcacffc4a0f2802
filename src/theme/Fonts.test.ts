/*
 * Checks each font name against the file that bears it.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

import { FONT_TYPE } from '@/theme/Fonts';

test.each(Object.values(FONT_TYPE))('%s is the name of its file, for Android, and stands inside, for iOS', family => {
  // Swapping the bytes gives big-endian UTF-16: "I" becomes 00 49.
  const nameInside = Buffer.from(family, 'utf16le').swap16();
  expect(readFileSync(`src/assets/generated/fonts/${family}.ttf`).includes(nameInside)).toBe(true);
});
