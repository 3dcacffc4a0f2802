/*
 * Answers what was seen in a child's videos, which milestones to film next and which reels there
 * are. The resolvers get the child from ownChild and the videos from reviewsOf, which also
 * registers new videos and finishes those that are due, so even a query here can change the state.
 * reviewsIn narrows the list to a scope, and detectionsOf or reelsOf builds the answer from it.
 * The last resolver group maps a Detection to the field names of the API.
 */
import { ageBrackets, type AgeBracket } from '../../content/ageBrackets';
import type { Child } from '../../records/children';
import { isAchieved } from '../../records/milestones';
import type { VideoReview } from '../../records/smartDetection';
import { DAY_MS } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { standingsOf, type Standing } from '../milestones/standings';
import { fileAddress, stillAddress } from '../uploads';
import { detectionsOf, type Detection } from './detections';
import { reelsOf, reviewsOfReel } from './reels';
import { reviewsOf, reviewsOfBracket } from './reviews';

const WEEK_MS = 7 * DAY_MS;

interface OfChild {
  childId: string;
}

/** Which videos are meant: those of a reel, of an age bracket, or all */
interface Scope extends OfChild {
  ageGroupId?: string | null;
  highlightReelId?: string | null;
}

/** What was seen in the videos, what may come next, and the reel of each month */
export const smartResults: Resolvers = {
  Query: {
    getMilestoneVideos(_, scope: Scope, context) {
      const child = ownChild(scope.childId, context);
      // The scope decides which milestones appear, but each still lists all of the child's videos
      // that show it.
      return detectionsOf(reviewsIn(scope, child, context), child, context);
    },

    milestoneVideosCount(_, scope: Scope, context) {
      const reviews = reviewsIn(scope, ownChild(scope.childId, context), context);
      // Both figures count videos. With three videos, one of them in processing, the answer is 2
      // of 3.
      return {
        milestones_detected: reviews.filter(({ milestoneIds }) => milestoneIds).length,
        total_milestones: reviews.length,
      };
    },

    /** Of the given bracket and, with an activity in place of a tip, of the next one; what was reached lately stays for a week, to add a video of it */
    getSuggestedBehaviours(_, { childId, ageGroupId }: OfChild & { ageGroupId: string }, context) {
      const child = ownChild(childId, context);
      // This runs before standingsOf below because reviewsOf may add answers, which the standings
      // then take into account.
      const detections = detectionsOf(reviewsOf(child, context), child, context);
      const place = ageBrackets.findIndex(({ id }) => id === ageGroupId);
      // Leaves out what a video already shows. An achieved milestone stays open only if its answer
      // changed within seven days: six days ago is kept, eight is dropped, and one without an
      // answer is dropped too. Milestones are compared by reference, so separate calls of
      // standingsOf must return the same objects.
      const isOpen = ({ milestone, status, answer }: Standing) =>
        !detections.some(one => one.milestone === milestone) &&
        (!isAchieved({ status }) ||
          (answer !== undefined && Date.parse(answer.updatedAt) > context.now().getTime() - WEEK_MS));
      const open = standingsOf(child, context).filter(isOpen);
      const openIn = (bracket: AgeBracket | undefined) =>
        open.filter(one => one.bracket === bracket).map(({ milestone }) => milestone);
      // After the last bracket there is no next one, and the second part stays empty. The tip is
      // blanked on a copy, which leaves the shared milestone as it is.
      return [
        ...openIn(ageBrackets[place]),
        ...openIn(ageBrackets[place + 1]).map(milestone => ({ ...milestone, tip: '' })),
      ];
    },

    getHighlightReel(_, { childId }: OfChild, context) {
      const child = ownChild(childId, context);
      // Months are distinct and only the one just ended qualifies, so at most one reel is current.
      return reelsOf(reviewsOf(child, context), child, context).find(({ isCurrent }) => isCurrent);
    },

    getPastHighlights(_, { childId }: OfChild, context) {
      const child = ownChild(childId, context);
      return reelsOf(reviewsOf(child, context), child, context).filter(({ isCurrent }) => !isCurrent);
    },
  },

  Mutation: {
    /** The home has shown it long enough: from now on it is one of the past reels */
    updateHighlightReel(_, { input }: { input: { highlightReelId?: string } }, context) {
      // The greedy group runs up to the last hyphen before the digits:
      // HighlightReelType-ChildType-1-20 gives ChildType-1. An id of another form gives an empty
      // child id.
      const [, childId = ''] = /^HighlightReelType-(.+)-\d+$/.exec(input.highlightReelId ?? '') ?? [];
      const child = ownChild(childId, context);
      // Looked up among the computed reels, so an id for a month without one is refused and not
      // remembered.
      const reel = reelsOf(reviewsOf(child, context), child, context).find(({ id }) => id === input.highlightReelId);
      if (!reel) throw new Error('We couldn’t find this highlight reel.');
      context.state.seenReels.push(reel.id);
      return { highlightReel: reel };
    },
  },

  BehaviourDetailTypeForSmartDetection: {
    behaviour: ({ milestone }: Detection) => milestone,
    detectedCount: ({ count }: Detection) => count,
    videoDetectedDate: ({ day }: Detection) => day,
    uploadBehaviourFileUrls: ({ uploads }: Detection, _, context) =>
      uploads.map(upload => ({
        id: upload.id,
        kind: upload.kind,
        fileUrl: fileAddress(upload, context),
        videoThumbnail: stillAddress(upload, context),
      })),
  },
};

function reviewsIn({ ageGroupId, highlightReelId }: Scope, child: Child, context: Context): VideoReview[] {
  const reviews = reviewsOf(child, context);
  // A reel id takes precedence over an age bracket when both are given.
  if (highlightReelId) return reviewsOfReel(highlightReelId, reviews, child, context);
  if (!ageGroupId || ageGroupId === 'all') return reviews;
  return reviewsOfBracket(ageGroupId, reviews, child, context);
}
