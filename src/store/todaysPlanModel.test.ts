/*
 * Checks what `plannedToday` lets through: screenings by time, status and completion, smart
 * detection by age and weekday, and nested lists laid flat. The clock stands at noon of the given
 * day, in a zone behind universal time.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { Enums } from '@/common/Enums';
import { plannedToday } from '@/store/todaysPlanModel';

// At UTC, where build machines stand, a day that is read as universal time would pass.
process.env.TZ = 'America/New_York';

const { SWYC, MCHAT, SMART_DETECTION, ACTIVITY } = Enums.TodayPlanType;
const { TERMINATED, COMPLETED } = Enums.AssessmentStatus;
const noon = (day: string) => new Date(`${day}T12:00:00`);
const monday = '2026-01-05';
const tuesday = '2026-01-06';
const swyc = { today_plan_type: SWYC, current_start: monday, current_end: monday };

afterEach(() => vi.useRealTimers());

const shownOn = (day: string, items: unknown[], { dob = '2025-01-01', done = false } = {}) => {
  // The age check is handed only the child, so the clock itself must be set, not just the `now`
  // argument.
  vi.useFakeTimers({ now: noon(day) });
  return plannedToday(items, { dob }, { mchat: done, swyc: done }, noon(day));
};

// At noon a start at 12:01 is still a minute ahead, while an end without a time covers its whole
// day.
test.each([
  ['on its last day', monday, swyc, true],
  ['the day after', tuesday, swyc, false],
  ['before its hour', monday, { ...swyc, current_start: `${monday}T12:01:00` }, false],
  ['when it was broken off', monday, { ...swyc, status: TERMINATED }, true],
  ['when it is completed', monday, { ...swyc, status: COMPLETED }, false],
  ['without a start', monday, { today_plan_type: MCHAT, current_end: monday }, false],
])('a screening %s', (_, day, item, isShown) => {
  expect(shownOn(day, [item])).toEqual(isShown ? [item] : []);
});

// `done` sets both flags, so only the missing start can keep the second item out.
test('a screening that was finished today stays, one without a start does not', () => {
  const finished = { ...swyc, status: COMPLETED };
  expect(shownOn(monday, [finished, { today_plan_type: MCHAT }], { done: true })).toEqual([finished]);
});

// From 2023-01-04 three years make 1096 days, one of them being a leap day, and January 5 is one
// more. On the Tuesday the child is young enough, so the weekday alone decides.
test.each([
  ['1097 days', '2023-01-04', monday, 1],
  ['1098 days', '2023-01-03', monday, 0],
  ['a Tuesday', '2025-01-01', tuesday, 0],
])('smart detection at %s', (_, dob, day, count) => {
  expect(shownOn(day, [{ today_plan_type: SMART_DETECTION }], { dob })).toHaveLength(count);
});

test('lists within the list give their items in order', () => {
  const [first, second, third] = [1, 2, 3].map(id => ({ today_plan_type: ACTIVITY, id }));
  expect(shownOn(monday, [[first, second], null, third])).toEqual([first, second, third]);
});
