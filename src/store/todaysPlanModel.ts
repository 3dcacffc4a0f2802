/*
 * Loads one child's plan for a date, reduces it to what may be shown now and stores it.
 * `plannedToday` does the reduction from its arguments, without the store. The marks for finished
 * screenings are read when a plan arrives, so setting one doesn't alter a list already stored;
 * that takes another load.
 */
import { action, thunk, type Action, type Thunk } from 'easy-peasy';

import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { isInSmartDetectionAge } from '@/common/utils/childAge';
import { buildDateFromSQLFmt, buildDateToSQLFmt } from '@/common/utils/dates';
import { isEmpty } from '@/common/utils/text';
import { getTodaysPlanDaysData } from '@/common/utils/todaysPlan';
import getTodaysPlanAPI, {
  type HomeMainAPIsGetTodaysPlanQuery,
} from '@/home/operations/__generated__/HomeMainAPIsGetTodaysPlanQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

export type TodaysPlanItem = {
  /** The local day that it stands on the plan of, "YYYY-MM-DD" */
  day: string;
  /** `Enums.TodayPlanType` */
  today_plan_type: number;
  /** Of the activity or the article */
  id?: string;
  title?: string | null;
  context?: string | null;
  /** `Enums.ActivityDurations` */
  duration?: number | null;
  /** `Enums.ActivitiesCategory`, or `Enums.ArticleCategory` */
  category?: number | null;
  image?: string | null;
  /** Where an article can be read outside the app */
  url?: string | null;
  isChecked?: boolean;
  current_start?: string | null;
  current_end?: string | null;
  /** `Enums.AssessmentStatus`, or empty */
  status?: number | string | null;
};

/** Which child finished a screening, and on which local day: the plan keeps showing it until midnight. */
export type CompletedToday = { childId: string; day: string };

export interface TodaysPlanModel {
  todaysPlanData: TodaysPlanItem[];
  mchatCompletedToday: CompletedToday | false;
  swycCompletedToday: CompletedToday | false;
  setTodaysPlanData: Action<TodaysPlanModel, TodaysPlanItem[]>;
  setMchatCompletedToday: Thunk<TodaysPlanModel, boolean, unknown, AuthModel & TodaysPlanModel>;
  setSwycCompletedToday: Thunk<TodaysPlanModel, boolean, unknown, AuthModel & TodaysPlanModel>;
  keepCompletedToday: Action<
    TodaysPlanModel,
    Partial<Pick<TodaysPlanModel, 'mchatCompletedToday' | 'swycCompletedToday'>>
  >;
  getTodaysPlanData: Thunk<TodaysPlanModel, { childId?: string; date: string }, unknown, AuthModel & TodaysPlanModel>;
}

/**
 * `new Date` reads such a text as midnight UTC: "2026-01-05" would be 19:00 on January 4 in New
 * York.
 */
const DAY_ONLY = /^\d{4}-\d{2}-\d{2}$/;
/**
 * In the order of `getDay`, where Sunday is 0. The names are lookup keys, not text for the screen.
 */
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** A text without a time names a day of the parent's own calendar. */
const readTime = (text: string) => (DAY_ONLY.test(text) ? buildDateFromSQLFmt(text) : new Date(text));

/**
 * The start counts to the moment, the end by the day: with a start of "2026-01-05T12:01:00" the
 * item is closed at noon, with an end of "2026-01-05" it stays open until midnight. A missing
 * start gives an invalid date, for which the comparison is false.
 */
const isOpenNow = (item: TodaysPlanItem, now: Date) =>
  readTime(item.current_start ?? '') <= now &&
  buildDateToSQLFmt(now) <= buildDateToSQLFmt(readTime(item.current_end ?? '')) &&
  (isEmpty(item.status) || Number(item.status) === Enums.AssessmentStatus.TERMINATED);

/** The service's answer as the list that today's plan may show this child on this day. */
export function plannedToday(
  answer: unknown[],
  child: Partial<Child>,
  completed: { mchat: boolean; swyc: boolean },
  now: Date,
): TodaysPlanItem[] {
  const { SWYC, MCHAT, SMART_DETECTION } = Enums.TodayPlanType;
  // A weekday without an entry allows no type, which leaves the plan empty.
  const allowed: readonly number[] = getTodaysPlanDaysData(WEEKDAYS[now.getDay()]) ?? [];
  const inAge = isInSmartDetectionAge(child);

  return answer
    .flat()
    .filter((item): item is TodaysPlanItem => typeof item === 'object' && item !== null)
    .filter(item => {
      const type = item.today_plan_type;
      if (!allowed.includes(type)) return false;
      // Below this line only the two screenings are left; the time window isn't applied to other
      // types.
      if (type !== SWYC && type !== MCHAT) return type !== SMART_DETECTION || inAge;
      // Looks for the key, not its value: a null start gets past here, but then needs the
      // completion flag, since `isOpenNow` refuses it.
      if (!('current_start' in item)) return false;
      // The flag has to count before the window, because a completed status alone would hide the
      // screening.
      return (type === MCHAT ? completed.mchat : completed.swyc) || isOpenNow(item, now);
    });
}

/**
 * Without a selected child there is nobody to credit, so the mark becomes false even when `done`
 * is true.
 */
const completionOf = (done: boolean, child: Partial<Child>): CompletedToday | false =>
  done && child.id ? { childId: child.id, day: buildDateToSQLFmt(new Date()) } : false;

/**
 * No timer clears a mark; it just stops matching. One set on 2026-01-05 no longer counts on
 * 2026-01-06, nor for a sibling on the same day.
 */
const countsFor = (completed: CompletedToday | false, child: Partial<Child>, now: Date) =>
  completed !== false && completed.childId === child.id && completed.day === buildDateToSQLFmt(now);

export const todaysPlanModel: TodaysPlanModel = {
  todaysPlanData: [],
  mchatCompletedToday: false,
  swycCompletedToday: false,
  setTodaysPlanData: set('todaysPlanData'),
  keepCompletedToday: action((state, completed) => {
    // Writes only the keys it is given, so marking one screening leaves the other's mark alone.
    Object.assign(state, completed);
  }),
  setMchatCompletedToday: thunk((actions, done, { getStoreState }) => {
    actions.keepCompletedToday({ mchatCompletedToday: completionOf(done, getStoreState().child) });
  }),
  setSwycCompletedToday: thunk((actions, done, { getStoreState }) => {
    actions.keepCompletedToday({ swycCompletedToday: completionOf(done, getStoreState().child) });
  }),
  getTodaysPlanData: thunk(async (actions, { childId, date }, { getStoreState }) => {
    // Without a child nothing is requested and the former plan stays.
    if (!childId) return;
    const { getChildTodayPlan } = await fetchQuery<HomeMainAPIsGetTodaysPlanQuery>(getTodaysPlanAPI, { childId, date });
    // Read after the wait, so that a screening finished while the request ran is counted.
    const { child, mchatCompletedToday, swycCompletedToday } = getStoreState();
    if (child.id !== childId) return;
    // One moment serves both marks and the time windows, so midnight can't fall between them.
    const now = new Date();
    const completed = {
      mchat: countsFor(mchatCompletedToday, child, now),
      swyc: countsFor(swycCompletedToday, child, now),
    };
    const plan = plannedToday(getChildTodayPlan ?? [], child, completed, now);
    // `day` is the date that was asked for and comes last, so it wins over a field of that name in
    // the answer.
    actions.setTodaysPlanData(plan.map(item => ({ ...item, day: date })));
  }),
};
