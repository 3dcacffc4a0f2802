import dayjs from 'dayjs';

import type { Child } from '@/common/types';
import { calendarDaysBetween } from '@/common/utils/dates';
import { isEmpty } from '@/common/utils/text';

type Day = string | null;

/** One age in the service's report of screenings */
export type ReportItem = {
  age_bracket?: string | number | null;
  status?: number | null;
  needs_review?: boolean | '' | null;
  assessment_id?: string | null;
  /** Only of the window that is open now, which also names the next one */
  current_start?: Day;
  current_end?: Day;
  next_age_bracket?: string | number | null;
  next_start_date?: Day;
  next_end_date?: Day;
};

export type ScreeningReport = { reportType?: string | null; data?: readonly ReportItem[] | null };

export const openItem = (report: ScreeningReport | undefined) =>
  report?.data?.find(item => !isEmpty(item.current_start) && !isEmpty(item.current_end));

/** The first and the last day of a tool's first window, or "None" */
export const firstWindow = (child: Partial<Child>, tool: 'mchat' | 'swyc') => ({
  firstScreeningDate: child.firstAssessmentDate?.[tool],
  firstScreeningEndDate: child.endDateFirstAssessment?.[tool],
});

export type ScreeningWindow = {
  currentScreeningData?: ReportItem;
  isScreeningAvl: boolean;
  /** "None" once the first window isn't the next one */
  firstScreeningDate?: Day;
  firstScreeningEndDate?: Day;
  isSwycSec: boolean;
  /** In the hub, where a window that opens soon is counted down to */
  isScreeningTab?: boolean;
};

const COUNTED_DAYS = 30;

const isDay = (date: Day | undefined) => !isEmpty(date) && date !== 'None';
const dateText = (date: Day | undefined) => (isDay(date) ? dayjs(date).format('MMM DD, YYYY') : 'N/A');
const between = (start: Day | undefined, end: Day | undefined) => `Available ${dateText(start)} - ${dateText(end)}`;

/** Which screening can be taken, now or next, and when. Nothing after the last one. */
export function windowText(window: ScreeningWindow): string | undefined {
  const { currentScreeningData: item, firstScreeningDate, firstScreeningEndDate } = window;
  const lines = (months: string | number | null | undefined, when: string) => `${months} Month Questionnaire\n${when}`;

  if (window.isScreeningAvl) {
    return item
      ? lines(item.age_bracket, between(item.current_start, item.current_end))
      : 'Questionnaire\nAvailable now';
  }
  if (isDay(firstScreeningDate) && isDay(firstScreeningEndDate)) {
    return lines(window.isSwycSec ? '1 - 4' : '18', between(firstScreeningDate, firstScreeningEndDate));
  }
  // A number is never empty.
  if (!item || isEmpty(item.next_age_bracket)) return undefined;
  const days = calendarDaysBetween(dayjs().startOf('day'), item.next_start_date);
  const isSoon = window.isScreeningTab && days <= COUNTED_DAYS;
  return lines(
    item.next_age_bracket,
    isSoon ? `Available in ${days} days!` : between(item.next_start_date, item.next_end_date),
  );
}
