/*
 * Pins down which kinds of card a weekday offers, how a plan item becomes a card, and which areas
 * the activities are for. The expiry cases change the time zone of the whole process, so the zone
 * found at load is put back after each test.
 */
import { afterEach, expect, it } from 'vitest';

import { Enums } from '@/common/Enums';

import { getActiveActivityData, getTodayPlanCardDetail, getTodaysPlanDaysData } from './todaysPlan';

const zone = process.env.TZ;

afterEach(() => {
  // Node turns an assigned undefined into the text "undefined", so a zone that wasn't set has to
  // be deleted.
  if (zone === undefined) delete process.env.TZ;
  else process.env.TZ = zone;
});

const { SWYC, MILESTONE, SMART_DETECTION, ACTIVITY, TIP } = Enums.TodayPlanType;

it('shows milestones on Monday alone, and smart detection on two days', () => {
  const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
  const daysWith = (type: typeof MILESTONE | typeof SMART_DETECTION) =>
    days.filter(day => getTodaysPlanDaysData(day)?.includes(type));
  expect([daysWith(MILESTONE), daysWith(SMART_DETECTION)]).toEqual([['Monday'], ['Monday', 'Wednesday']]);
  // The day is matched exactly, capital letter included.
  expect(getTodaysPlanDaysData('monday')).toBeUndefined();
});

// A bare date is local midnight and stays Mar 5 in both zones. An instant moves: 02:00 UTC on Mar
// 5 is 18:00 on Mar 4 in Los Angeles.
it.each([
  ['America/Los_Angeles', '2024-03-05', 'Exp Mar 5'],
  ['Asia/Tokyo', '2024-03-05', 'Exp Mar 5'],
  ['America/Los_Angeles', '2024-03-05T02:00:00Z', 'Exp Mar 4'],
  ['Asia/Tokyo', null, undefined],
])('in %s a screening until %s reads %s', (timeZone, current_end, exp) => {
  process.env.TZ = timeZone;
  expect(getTodayPlanCardDetail({ today_plan_type: SWYC, current_end })?.exp).toBe(exp);
});

it('shows what the item says, and no card for an unknown kind', () => {
  const item = { title: 'Peekaboo', context: 'Hide behind a cloth', image: 'peekaboo.png' };
  expect(getTodayPlanCardDetail({ ...item, today_plan_type: ACTIVITY, duration: 1 })).toMatchObject({
    title: 'Peekaboo',
    description: 'Hide behind a cloth',
    duration: '15 min',
  });
  // A duration without a label leaves the card without one.
  expect(getTodayPlanCardDetail({ ...item, today_plan_type: ACTIVITY, duration: 6 })?.duration).toBeUndefined();
  expect(getTodayPlanCardDetail({ ...item, today_plan_type: TIP })).toMatchObject({
    title: '',
    description: 'Peekaboo',
  });
  expect(getTodayPlanCardDetail({ today_plan_type: 9 })).toBeUndefined();
});

// Two areas share the lowest 60 in the first case, so the 80 comes back too.
it.each([
  [[80, 60, 60], true, [80, 60, 60]],
  [[80, 60, 70], false, [60]],
  [[], false, []],
])('of areas at %j the activities are for %j', (scores, hasMultiple, chosen) => {
  const data = getActiveActivityData(scores.map(comp_dq => ({ comp_dq })));
  expect(data).toEqual({ hasMultiple, activityArea: chosen.map(comp_dq => ({ comp_dq })) });
});
