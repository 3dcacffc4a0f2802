/*
 * Offers the same milestones in several shapes: plain lists, counts per age bracket, uploaded
 * media, time frames and pages of what is achieved. Most queries look up the child, take its
 * standings, filter them and map each one to the shape wanted. withState and stateOf add where a
 * milestone's bracket lies against the child's present age, using the chronologies table. Paged
 * results take two steps: behaviourResponse passes the child on, and behaviourdetailSet cuts the
 * page.
 */
import { ageBrackets } from '../../content/ageBrackets';
import type { Milestone } from '../../content/milestones/types';
import type { Child, Day } from '../../records/children';
import { BracketChronology, isAchieved, TimeframeWindow } from '../../records/milestones';
import { ownChild, type Context, type Resolvers } from '../context';
import { areaNumber, idPrefixes, knownMilestone, mediaOf, referencePicture } from './milestone';
import { bracketOf, chronologyOf, milestonesOf, standingsOf, type Standing } from './standings';

/** By chronology: the name of an age bracket, and where its milestones stand against the child's age */
const chronologies = new Map<number, { name: string; state: number }>([
  [BracketChronology.past, { name: 'Past', state: 1 }],
  [BracketChronology.present, { name: 'Present', state: 2 }],
  [BracketChronology.future, { name: 'Future', state: 4 }],
]);

/**
 * In days, like the bounds of the age brackets that isWithin compares it with.
 */
interface AgeRange {
  ageMin: number;
  ageMax: number;
}

/** A page of what the child has reached */
interface Page {
  /**
   * If missing, the page runs to the end of the list; 0 is kept and gives an empty page.
   */
  first?: number | null;
  /**
   * The endCursor of the page before, which is the number of entries already given, as text.
   */
  after?: string | null;
}

/** Lists of milestones for the journal, the clinical dashboard and the classic screens */
export const milestoneLists: Resolvers = {
  Query: {
    behaviours(_, { childId, endDate }: { childId: string; endDate: Day }, context) {
      const child = ownChild(childId, context);
      // Whether a bracket has begun is judged at endDate, but the `state` that withState adds is
      // still judged at context.now().
      const hasBegun = ({ bracket }: Standing) =>
        chronologyOf(bracket, child, new Date(endDate)) !== BracketChronology.future;
      return standingsOf(child, context).filter(hasBegun).map(withState(child, context));
    },

    behavioursV2(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      return standingsOf(child, context).map(withState(child, context));
    },

    // Works on the milestones alone, without a child, so the results carry no `state`.
    getBehavioursOfAAgeGroup: (_, range: AgeRange, context) =>
      milestonesOf(context.state).filter(milestone => isWithin(range, milestone)),

    getMilestonesByCategory(
      _,
      { childId, area, ageGroupId }: { childId: string; area: number; ageGroupId: string },
      context,
    ) {
      const child = ownChild(childId, context);
      return standingsOf(child, context)
        .filter(({ milestone, bracket }) => bracket.id === ageGroupId && areaNumber(milestone) === area)
        .map(withState(child, context));
    },

    getBehaviourDetailsOfChild(_, { childId, ...range }: AgeRange & { childId: string }, context) {
      const child = ownChild(childId, context);
      // `fileExt` comes after the spread picture and so is null whatever the picture holds. The
      // only activity listed is the milestone's own tip.
      return standingsOf(child, context)
        .filter(({ milestone }) => isWithin(range, milestone))
        .map(({ milestone, bracket, status }) => ({
          id: idPrefixes.short + milestone.id,
          text: milestone.text,
          area: areaNumber(milestone),
          state: stateOf(bracket, child, context),
          isChecked: isAchieved({ status }),
          hasActivity: true,
          activities: [milestone.tip],
          ...referencePicture(milestone, context),
          fileExt: null,
        }));
    },

    reactBehaviourMediaDetails(_, { childId }: { childId: string }, context) {
      // Gives one row per file: a milestone with three files appears three times, and one without
      // files not at all.
      return standingsOf(ownChild(childId, context), context).flatMap(({ milestone, answer }) =>
        mediaOf(answer, context).map(({ file_kind, file_url }) => ({
          behaviour_id: idPrefixes.short + milestone.id,
          file_kind,
          file_url,
        })),
      );
    },

    reactAgeMilestoneDashboard(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      const standings = standingsOf(child, context);
      // Brackets are matched as objects, and those without milestones are dropped, so no row has a
      // total of 0.
      return ageBrackets
        .map(bracket => ({ bracket, inBracket: standings.filter(one => one.bracket === bracket) }))
        .filter(({ inBracket }) => inBracket.length > 0)
        .map(({ bracket, inBracket }) => ({
          age_group: bracket.label,
          age_min: bracket.ageMin,
          age_max: bracket.ageMax,
          age_bracket: chronologies.get(chronologyOf(bracket, child, context.now()))?.name,
          total_milestones: inBracket.length,
          checked_milestones: inBracket.filter(isAchieved).length,
        }));
    },

    reactBehaviourTimeframeDetails(_, { childId, behaviourId }: { childId: string; behaviourId: string }, context) {
      ownChild(childId, context);
      // Typical ages can be fractions of a month and are rounded for the text: 4.5 and 7.4 become
      // 5 and 7, giving "(before 5 months)", "(5 to 7 months)" and "(after 7 months)".
      const [from, to] = knownMilestone(behaviourId, context).typical.map(Math.round);
      return [
        { window: TimeframeWindow.early, data: `(before ${from} months)` },
        { window: TimeframeWindow.inWindow, data: `(${from} to ${to} months)` },
        { window: TimeframeWindow.delayed, data: `(after ${to} months)` },
      ];
    },

    behaviourResponse(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      // `child` is passed along for behaviourdetailSet, which reads it from its parent object.
      return { id: `BehaviourResponseType-${child.id}`, child };
    },
  },

  BehaviourResponseType: {
    behaviourdetailSet({ child }: { child: Child }, { first, after }: Page, context) {
      const reached = standingsOf(child, context).filter(isAchieved);
      const start = after ? Number(after) : 0;
      // With 5 achieved, first 2 and after "2", the page covers positions 2 and 3, endCursor is
      // "4" and hasNextPage is true. The next page would end at 6, is held to 5, and hasNextPage
      // turns false.
      const end = Math.min(start + (first ?? reached.length), reached.length);
      return {
        edges: reached.slice(start, end).map(one => ({ node: response(one, child, context) })),
        pageInfo: { endCursor: String(end), hasNextPage: end < reached.length },
      };
    },
  },
};

/**
 * The answer's last update serves as createdAt; if there is none, the child's own createdAt fills
 * in.
 */
function response(standing: Standing, child: Child, context: Context) {
  const { milestone, answer } = standing;
  const newest = mediaOf(answer, context).at(-1);
  return {
    id: `BehaviourDetailJourneyPageType-${child.id}-${milestone.id}`,
    behaviour: withState(child, context)(standing),
    child,
    date: answer?.checkedDate,
    timeframeDate: answer?.checkedDate,
    createdAt: answer?.updatedAt ?? child.createdAt,
    hasFile: !!newest,
    fileKind: newest?.file_kind,
  };
}

/**
 * Returns a function so that it can be handed straight to map. The milestone is copied, which
 * keeps one child's `state` out of the shared content.
 */
function withState(child: Child, context: Context) {
  return ({ milestone, bracket }: Standing) => ({ ...milestone, state: stateOf(bracket, child, context) });
}

/**
 * A chronology that isn't in the table gives undefined instead of an error.
 */
function stateOf(bracket: Standing['bracket'], child: Child, context: Context): number | undefined {
  return chronologies.get(chronologyOf(bracket, child, context.now()))?.state;
}

/**
 * The whole bracket has to fit, and overlap isn't enough: one of 30 to 59 days is within 0 to 59
 * but not within 40 to 100.
 */
function isWithin({ ageMin, ageMax }: AgeRange, milestone: Milestone): boolean {
  const bracket = bracketOf(milestone);
  return bracket.ageMin >= ageMin && bracket.ageMax <= ageMax;
}
