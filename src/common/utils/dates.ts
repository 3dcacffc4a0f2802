import dayjs, { type Dayjs, type OpUnitType } from 'dayjs';

/** "YYYY-MM-DD" names a day of the local calendar; a text with a time names an instant. */
export type DateValue = string | Date | Dayjs | null | undefined;

export type AgeParts = { years: number; months: number; days: number };

const DAY = 86_400_000;

/** The app's month in days, for ages given in months and days. */
const MONTH_DAYS = 30.5;

/** A missing date is no date; dayjs itself would take it for now. */
const read = (value: DateValue) => dayjs(value ?? null);

/** Numbers the days of the local calendar, so that a change of the clock loses none of them. */
const dayNumber = (date: Dayjs) => Date.UTC(date.year(), date.month(), date.date()) / DAY;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export function buildDateToSQLFmt(value: DateValue): string {
  const date = read(value);
  return `${date.year()}-${twoDigits(date.month() + 1)}-${twoDigits(date.date())}`;
}

/** Local midnight of the day. */
export function buildDateFromSQLFmt(text: string): Date {
  const [year, month, day] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
}

export function dateDiff_YMD(start: DateValue, end: DateValue = new Date()): AgeParts | undefined {
  const from = read(start);
  const to = read(end);
  if (!from.isValid() || !to.isValid()) return undefined;
  const years = to.diff(from, 'year');
  const months = to.diff(from, 'month') - 12 * years;
  return { years, months, days: to.diff(from.add(years, 'year').add(months, 'month'), 'day') };
}

export function ageCalculator({ fromDate, toDate }: { fromDate: DateValue; toDate: DateValue }): AgeParts {
  const to = read(toDate).startOf('day');
  let from = read(fromDate).startOf('day');
  const years = to.diff(from, 'year');
  from = from.add(years, 'year');
  const months = to.diff(from, 'month');
  from = from.add(months, 'month');
  return { years, months, days: to.diff(from, 'day') };
}

export function childAgeInMonths(dob: DateValue): number {
  return dayjs().diff(read(dob), 'month');
}

/** "2 years 3 months ", with a blank at the end; nothing without a date of birth. */
export function childAgeString(dob: DateValue): string {
  const age = dateDiff_YMD(dob);
  if (!age) return '';
  const years = `${age.years} ${age.years > 1 ? 'years' : 'year'} `;
  const months = `${age.months} ${age.months > 1 ? 'months' : 'month'} `;
  return age.years > 0 ? years + months : months;
}

/** "2y, 3m ", with a blank at the end; nothing without a date of birth. */
export function childAgeShort(dob: DateValue): string {
  const age = dateDiff_YMD(dob);
  if (!age) return '';
  return age.years > 0 ? `${age.years}y, ${age.months}m ` : `${age.months}m `;
}

/** The age that a child had on a day: "0 Months", "1 Month". */
export function getChildAgeString({ date, dob }: { date: DateValue; dob: DateValue }): string {
  const months = Math.floor(read(date).diff(read(dob), 'month', true));
  return `${months} ${months === 1 ? 'Month' : 'Months'}`;
}

const unlessNegative = (value: number): number | '' => (value < 0 ? '' : value);

export function convertDaysToMonths_Days(days: number) {
  const totalMonths = Math.floor(days / MONTH_DAYS);
  return {
    years: Math.floor(totalMonths / 12),
    months: unlessNegative(totalMonths % 12),
    days: unlessNegative(Math.floor(days % MONTH_DAYS)),
    totalMonths: unlessNegative(totalMonths),
  };
}

/** "2 years 3 months", "18 months 4 days" or, short, "18 m 4 d"; nothing without a date of birth. */
export function getChildAgeDateFormat(dob: DateValue, short = false): string {
  const birth = typeof dob === 'string' ? Date.parse(dob) : read(dob).valueOf();
  const age = Math.ceil(Math.abs(dayNumber(dayjs()) - birth / DAY));
  if (Number.isNaN(age)) return '';
  const { years, months, days, totalMonths } = convertDaysToMonths_Days(age);
  const part = (count: number | '', unit: string) => (count ? [`${count} ${short ? unit.charAt(0) : unit}`] : []);
  const parts =
    years > 1
      ? [...part(years, 'years'), ...(months ? part(months, 'months') : part(days, 'days'))]
      : [...part(totalMonths, 'months'), ...part(days, 'days')];
  return parts.join(' ') || `0 ${short ? 'd' : 'days'}`;
}

/** The age that the app's limits count by: a child born early is younger by the weeks missing from 40. */
export function getChildAgeInDays(
  dob: DateValue,
  isBirthPremature?: boolean | null,
  birthPrematureWeek?: number | null,
): number {
  const age = dayNumber(dayjs()) - dayNumber(read(dob));
  return isBirthPremature ? age - (40 - (birthPrematureWeek ?? 40)) * 7 : age;
}

export function getAge(date: DateValue, unit: OpUnitType): number {
  return Math.floor(dayjs().diff(read(date), unit, true));
}

/** Days of the local calendar between two dates, whichever comes first. */
export function calendarDaysBetween(one: DateValue, other: DateValue): number {
  return Math.abs(dayNumber(read(one)) - dayNumber(read(other)));
}

/** Days of 24 hours between two instants, whichever comes first. */
export function getDiffBetweenDatesInDays(one: DateValue, other: DateValue): number {
  return Math.floor(Math.abs(read(one).valueOf() - read(other).valueOf()) / DAY);
}
