/*
 * Puts together the tasks of one day for a child: screenings, milestones, filming, an activity,
 * the journal and reading. Most tasks are worked out anew from the records at each request; only
 * the marks for a seen tip or article are stored, one record per child and date. Helpers return
 * null when their task doesn't apply, and the query filters those out. The choice of activity, tip
 * and article comes from dailyContent, so a date leads to the same content as there.
 */
import { durations } from '../../content/activities/types';
import { areas } from '../../content/areas';
import { scenePath } from '../../content/scenes';
import type { Child, Day } from '../../records/children';
import { AssessmentKind, AssessmentStatus } from '../../records/screenings';
import { ageInDays, dayOfAge } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { fullId } from '../library/activities';
import { tryOf } from '../library/activityTries';
import { articleSummary } from '../library/articles';
import { maySeeScreenings } from '../screening/access';
import { isAvailable, openWindow } from '../screening/standing';
import { smartDetectionOwner } from '../smartDetection/reviews';
import { activityOf, articleOf, tipOf } from './dailyContent';

const PlanType = {
  development: 1,
  autism: 2,
  milestone: 3,
  smartDetection: 4,
  activity: 5,
  journal: 6,
  tip: 7,
  article: 8,
} as const;
/**
 * Exclusive: the last day with a filming task is day 1097.
 */
const SMART_DETECTION_BEFORE_DAY = 1098;
/** Before that, a newborn is plan enough */
const FIRST_DAY_OF_PLANS = 30;

/**
 * The two marks are optional, so the app can report the tip and the article separately.
 */
interface SeenInput {
  childId: string;
  date: Day;
  isTipSeen?: boolean | null;
  isArticleSeen?: boolean | null;
}

/** The tasks of one day; the app picks those of the weekday */
export const todaysPlan: Resolvers = {
  Query: {
    getChildTodayPlan(_, { childId, date }: { childId: string; date: Day }, context) {
      const child = ownChild(childId, context);
      // The age is that of now, while the date decides the content and the check marks. A plan
      // asked for another date thus still has the tasks of today's age.
      const age = ageInDays(child, context.now());
      // Day 29 still gives an empty plan, day 30 the first one.
      if (age < FIRST_DAY_OF_PLANS) return [];
      const isInAge = age < SMART_DETECTION_BEFORE_DAY;
      return [
        screeningTask(PlanType.development, AssessmentKind.development, child, context),
        screeningTask(PlanType.autism, AssessmentKind.autism, child, context),
        { id: 'TodayPlan-1', today_plan_type: PlanType.milestone, isChecked: hasAnsweredOn(date, child, context) },
        ...(isInAge
          ? [
              {
                id: 'TodayPlan-2',
                today_plan_type: PlanType.smartDetection,
                isChecked: hasFilmedOn(date, child, context),
              },
            ]
          : []),
        activityTask(date, child, context),
        { id: 'TodayPlan-3', today_plan_type: PlanType.journal, isChecked: hasWrittenOn(date, child, context) },
        readingTasks(date, child, context),
      ].filter(Boolean);
    },
  },

  Mutation: {
    updateChildTodayPlanDetail(_, { input }: { input: SeenInput }, context) {
      const { id: childId } = ownChild(input.childId, context);
      // For a day without a record this is a new object that isn't part of the state yet.
      const reading = readingOf(input.date, childId, context);
      // Marks are only ever set. False, null or a missing member leaves an earlier mark as it is,
      // so reporting the article doesn't undo the tip.
      if (input.isTipSeen) reading.isTipSeen = true;
      if (input.isArticleSeen) reading.isArticleSeen = true;
      // The comparison is by identity: a record found in the state is already in the list and has
      // been changed in place, a new one has to be added. Without the check, a second report for
      // the same day would add the record twice.
      if (!context.state.planReadings.includes(reading)) context.state.planReadings.push(reading);
      return { success: true };
    },
  },
};

/** Whoever has begun it goes on with it; only a completed one has a status */
function screeningTask(type: number, kind: number, child: Child, context: Context) {
  // The right to see screenings is asked first, so without it no window is looked up and the task
  // is left out.
  const window = maySeeScreenings(child.id, context) && openWindow(kind, child, context.now());
  if (!window) return null;
  // The window is open at this point, so a screening that isn't available counts as done and gets
  // the status for completed.
  const isChecked = !isAvailable(kind, child, context);
  return {
    id: `TodayPlan-screening-${kind}`,
    today_plan_type: type,
    current_start: dayOfAge(child, window.from),
    current_end: dayOfAge(child, window.to),
    status: isChecked ? AssessmentStatus.completed : null,
    isChecked,
  };
}

/** Another one than the activity of the day, which the home shows above the plan */
function activityTask(date: Day, child: Child, context: Context) {
  // Turn 1 is the entry after the one that turn 0 gives. If just one activity suits the age, both
  // turns arrive at that one.
  const activity = activityOf(date, child, context, 1);
  if (!activity) return null;
  return {
    id: fullId(activity),
    today_plan_type: PlanType.activity,
    title: activity.title,
    context: activity.context,
    duration: durations.indexOf(activity.duration),
    category: areas[activity.area].activity,
    image: context.address + scenePath(activity.area, ...activity.picture),
    isChecked: tryOf(fullId(activity), child.id, context)?.isDone ?? false,
  };
}

function readingTasks(date: Day, child: Child, context: Context) {
  // Reading the plan stores nothing: without a record the marks are simply false.
  const { isTipSeen, isArticleSeen } = readingOf(date, child.id, context);
  const tip = tipOf(date, child, context);
  const article = articleOf(date, child, context);
  return [
    tip && {
      id: `ParentingTipType-${tip.id}`,
      today_plan_type: PlanType.tip,
      title: tip.title,
      image: context.address + scenePath('warm', ...tip.picture),
      isChecked: isTipSeen,
    },
    article && {
      ...articleSummary(article, context),
      today_plan_type: PlanType.article,
      isChecked: isArticleSeen,
    },
  ].filter(Boolean);
}

/**
 * Finds the record by child and date together. The fallback isn't added to the state; whoever
 * changes it has to do that, as updateChildTodayPlanDetail does.
 */
function readingOf(date: Day, childId: string, { state }: Context) {
  const known = state.planReadings.find(reading => reading.childId === childId && reading.date === date);
  return known ?? { childId, date, isTipSeen: false, isArticleSeen: false };
}

/**
 * Dates are compared as the beginning of a timestamp, here and in the two functions below, so
 * "2024-03-05" matches any time on that day.
 */
function hasAnsweredOn(date: Day, child: Child, { state }: Context): boolean {
  return state.milestoneAnswers.some(({ childId, updatedAt }) => childId === child.id && updatedAt.startsWith(date));
}

/**
 * What counts is the day of writing, not the day the entry is about: a moment from last week
 * written down today checks today's task. It may come from any caregiver of the child.
 */
function hasWrittenOn(date: Day, child: Child, { state }: Context): boolean {
  return state.journal.some(({ childId, createdAt }) => childId === child.id && createdAt.startsWith(date));
}

function hasFilmedOn(date: Day, child: Child, { state }: Context): boolean {
  // Worked out once before the search, as it is the same for every upload.
  const owner = smartDetectionOwner(child.id);
  return state.uploads.some(({ ownerId, createdAt }) => ownerId === owner && createdAt.startsWith(date));
}
