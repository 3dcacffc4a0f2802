/*
 * Holds the rules of the daily plan: the kinds of card a weekday allows, the card that a plan item
 * turns into, and the areas that activities are for. The three exported functions are independent
 * of each other and keep no state. Where there is nothing to show, the first two give undefined
 * instead of throwing, so their callers have to handle that.
 */
import dayjs from 'dayjs';

import { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';
import { imageUrls } from '@/common/imageUrls';

type PlanType = ValueOf<typeof Enums.TodayPlanType>;

const { SWYC, MCHAT, MILESTONE, SMART_DETECTION, ACTIVITY, JOURNAL, TIP, ARTICLE } = Enums.TodayPlanType;
const pictures = imageUrls.todayPlanImageUrl;

/** The two kinds of step cards on the home. */
export const cardName = { getStarted: 'GetStarted', todayPlan: 'TodaysPlan' } as const;

/**
 * Every day has SWYC, MCHAT and ACTIVITY; the other kinds vary. The value type admits undefined
 * because the key is any string, which makes callers deal with a name that isn't here.
 */
const PLAN_BY_WEEKDAY: Readonly<Record<string, readonly PlanType[] | undefined>> = {
  Sunday: [SWYC, MCHAT, ACTIVITY, TIP, ARTICLE],
  Monday: [SWYC, MCHAT, MILESTONE, SMART_DETECTION, ACTIVITY, JOURNAL],
  Tuesday: [SWYC, MCHAT, ACTIVITY, ARTICLE],
  Wednesday: [SWYC, MCHAT, SMART_DETECTION, ACTIVITY, TIP],
  Thursday: [SWYC, MCHAT, ACTIVITY, JOURNAL],
  Friday: [SWYC, MCHAT, ACTIVITY, TIP, ARTICLE],
  Saturday: [SWYC, MCHAT, ACTIVITY, JOURNAL],
};

/** The kinds of card that the plan may show on a day, by its English name. */
export function getTodaysPlanDaysData(weekday: string): readonly PlanType[] | undefined {
  // The match is exact: 'Monday' finds its list, while 'monday' or a translated name finds
  // nothing.
  return PLAN_BY_WEEKDAY[weekday];
}

/** The members of a plan item that its card shows. */
type PlanItem = {
  /**
   * A plain number and not `PlanType`, so a kind that the app doesn't know can come in; it ends in
   * the default case below.
   */
  today_plan_type: number;
  current_end?: string | null;
  title?: string | null;
  image?: string | null;
  context?: string | null;
  duration?: number | null;
};

export type TodayPlanCard = {
  title: string;
  description: string;
  cardName: string;
  duration?: string;
  image?: string | null;
  exp?: string;
};

/**
 * dayjs reads a bare date as local midnight, so '2024-03-05' gives 'Exp Mar 5' in any zone. A time
 * with a Z is shown as the local day, which can be the one before.
 */
const expiry = ({ current_end }: PlanItem) => (current_end ? `Exp ${dayjs(current_end).format('MMM D')}` : undefined);

/**
 * Screenings, milestones, detection and journal have fixed words and pictures; activities, tips
 * and articles take theirs from the item. A missing title or context becomes an empty text, since
 * the card requires both.
 */
export function getTodayPlanCardDetail(item: PlanItem): TodayPlanCard | undefined {
  switch (item.today_plan_type) {
    case SWYC:
      return {
        title: 'SWYC Screening',
        description: 'New developmental screening is available',
        cardName: 'Screening',
        duration: '3 min',
        image: pictures.swycScreening,
        exp: expiry(item),
      };
    case MCHAT:
      return {
        title: 'MCHAT Screening',
        description: 'New Autism screening is available',
        cardName: 'Screening',
        duration: '3 min',
        image: pictures.mchatScreening,
        exp: expiry(item),
      };
    case MILESTONE:
      return {
        title: 'Check milestones',
        description: 'Track your baby’s achievements.',
        cardName: 'Milestones',
        duration: '3 min',
        image: pictures.checkMilestone,
      };
    case SMART_DETECTION:
      return {
        title: 'Automatically detect milestones',
        description: 'Even the ones that are tricky to assess.',
        cardName: 'Smart Detection',
        duration: '1 min',
        image: pictures.automaticDetectMilestone,
      };
    // `duration` is a key of the choices and not a number of minutes: 1 reads '15 min', and 6 has
    // no label, which leaves the card without a duration.
    case ACTIVITY:
      return {
        title: item.title ?? '',
        description: item.context ?? '',
        cardName: 'Activity',
        duration: Enums.ActivityDurations.CHOICES[item.duration ?? ''] ?? undefined,
        image: item.image,
      };
    case JOURNAL:
      return {
        title: 'Journal',
        description: 'Record your precious memories.',
        cardName: 'Journal',
        duration: '5 min',
        image: pictures.journal,
      };
    // The title of the item goes into the description here, and the card has no title of its own.
    case TIP:
      return {
        title: '',
        description: item.title ?? '',
        cardName: 'Did You Know',
        duration: '1 min',
        image: item.image,
      };
    case ARTICLE:
      return {
        title: item.title ?? '',
        description: '',
        cardName: 'Article',
        duration: '5 min',
        image: item.image,
      };
    default:
      return undefined;
  }
}

/** The area of the development trend that needs activities most; on a tie every area counts. */
export function getActiveActivityData<Area extends { comp_dq: number }>(areas: readonly Area[]) {
  // Without areas `Math.min` gives Infinity and the filter finds nothing, so the result is an
  // empty list with `hasMultiple` false.
  const lowest = Math.min(...areas.map(area => area.comp_dq));
  const weakest = areas.filter(area => area.comp_dq === lowest);
  const hasMultiple = weakest.length > 1;
  // Scores of 80, 60 and 70 give the 60 alone. With 80, 60 and 60 all three come back, the 80
  // included, as a copy of the list.
  return { hasMultiple, activityArea: hasMultiple ? [...areas] : weakest };
}
