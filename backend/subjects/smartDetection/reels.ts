/*
 * Groups a child's videos by the month of life in which they were uploaded and builds a reel for
 * each month that is over. Reels are not stored: they are computed from the reviews on each call,
 * and only the ids in state.seenReels are remembered. An id carries the child and the month, and
 * reviewsOfReel finds the videos by building the same id for each review, so both places must
 * format it alike.
 */
import type { Child } from '../../records/children';
import type { VideoReview } from '../../records/smartDetection';
import type { Context } from '../context';
import { fileAddress, stillAddress } from '../uploads';
import { detectionsOf, isToConfirm } from './detections';

const ID_PREFIX = 'HighlightReelType';

/** One for each month of life in which the family has sent videos that are reviewed by now; the newest comes first */
export function reelsOf(reviews: readonly VideoReview[], child: Child, context: Context) {
  const thisMonth = monthOfLife(child, context.now());
  const months = reviews.filter(({ milestoneIds }) => milestoneIds).map(review => monthOf(review, child, context));
  return [...new Set(months)]
    .filter(month => month < thisMonth)
    .sort((a, b) => b - a)
    .map(age => {
      const id = `${ID_PREFIX}-${child.id}-${age}`;
      const ofMonth = reviewsOfReel(id, reviews, child, context);
      const detections = detectionsOf(ofMonth, child, context);
      // A month comes from at least one of these reviews, so ofMonth is not empty here.
      const video = context.state.uploads.find(upload => upload.id === ofMonth.at(-1)!.uploadId);
      // At 20 months only the reel of month 19 can be current, and only until its id is in
      // seenReels.
      return {
        id,
        age,
        numberOfVideosUsed: ofMonth.length,
        totalMilestonesDetected: detections.length,
        milestonesConfirmed: detections.filter(one => !isToConfirm(one)).length,
        isCurrent: age === thisMonth - 1 && !context.state.seenReels.includes(id),
        // no film is cut here: a month's last video stands for its reel
        fileUrl: video?.file
          ? { file_url: fileAddress(video, context), thumbnail_url: stillAddress(video, context) }
          : null,
      };
    });
}

export function reviewsOfReel(
  reelId: string,
  reviews: readonly VideoReview[],
  child: Child,
  context: Context,
): VideoReview[] {
  return reviews.filter(review => reelId === `${ID_PREFIX}-${child.id}-${monthOf(review, child, context)}`);
}

function monthOf({ uploadId }: VideoReview, child: Child, { state }: Context): number {
  const upload = state.uploads.find(({ id }) => id === uploadId);
  return monthOfLife(child, new Date(upload?.createdAt ?? child.dob));
}

/** Whole months since birth, as birthdays count them */
function monthOfLife({ dob }: Child, date: Date): number {
  // Born on 2024-07-10, a child has 24 + 3 - 6 = 21 months on 2026-04-10, but one less, 20, on
  // 2026-04-09.
  const birth = new Date(dob);
  const months = (date.getUTCFullYear() - birth.getUTCFullYear()) * 12 + date.getUTCMonth() - birth.getUTCMonth();
  return date.getUTCDate() < birth.getUTCDate() ? months - 1 : months;
}
