/*
 * Chooses an activity, a tip, an article and a weekly question without storing or drawing anything
 * at random. Content is first narrowed to the child's age, then the number of the day picks an
 * index from what is left, so the same day gives the same entry as long as that list stays the
 * same. The optional turn moves on from there to further entries of that day. The three choosing
 * functions are exported, so a plan for a given date can use the same choice.
 */
import { activities, type ActivityId } from '../../content/activities';
import { daysOf } from '../../content/ageBrackets';
import { articles } from '../../content/articles';
import type { Article } from '../../content/articles/types';
import { scenePath } from '../../content/scenes';
import { tips } from '../../content/tips';
import type { Tip } from '../../content/tips/types';
import type { Child, Day } from '../../records/children';
import { ageInDays, DAY_MS } from '../ages';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { findActivity } from '../library/activities';

interface OfChild {
  childId: string;
}

const questions = [
  { question: 'What made you laugh together this week?', picture: ['face-with-tears-of-joy', 'child'] },
  { question: 'What can your child do now that they couldn’t do a month ago?', picture: ['seedling', 'baby'] },
  {
    question: 'Which song, book or game does your child ask for every day right now?',
    picture: ['open-book', 'teddy-bear'],
  },
];

/** What the home suggests for today: something else each day, and the same all day long */
export const dailyContent: Resolvers = {
  Mutation: {
    dailyActivityRefresh(_, { input }: { input: OfChild }, context) {
      return { activity: activityOf(today(context), ownChild(input.childId, context), context) };
    },
  },

  Query: {
    getHomescreenArticleAndActivity(_, { childId, count }: OfChild & { count: number }, context) {
      const child = ownChild(childId, context);
      const day = today(context);
      // The position in the array serves as the turn, so a count of 2 asks for turns 0 and 1 and
      // yields up to six items. Kinds with nothing for this age come out undefined and are
      // filtered away at the end.
      return Array.from({ length: count }, (_none, turn) => [
        as('DevelopmentalActivityType', activityOf(day, child, context, turn)),
        as('ParentingTipType', tipOf(day, child, context, turn)),
        as('ArticleType', articleOf(day, child, context, turn)),
      ])
        .flat()
        .filter(Boolean);
    },

    journalQuestion(_, __, context) {
      signedInUser(context);
      // Whole weeks since 1 January 1970 choose the question. That day was a Thursday, so the
      // question changes on Thursdays. For 2024-03-05 the day number is 19787, the week 2826, and
      // 2826 % 3 gives index 0, the first question.
      const index = Math.floor(dayNumber(today(context)) / 7) % questions.length;
      const { question, picture } = questions[index];
      const imageUrl = context.address + scenePath('warm', ...picture);
      return { id: `JournalQuestionType-${index + 1}`, question, imageUrl };
    },

    assignFridayTopFive(_, __, context) {
      signedInUser(context);
      return {
        id: 'FridayTopFiveType-1',
        title: 'Five games that need no toys',
        description: 'For the checkout line, the waiting room and the last ten minutes before dinner.',
        isActive: true,
        videoUrl: null,
      };
    },
  },
};

/** `turn` gives another one of the same day */
export function activityOf(day: Day, child: Child, { now }: Context, turn = 0) {
  const suited = Object.entries(activities).filter(([, activity]) => suits(activity, child, now()));
  // The fallback to an empty array keeps the destructuring from failing when no activity suits the
  // age; id is then undefined.
  const [id] = pick(suited, day, turn) ?? [];
  return id ? findActivity(`DevelopmentalActivityType-${id as ActivityId}`) : undefined;
}

export function tipOf(day: Day, child: Child, { now }: Context, turn = 0): Tip | undefined {
  return pick(
    tips.filter(tip => suits(tip, child, now())),
    day,
    turn,
  );
}

export function articleOf(day: Day, child: Child, { now }: Context, turn = 0): Article | undefined {
  return pick(
    articles.filter(article => suits(article, child, now())),
    day,
    turn,
  );
}

/**
 * The upper bound is exclusive, so content for months 6 to 9 stops on the very day on which
 * content from month 9 begins.
 */
function suits({ months: [from, to] }: { months: readonly number[] }, child: Child, now: Date): boolean {
  const age = ageInDays(child, now);
  return daysOf(from) <= age && age < daysOf(to);
}

/**
 * With five entries, day 19787 gives index 2 at turn 0 and index 3 at turn 1; after the last entry
 * it starts over. The length is part of the sum, so adding an entry changes what a day shows. The
 * check for an empty list avoids a remainder by zero.
 */
function pick<Entry>(list: Entry[], day: Day, turn: number): Entry | undefined {
  return list.length ? list[(dayNumber(day) + turn) % list.length] : undefined;
}

/**
 * Adds the type name that tells the members of a mixed list apart; missing content stays undefined
 * so that it can be filtered out.
 */
const as = (__typename: string, content?: object) => content && { __typename, ...content };
const dayNumber = (day: Day) => Math.floor(Date.parse(day) / DAY_MS);
/**
 * The day is that of UTC, so it changes at the same moment for every family, wherever they live.
 */
const today = ({ now }: Context): Day => now().toISOString().slice(0, 10);
