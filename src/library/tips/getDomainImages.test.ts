/*
 * Pins down which picture a tile gets around the age of two, and that favorites ignore the age.
 */
import { expect, test, vi } from 'vitest';

import { getDomainImages } from '@/library/tips/getDomainImages';

const LANGUAGE = 3;
const FAVORITES = 8;

test.each([
  ['two years by the calendar, but born early', LANGUAGE, '2024-01-01', 33, '0-2yrs/Language+%26+Communication.jpg'],
  ['731 days old', LANGUAGE, '2024-01-01', undefined, '0-2yrs/Language+%26+Communication.jpg'],
  ['732 days old', LANGUAGE, '2023-12-31', undefined, '2-5yrs/Language+%26+Communication.jpg'],
  ['the favorites of an older child', FAVORITES, '2022-06-01', undefined, '0-2yrs/Favorites.jpg'],
])('a tile’s picture: %s', (_, value, dob, week, path) => {
  // The ages depend on this fixed day: 2024 was a leap year, so a birth on 2024-01-01 gives 366 +
  // 365 = 731 days, and one a day earlier 732.
  vi.useFakeTimers({ now: new Date('2026-01-01T12:00:00') });
  const child = { dob, isBirthPremature: week !== undefined, birthPrematureWeek: week };
  expect(getDomainImages(value, child)).toContain(`/tips/${path}`);
});
