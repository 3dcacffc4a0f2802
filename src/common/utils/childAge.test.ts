import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { ageLine, isInSmartDetectionAge } from '@/common/utils/childAge';

const bornDaysAgo = (days: number, birthPrematureWeek?: number) => ({
  dob: dayjs().subtract(days, 'day').format('YYYY-MM-DD'),
  isBirthPremature: birthPrematureWeek !== undefined,
  birthPrematureWeek,
});

test.each([
  [bornDaysAgo(100), '3 months 8 days '],
  [bornDaysAgo(100, 32), '3 m 8 d (Pre 8w)*'],
  [bornDaysAgo(100, 38), '3 m 8 d (Pre 2w)*'],
  [{ ...bornDaysAgo(100), isBirthPremature: true, birthPrematureWeek: null }, '3 months 8 days '],
])('the age of %o reads "%s"', (child, line) => {
  expect(ageLine(child)).toBe(line);
});

test.each([
  [bornDaysAgo(1097), true],
  [bornDaysAgo(1098), false],
  [bornDaysAgo(1150, 30), true],
  [bornDaysAgo(1168, 30), false],
  [{ ...bornDaysAgo(1098), isBirthPremature: true, birthPrematureWeek: null }, false],
])('%o is young enough for smart detection: %s', (child, isYoungEnough) => {
  expect(isInSmartDetectionAge(child)).toBe(isYoungEnough);
});
