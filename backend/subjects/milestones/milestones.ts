/*
 * Answers the GraphQL reads about milestones. The list queries choose an age bracket, take the
 * child's standings and split them by area, building finished objects with checklistItem.
 * behaviourDetail instead hands over the bare milestone, and the field resolvers of the two types
 * look up the child's standing one field at a time, from the childId given to that field. Both
 * types share the fields of fieldsOfBoth and differ in the prefix of their id.
 */
import { ageBrackets, daysOf, lastBracket, type AgeBracket } from '../../content/ageBrackets';
import { areas, type Area } from '../../content/areas';
import type { Milestone } from '../../content/milestones/types';
import { DetectionMethod, MilestoneStatus, OverdueKind } from '../../records/milestones';
import { ageInDays } from '../ages';
import { ownChild, type Context, type Resolver, type Resolvers } from '../context';
import { activityEdges } from '../library/activities';
import { articlesAbout } from '../library/articles';
import { tipOn } from '../library/tips';
import {
  ageWhenChecked,
  areaNumber,
  checkedDay,
  findMilestone,
  idPrefixes,
  mediaOf,
  referencePicture,
  standingFor,
} from './milestone';
import { bracketOf, categoryOf, chronologyOf, presentBracket, standingsOf, type Standing } from './standings';

/**
 * Arguments of a single field. The time zone turns the instant of an answer into a day; without
 * one the stored date is used.
 */
interface OfChild {
  childId: string;
  timezone?: string | null;
}

/**
 * Without an age group the present bracket of the child is meant.
 */
interface OfBracket {
  childId: string;
  ageGroupId?: string | null;
}

export const milestones: Resolvers = {
  Query: {
    // The same list for everybody; what a bracket means for a child is asked through the fields of
    // BehaviourAgeBracketType.
    getMilestoneAgeBrackets: () => ageBrackets,

    getBehaviourAgeGroups(_, { childId }: OfChild, context) {
      const child = ownChild(childId, context);
      const current = presentBracket(child, context.now());
      return ageBrackets
        .filter(bracket => isShown(bracket, childId, context))
        .map(bracket => ({
          id: bracket.id,
          age_group: bracket.label,
          age_min: bracket.ageMin,
          age_max: bracket.ageMax,
          current: bracket === current,
        }));
    },

    milestonesForChildChecklistpage(_, { childId, ageGroupId }: OfBracket, context) {
      const bracket = chosenBracket(childId, ageGroupId, context);
      // Brackets are compared as objects, not by id, so both sides must come from the shared list
      // of brackets; a copy would match nothing.
      const standings = standingsOf(ownChild(childId, context), context).filter(one => one.bracket === bracket);
      const completed = standings.filter(isAchieved).length;
      const sections = byArea(standings).map(({ area, inArea }) => {
        // Split by status alone, so data and checkedData never overlap: with five milestones in an
        // area and two achieved, three are pending.
        const checked = inArea.filter(isAchieved);
        return {
          ...sectionHead(area),
          data: inArea.filter(one => !isAchieved(one)).map(checklistItem),
          checkedData: checked.map(checklistItem),
          total_milestones_count: inArea.length,
          completed_milestones_count: checked.length,
          pending_milestones_count: inArea.length - checked.length,
        };
      });
      return {
        milestoneData: sections,
        overall: {
          overall_total_milestones_count: standings.length,
          overall_completed_milestones_count: completed,
          overall_pending_milestones_count: standings.length - completed,
        },
      };
    },

    /** Those of the chosen bracket are in its own list already */
    overdueMilestonesForChildByCategoryChecklistpage(_, { childId, ageGroupId }: OfBracket, context) {
      const bracket = chosenBracket(childId, ageGroupId, context);
      // A milestone needs all three: a kind of lateness, no achieved status and another bracket
      // than the chosen one. An answer given late but achieved is therefore not listed, though its
      // overdue kind stays set.
      const overdue = standingsOf(ownChild(childId, context), context).filter(
        one => one.overdueKind !== OverdueKind.none && !isAchieved(one) && one.bracket !== bracket,
      );
      return {
        milestoneData: byArea(overdue).map(({ area, inArea }) => ({
          ...sectionHead(area),
          data: inArea.map(checklistItem),
          checkedData: [],
        })),
        overall: { overall_overdue_milestone_count: overdue.length },
      };
    },

    behaviourDetail(_, { childId, behaviourId }: { childId: string; behaviourId: string }, context) {
      // Called only for its refusal; the child itself isn't needed. Without it a stranger would
      // get the milestone and fail only at the fields that ask for a child.
      ownChild(childId, context);
      // An unknown id gives undefined here and no error, unlike in the mutations.
      return findMilestone(behaviourId, context);
    },
  },

  BehaviourAgeBracketType: {
    ageGroup: (bracket: AgeBracket) => bracket.label,
    chronology: (bracket: AgeBracket, { childId }: OfChild, context) =>
      String(chronologyOf(bracket, ownChild(childId, context), context.now())),
    toShowBracket: (bracket: AgeBracket, { childId }: OfChild, context) => isShown(bracket, childId, context),
    validAgeBrackets: (bracket: AgeBracket, { childId }: OfChild, context) =>
      categoryOf(bracket, ownChild(childId, context), context.now()),
  },

  BehaviourType: {
    ...fieldsOfBoth(),
    id: ({ id }: Milestone) => idPrefixes.full + id,
    ageGroup: bracketOf,
    clinicalRelevance: ({ relevance }: Milestone) => ({ H: 1, M: 2, L: 3 })[relevance],
    milestoneUiTabs: areaNumber,
    videoUploadOption: () => true,
    percentile25: ({ typical }: Milestone) => daysOf(typical[0]),
    percentile75: ({ typical }: Milestone) => daysOf(typical[1]),
    // Counts stored answers of all children, not only of this family. A milestone without a record
    // adds nothing.
    noOfChileCompleted: ({ id }: Milestone, _, { state }) =>
      state.milestoneAnswers.filter(
        ({ milestoneId, status }) => milestoneId === id && status === MilestoneStatus.frequently,
      ).length,
    // Null as long as the answer has no day. The time zone can move the result by one, as it moves
    // the day.
    chronologicalAgeInDays(milestone: Milestone, { childId, timezone }: OfChild, context) {
      const { answer } = standingFor(milestone, childId, context);
      return ageWhenChecked(ownChild(childId, context), answer, timezone);
    },
    checkedDate: (milestone: Milestone, { childId, timezone }: OfChild, context) =>
      checkedDay(standingFor(milestone, childId, context).answer, timezone),
    // An empty note is reported as null, the same as no answer at all.
    note: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).answer?.note || null,
    overdueKind: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).overdueKind,
    detectionMethod: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).answer?.detectionMethod ?? DetectionMethod.none,
    userUploadedMediaUrlV2: (milestone: Milestone, { childId }: OfChild, context) =>
      mediaOf(standingFor(milestone, childId, context).answer, context),
    // Wraps the milestone's own tip as a single activity, unlike allActivities, which takes real
    // ones from the library.
    activities: ({ id, tip }: Milestone) => ({ edges: [{ node: { id: `ActivityType-${id}`, text: tip } }] }),
    allActivities: ({ activities }: Milestone) => ({ edges: activityEdges(activities) }),
    // Undefined if the milestone has no activities.
    relatedActivity: ({ activities }: Milestone) => activityEdges(activities)[0]?.node,
    relatedArticles: ({ area, typical }: Milestone) => articlesAbout(area, typical),
    relatedTips: tipOn,
  },

  BehaviourChecklistPageType: {
    ...fieldsOfBoth(),
    id: ({ id }: Milestone) => idPrefixes.short + id,
  },
};

/**
 * Builds a new object for each of the two types, which add an id of their own after it. A field
 * put here appears in both.
 */
function fieldsOfBoth(): Record<string, Resolver> {
  // One resolver under three field names, so the picture is the same wherever it is shown.
  const pictureAddress: Resolver = (milestone: Milestone, _, context) =>
    referencePicture(milestone, context).fileUrl;
  return {
    area: areaNumber,
    ageMin: (milestone: Milestone) => bracketOf(milestone).ageMin,
    ageMax: (milestone: Milestone) => bracketOf(milestone).ageMax,
    fileKind: (milestone: Milestone, _, context) => referencePicture(milestone, context).fileKind,
    fileUrl: pictureAddress,
    uploadMediaUrl: pictureAddress,
    listMediaUrl: pictureAddress,
    hasActivity: () => true,
    status: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).status,
    /** The newest file of those in userUploadedMediaUrlV2 */
    userUploadedMediaUrl(milestone: Milestone, { childId }: OfChild, context) {
      const newest = mediaOf(standingFor(milestone, childId, context).answer, context).at(-1);
      // Without a file only has_file: false is left, since spreading undefined adds nothing.
      return { has_file: !!newest, ...newest };
    },
  };
}

/** The bracket past the last milestone is for children who are in it */
function isShown(bracket: AgeBracket, childId: string, context: Context): boolean {
  // The limit belongs to the bracket: a child is shown it from the very day its age equals ageMin.
  return bracket !== lastBracket || ageInDays(ownChild(childId, context), context.now()) >= bracket.ageMin;
}

/**
 * An empty id counts as none and gives the present bracket; an id that matches no bracket is
 * refused instead of falling back to it.
 */
function chosenBracket(childId: string, id: string | null | undefined, context: Context): AgeBracket {
  if (!id) return presentBracket(ownChild(childId, context), context.now());
  const bracket = ageBrackets.find(other => other.id === id);
  if (!bracket) throw new Error('There is no such age group.');
  return bracket;
}

/**
 * Any answer short of "frequently" leaves a milestone pending, even one that has a date.
 */
function isAchieved({ status }: Standing): boolean {
  return status === MilestoneStatus.frequently;
}

/**
 * Sections follow the order of the areas in the content, not that of the standings. Areas without
 * a milestone are left out, so no list shows an empty section.
 */
function byArea(standings: Standing[]) {
  return (Object.keys(areas) as Area[])
    .map(area => ({ area, inArea: standings.filter(({ milestone }) => milestone.area === area) }))
    .filter(({ inArea }) => inArea.length > 0);
}

function sectionHead(area: Area) {
  return { category: areas[area].milestone, title: areas[area].title };
}

/** Readers know the overdue kind by either name */
function checklistItem({ milestone, answer, status, overdueKind }: Standing) {
  // The date goes out as stored, because the list queries take no time zone; checkedDate on the
  // detail may give the day before or after.
  return {
    ID: idPrefixes.full + milestone.id,
    text: milestone.text,
    area: areaNumber(milestone),
    status,
    checkedDate: answer?.checkedDate ?? null,
    detectionMethod: answer?.detectionMethod ?? DetectionMethod.none,
    overdueKind,
    overdue_kind: overdueKind,
  };
}
