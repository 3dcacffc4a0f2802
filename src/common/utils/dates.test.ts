/*
 * Runs the date helpers under a faked clock in several time zones, since their results depend on
 * the local calendar day. A test that needs a certain "now" calls `setClock` first; the hooks
 * around it install the fake timers and put the real clock and zone back. Two reckonings of age
 * are held side by side: calendar months, and months of 30.5 days.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import {
  ageCalculator,
  buildDateFromSQLFmt,
  buildDateToSQLFmt,
  childAgeInMonths,
  childAgeShort,
  childAgeString,
  convertDaysToMonths_Days,
  dateDiff_YMD,
  getAge,
  getChildAgeDateFormat,
  getChildAgeInDays,
  getChildAgeString,
  getDiffBetweenDatesInDays,
} from './dates';

const zone = process.env.TZ;

/** Puts the device into a time zone, with its clock at a local time. */
function setClock(timeZone: string, local: string) {
  // The zone has to be set before the clock, because a local time without an offset is read in the
  // zone of the moment.
  process.env.TZ = timeZone;
  vi.setSystemTime(new Date(local));
}

beforeEach(() => {
  vi.useFakeTimers();
});

afterEach(() => {
  vi.useRealTimers();
  // Assigning undefined to an environment variable would store the text "undefined", so a zone
  // that was not set has to be deleted.
  if (zone === undefined) delete process.env.TZ;
  else process.env.TZ = zone;
});

// Offsets are in minutes as `getTimezoneOffset` gives them, positive west of UTC. They hold for
// January, when Auckland has summer time.
describe.each([
  ['Pacific/Honolulu', 600],
  ['America/New_York', 300],
  ['America/Sao_Paulo', 180],
  ['UTC', 0],
  ['Asia/Kolkata', -330],
  ['Pacific/Auckland', -780],
])('in %s', (timeZone, offset) => {
  it('a plain day stays the day it names', () => {
    setClock(timeZone, '2024-01-15T12:00');
    // Proves that the change of zone took effect; otherwise the cases could all run in one zone
    // and still pass.
    expect(new Date().getTimezoneOffset()).toBe(offset);
    for (const day of ['2024-02-29', '2023-12-31', '2024-01-01', '2018-11-04', '2024-03-10']) {
      expect(buildDateToSQLFmt(day)).toBe(day);
      expect(buildDateToSQLFmt(buildDateFromSQLFmt(day))).toBe(day);
    }
  });

  // The two texts may differ for one age. 60 days from 31 January to 31 March are 2 calendar
  // months, but 60 / 30.5 gives 1 month and 29 days.
  it.each([
    // now, date of birth, days, months, texts
    ['2024-03-01T00:00', '2024-02-29', 1, 0, '0 month ', '1 days'],
    ['2024-02-29T23:59', '2024-02-29', 0, 0, '0 month ', '0 days'],
    ['2024-03-31T00:00', '2024-01-31', 60, 2, '2 months ', '1 months 29 days'],
    ['2024-02-29T00:00', '2024-01-31', 29, 1, '1 month ', '29 days'],
    ['2024-02-28T23:59', '2024-01-31', 28, 0, '0 month ', '28 days'],
    ['2025-02-28T23:59', '2024-02-29', 365, 12, '1 year 0 month ', '11 months 29 days'],
    ['2024-11-04T00:30', '2021-11-04', 1096, 36, '3 years 0 month ', '2 years 11 months'],
    ['2024-01-01T00:00', '2021-10-01', 822, 27, '2 years 3 months ', '2 years 2 months'],
  ])('at %s a child born on %s is %i days old', (now, dob, days, months, words, precise) => {
    setClock(timeZone, now);
    expect(getChildAgeInDays(dob)).toBe(days);
    expect(getAge(dob, 'days')).toBe(days);
    expect(childAgeInMonths(dob)).toBe(months);
    expect(childAgeString(dob)).toBe(words);
    expect(getChildAgeDateFormat(dob)).toBe(precise);
  });
});

// On 10 March the clock skips an hour, so only 23.5 hours have passed by 00:30 the next day; on 3
// November 24.5 hours fit before 23:30. Dividing elapsed hours by 24 would be wrong both times.
it('a change of the clock neither adds nor takes a day', () => {
  setClock('America/New_York', '2024-03-11T00:30');
  expect(getChildAgeInDays('2024-03-10')).toBe(1);
  expect(getAge('2024-03-10', 'days')).toBe(1);
  setClock('America/New_York', '2024-11-03T23:30');
  expect(getChildAgeInDays('2024-11-03')).toBe(0);
});

// 03:00 UTC is still 22:00 of the day before in New York, and 20:00 UTC is already 01:30 of the
// next day in Kolkata.
it('an instant of the service falls on the local day', () => {
  setClock('America/New_York', '2024-01-15T12:00');
  expect(buildDateToSQLFmt('2024-01-01T03:00:00Z')).toBe('2023-12-31');
  setClock('Asia/Kolkata', '2024-01-15T12:00');
  expect(buildDateToSQLFmt('2023-12-31T20:00:00.123456+00:00')).toBe('2024-01-01');
});

// Years are added before months, and a day that a month lacks becomes its last: 29 February 2020
// goes to 28 February 2021, then 28 March, which leaves 1 day to 29 March. The late start and
// early end show that `ageCalculator` ignores the time of day.
it.each([
  ['2024-01-31', '2024-03-01', { years: 0, months: 1, days: 1 }],
  ['2020-02-29', '2021-02-28', { years: 1, months: 0, days: 0 }],
  ['2020-02-29', '2024-03-01', { years: 4, months: 0, days: 1 }],
  ['2020-02-29', '2021-03-29', { years: 1, months: 1, days: 1 }],
  ['2022-12-31', '2024-01-30', { years: 1, months: 0, days: 30 }],
])('from %s to %s', (from, to, parts) => {
  expect(dateDiff_YMD(from, to)).toEqual(parts);
  expect(ageCalculator({ fromDate: `${from}T23:00`, toDate: `${to}T01:00` })).toEqual(parts);
});

it('no date gives no age', () => {
  expect(dateDiff_YMD(undefined)).toBeUndefined();
  expect(dateDiff_YMD('2024-01-01', 'soon')).toBeUndefined();
  expect([childAgeString(null), childAgeShort(''), getChildAgeDateFormat(undefined)]).toEqual(['', '', '']);
  expect(getChildAgeInDays(undefined)).toBeNaN();
});

// 10 days less 8 weeks of 7 days are -46; the age may be negative. An unknown week takes nothing
// off.
it('a child born early is younger by the missing weeks', () => {
  setClock('America/New_York', '2024-05-11T08:00');
  expect(getChildAgeInDays('2024-05-01', true, 32)).toBe(-46);
  expect(getChildAgeInDays('2024-05-01', false, 32)).toBe(10);
  expect(getChildAgeInDays('2024-05-01', true, null)).toBe(10);
});

// 400 days hold 13 months (396.5 days) and 3.5 days, rounded down. Below zero only the years keep
// a number.
it.each([
  [30, { years: 0, months: 0, days: 30, totalMonths: 0 }],
  [31, { years: 0, months: 1, days: 0, totalMonths: 1 }],
  [400, { years: 1, months: 1, days: 3, totalMonths: 13 }],
  [732, { years: 2, months: 0, days: 0, totalMonths: 24 }],
  [-10, { years: -1, months: '', days: '', totalMonths: '' }],
])('%i days in months of 30.5 days', (days, split) => {
  expect(convertDaysToMonths_Days(days)).toEqual(split);
});

// Up to 23 months the age is told in months and days. From 2 years on the days show only when no
// months are left over: 737 is 24 months and 5 days.
it.each([
  [0, '0 days', '0 d'],
  [31, '1 months', '1 m'],
  [45, '1 months 14 days', '1 m 14 d'],
  [730, '23 months 28 days', '23 m 28 d'],
  [732, '2 years', '2 y'],
  [737, '2 years 5 days', '2 y 5 d'],
  [763, '2 years 1 months', '2 y 1 m'],
])('born %i days ago reads "%s"', (days, long, short) => {
  setClock('Asia/Kolkata', '2024-05-11T04:00');
  // A day number below 1 rolls back into earlier months, so any count of days gives a valid date.
  const dob = buildDateToSQLFmt(new Date(2024, 4, 11 - days));
  expect([getChildAgeDateFormat(dob), getChildAgeDateFormat(dob, true)]).toEqual([long, short]);
});

it('short ages and the ages of journal days', () => {
  setClock('UTC', '2024-05-11T04:00');
  expect([childAgeShort('2023-02-01'), childAgeShort('2023-12-01')]).toEqual(['1y, 3m ', '5m ']);
  expect(
    ['2024-01-30', '2024-02-01', '2025-03-01'].map(date => getChildAgeString({ date, dob: '2024-01-01' })),
  ).toEqual(['0 Months', '1 Month', '14 Months']);
});

// One minute short of 48 hours is still 1 day.
it('counts days of 24 hours between instants, either way round', () => {
  expect(getDiffBetweenDatesInDays('2024-01-03T11:59:00Z', '2024-01-01T12:00:00Z')).toBe(1);
  expect(getDiffBetweenDatesInDays('2024-01-01T12:00:00Z', '2024-01-03T12:00:00Z')).toBe(2);
});
