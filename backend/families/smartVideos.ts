import type { Child } from '../records/children';
import type { State } from '../records/state';
import { markAsSeen, newReview, smartDetectionOwner } from '../subjects/smartDetection/reviews';
import { addClip, type Clip } from './clips';
import { dayBefore } from './days';

type Sent = {
  clip: Clip;
  /** how long ago */
  ago: { months?: number; days?: number };
  /** null while it is in processing */
  seen: string[] | null;
};

/** For a child of 20 months: a reel for each of the last months, milestones to confirm, and a video in processing */
export const aVideoEveryMonth: Sent[] = [
  { clip: 'teddy-kicks-ball', ago: { months: 6 }, seen: ['stands-alone'] },
  { clip: 'blocks-become-a-tower', ago: { months: 5 }, seen: ['uses-things-properly', 'points-to-share'] },
  { clip: 'crayon-scribbles', ago: { months: 4 }, seen: ['walks-well'] },
  { clip: 'blocks-become-a-tower', ago: { months: 3 }, seen: ['stacks-two', 'simple-play'] },
  { clip: 'teddy-kicks-ball', ago: { months: 2 }, seen: ['runs', 'climbs-furniture'] },
  { clip: 'blocks-become-a-tower', ago: { days: 27 }, seen: ['combines-toys', 'several-words'] },
  { clip: 'crayon-scribbles', ago: { days: 18 }, seen: ['scribbles'] },
  { clip: 'teddy-kicks-ball', ago: { days: 12 }, seen: ['kicks-ball', 'plays-alongside'] },
  { clip: 'blocks-become-a-tower', ago: { days: 3 }, seen: ['combines-toys'] },
  { clip: 'teddy-kicks-ball', ago: { days: 1 }, seen: null },
];

/** Nothing could be made out in them */
export const videosWithoutResult: Sent[] = [
  { clip: 'teddy-kicks-ball', ago: { days: 5 }, seen: [] },
  { clip: 'crayon-scribbles', ago: { days: 3 }, seen: [] },
];

export function sendVideos(child: Child, userId: string, videos: readonly Sent[], state: State, now: Date): void {
  for (const { clip, ago, seen } of videos) {
    const createdAt = `${dayBefore(now, ago)}T15:20:00.000Z`;
    const owner = { ownerId: smartDetectionOwner(child.id), userId, childId: child.id, createdAt };
    // the result takes up to three days, in processing as well as in the records
    const readyAt = `${dayBefore(now, { ...ago, days: (ago.days ?? 0) - (seen ? 1 : 3) })}T10:00:00.000Z`;
    const review = newReview(addClip(owner, state, clip), { readyAt, milestoneIds: seen }, { state });
    state.videoReviews.push(review);
    markAsSeen(review, child, { state, now: () => now });
  }
}
