/*
 * Keeps one review for each stored video of a child and fills it in after a delay. There is no
 * timer: the work happens inside reviewsOf, on whichever request comes next, which first adds
 * reviews for new uploads and then finishes those that are due. A review's milestoneIds stay null
 * while it is in processing, and callers read the state of a video from that. Finishing also
 * records answers for the chosen milestones.
 */
import type { Child } from '../../records/children';
import { DetectionMethod, isShown, MilestoneStatus } from '../../records/milestones';
import type { VideoReview } from '../../records/smartDetection';
import { newId } from '../../records/state';
import type { Upload } from '../../records/uploads';
import { ageInDays } from '../ages';
import type { Context } from '../context';
import { newAnswer } from '../milestones/milestone';
import { bracketAt, presentBracket, standingsOf } from '../milestones/standings';
import { storedUploads } from '../uploads';

const PROCESSING_MS = 60_000;
const SEEN_IN_A_VIDEO = 2;

export function smartDetectionOwner(childId: string): string {
  return `SmartDetection-${childId}`;
}

/** Every video that has arrived, each with its result as soon as its time has come */
export function reviewsOf(child: Child, context: Pick<Context, 'state' | 'now'>): VideoReview[] {
  const { state, now } = context;
  for (const upload of storedUploads(smartDetectionOwner(child.id), context)) {
    // Without this check each request would add another review of the same video.
    if (state.videoReviews.some(({ uploadId }) => uploadId === upload.id)) continue;
    // The minute starts when a request first notices the video, not when it was uploaded.
    const readyAt = new Date(now().getTime() + PROCESSING_MS).toISOString();
    state.videoReviews.push(newReview(upload, { readyAt, milestoneIds: null }, context));
  }
  const reviews = state.videoReviews.filter(({ childId }) => childId === child.id);
  for (const review of reviews) {
    // Both times come from toISOString, so comparing them as text follows time, and a review is
    // due at the exact moment of readyAt. An empty list is truthy, so a review that found nothing
    // is not finished twice.
    if (!review.milestoneIds && review.readyAt <= now().toISOString()) finish(review, child, context);
  }
  return reviews;
}

/** A video belongs to the age bracket in which the child was then */
export function reviewsOfBracket(
  bracketId: string,
  reviews: readonly VideoReview[],
  child: Child,
  { state }: Pick<Context, 'state'>,
): VideoReview[] {
  return reviews.filter(({ uploadId }) => {
    const upload = state.uploads.find(({ id }) => id === uploadId);
    // A review whose upload is gone belongs to no bracket.
    return upload && bracketAt(ageInDays(child, new Date(upload.createdAt))).id === bracketId;
  });
}

export function newReview(
  { id, childId }: Pick<Upload, 'id' | 'childId'>,
  result: Pick<VideoReview, 'readyAt' | 'milestoneIds'>,
  { state }: Pick<Context, 'state'>,
): VideoReview {
  return { id: newId(state, 'VideoReview'), uploadId: id, childId: childId!, ...result };
}

/** Nobody looks at the video: what the child is likely to learn next counts as seen */
function finish(review: VideoReview, child: Child, context: Pick<Context, 'state' | 'now'>): void {
  const { state, now } = context;
  // Includes reviews finished earlier in the same pass, so two videos never get the same
  // milestone. With three candidates left, the first video takes two, the second one, and a third
  // gets an empty list.
  const known = new Set(state.videoReviews.flatMap(other => (other.childId === child.id && other.milestoneIds) || []));
  const present = presentBracket(child, now());
  review.milestoneIds = standingsOf(child, context)
    .filter(({ milestone, bracket, status }) => {
      return bracket === present && !isShown({ status }) && !known.has(milestone.id);
    })
    .slice(0, SEEN_IN_A_VIDEO)
    .map(({ milestone }) => milestone.id);
  markAsSeen(review, child, context);
}

/** Until a parent confirms what was seen in a video, it counts as not reached */
export function markAsSeen(
  { milestoneIds, uploadId, readyAt }: VideoReview,
  child: Child,
  context: Pick<Context, 'state' | 'now'>,
): void {
  const { userId } = context.state.uploads.find(({ id }) => id === uploadId)!;
  for (const { milestone, answer } of standingsOf(child, context)) {
    // An existing answer is left alone, so a video cannot overwrite what a parent has said.
    if (answer || !milestoneIds?.includes(milestone.id)) continue;
    newAnswer(context.state, {
      childId: child.id,
      milestoneId: milestone.id,
      userId,
      status: MilestoneStatus.notYet,
      detectionMethod: DetectionMethod.video,
      updatedAt: readyAt,
    });
  }
}
