/*
 * Resolves the fields of a single milestone, for the detail page and for the checklist page.
 * behaviourDetail returns the milestone itself, and each field then derives its value, either from
 * the milestone's own content or from the child's standing, which is looked up through
 * standingFor. Both types share the resolvers from fieldsOfBoth and add their own id, with the
 * full or the short prefix.
 */
import { daysOf } from '../../content/ageBrackets';
import type { Milestone } from '../../content/milestones/types';
import { DetectionMethod, isAchieved } from '../../records/milestones';
import { ownChild, type Resolver, type Resolvers } from '../context';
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
import { bracketOf } from './standings';

interface OfChild {
  childId: string;
  timezone?: string | null;
}

/** One milestone with all that a child's record and the library have on it */
export const milestoneDetail: Resolvers = {
  Query: {
    behaviourDetail(_, { childId, behaviourId }: { childId: string; behaviourId: string }, context) {
      ownChild(childId, context);
      return findMilestone(behaviourId, context);
    },
  },

  BehaviourType: {
    ...fieldsOfBoth(),
    id: ({ id }: Milestone) => idPrefixes.full + id,
    ageGroup: bracketOf,
    clinicalRelevance: ({ relevance }: Milestone) => ({ H: 1, M: 2, L: 3 })[relevance],
    milestoneUiTabs: areaNumber,
    videoUploadOption: () => true,
    // `typical` is a pair of ages in months; the fields give its two ends in days.
    percentile25: ({ typical }: Milestone) => daysOf(typical[0]),
    percentile75: ({ typical }: Milestone) => daysOf(typical[1]),
    // Counts achieved answers in the whole state, not just those of the child being viewed.
    noOfChileCompleted: ({ id }: Milestone, _, { state }) =>
      state.milestoneAnswers.filter(answer => answer.milestoneId === id && isAchieved(answer)).length,
    chronologicalAgeInDays(milestone: Milestone, { childId, timezone }: OfChild, context) {
      const { answer } = standingFor(milestone, childId, context);
      return ageWhenChecked(ownChild(childId, context), answer, timezone);
    },
    checkedDate: (milestone: Milestone, { childId, timezone }: OfChild, context) =>
      checkedDay(standingFor(milestone, childId, context).answer, timezone),
    // `||` rather than `??`, so that an empty note also comes out as null.
    note: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).answer?.note || null,
    overdueKind: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).overdueKind,
    detectionMethod: (milestone: Milestone, { childId }: OfChild, context) =>
      standingFor(milestone, childId, context).answer?.detectionMethod ?? DetectionMethod.none,
    userUploadedMediaUrlV2: (milestone: Milestone, { childId }: OfChild, context) =>
      mediaOf(standingFor(milestone, childId, context).answer, context),
    // One activity made from the milestone's own tip, so there is always exactly one edge. The
    // library's activities come separately in allActivities.
    activities: ({ id, tip }: Milestone) => ({ edges: [{ node: { id: `ActivityType-${id}`, text: tip } }] }),
    allActivities: ({ activities }: Milestone) => ({ edges: activityEdges(activities) }),
    // The first of allActivities, or undefined if the milestone names none.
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
 * Has to be a function declaration: milestoneDetail calls it while the module loads, before this
 * line is reached. For the same reason pictureAddress is made inside it, since a module constant
 * down here wouldn't be ready yet.
 */
function fieldsOfBoth(): Record<string, Resolver> {
  // One resolver serves three field names, which therefore give the same address.
  const pictureAddress: Resolver = (milestone: Milestone, _, context) => referencePicture(milestone, context).fileUrl;
  return {
    area: areaNumber,
    // The bounds are those of the milestone's bracket, not of its `typical` range.
    ageMin: (milestone: Milestone) => bracketOf(milestone).ageMin,
    ageMax: (milestone: Milestone) => bracketOf(milestone).ageMax,
    fileKind: (milestone: Milestone, _, context) => referencePicture(milestone, context).fileKind,
    fileUrl: pictureAddress,
    uploadMediaUrl: pictureAddress,
    listMediaUrl: pictureAddress,
    hasActivity: () => true,
    status: (milestone: Milestone, { childId }: OfChild, context) => standingFor(milestone, childId, context).status,
    /** The newest file of those in userUploadedMediaUrlV2 */
    userUploadedMediaUrl(milestone: Milestone, { childId }: OfChild, context) {
      const newest = mediaOf(standingFor(milestone, childId, context).answer, context).at(-1);
      // Without a file, `newest` is undefined and spreading it adds nothing, which leaves just
      // has_file: false.
      return { has_file: !!newest, ...newest };
    },
  };
}
