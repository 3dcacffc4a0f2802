/*
 * Checks which ages screeningRows returns, in which order, and whether the list can be folded.
 * Reports are built from strings of one-letter ages, and the done ones alternate between completed
 * and missed, so both statuses have to count as done.
 */
import { expect, test } from 'vitest';

import { Enums } from '@/common/Enums';
import { screeningRows } from '@/home/sections/progress/screeningRows';

const { IN_PROGRESS, COMPLETED, MISSED } = Enums.AssessmentStatus;

/** "a" to "g" in the service's order; those in `done` are completed or missed. */
const report = (reportType: string, ages: string, done: string) => ({
  reportType,
  data: [...ages].map((age, index) => ({
    age_bracket: age,
    status: done.includes(age) ? [COMPLETED, MISSED][index % 2] : IN_PROGRESS,
  })),
});

/**
 * Three rows read as "edc"; a null row adds nothing.
 */
const ages = (list: readonly ({ age_bracket: string } | null)[]) => list.map(one => one?.age_bracket).join('');

// In the first case five done ages exceed the three rows kept, so e, d and c remain. With none
// done the first three are taken and then reversed, so "abcde" gives "cba", not "edc".
test.each([
  { of: 'seven of which five are done', given: ['abcdefg', 'abcde'], collapsed: 'edc', all: 'edcba', more: true },
  { of: 'five of which none is done', given: ['abcde', ''], collapsed: 'cba', all: 'edcba', more: true },
  { of: 'two done ones', given: ['abcd', 'bc'], collapsed: 'cb', all: 'cb', more: false },
  { of: 'none', given: ['', ''], collapsed: '', all: '', more: true },
])('of development screenings, $of', ({ given: [all, done], collapsed, ...expected }) => {
  // This text has to equal the enum's choice for a screening report, or the autism path would be
  // tested instead.
  const development = report('Screening Report', all, done);
  expect(ages(screeningRows(development, true).rows)).toBe(collapsed);
  expect(ages(screeningRows(development, false).rows)).toBe(expected.all);
  expect(screeningRows(development, true).canCollapse).toBe(expected.more);
});

test('autism screenings are all shown, the newest first', () => {
  const { rows, canCollapse } = screeningRows(report('Current Reports', 'abcde', 'a'), true);
  expect(ages(rows)).toBe('edcba');
  expect(canCollapse).toBe(false);
});
