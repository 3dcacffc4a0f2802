/*
 * Follows one video through the GraphQL layer by moving a clock by hand: on arrival, a minute
 * later and three weeks later. The same query is asked each time, and asking is what creates and
 * finishes the review, so each step builds on the one before.
 */
import { expect, it } from 'vitest';
import { CaregiverKind } from '../../records/caregivers';
import type { Child } from '../../records/children';
import { emptyState } from '../../records/state';
import { FileKind } from '../../records/uploads';
import { answer, readOperation } from '../../server/graphql';
import { newUser } from '../account/users';
import { newTie } from '../caregivers/ties';
import type { Context } from '../context';
import { newUpload } from '../uploads';
import { smartDetectionOwner } from './reviews';

it('a video is in processing for a minute, brings milestones to confirm, and next month a reel', async () => {
  // The context reads this variable on each call, so assigning a new date moves the time for all
  // resolvers.
  let now = new Date('2026-03-20T12:00:00Z');
  const state = emptyState();
  const user = newUser(state, { email: 'maya@example.com', password: 'sunny-garden-8' });
  const context: Context = { state, user, token: null, address: 'http://localhost', now: () => now };
  const childId = 'ChildType-1';
  const born = { dob: '2024-07-10', createdAt: '2024-07-10T12:00:00Z' };
  state.children.push({ id: childId, firstName: 'Ella', birthPrematureWeek: 40, ...born } as Child);
  newTie(state, { childId, userId: user.id, kind: CaregiverKind.parent });
  // Confirmed and with a file, as storedUploads would otherwise skip it.
  newUpload(state, {
    ownerId: smartDetectionOwner(childId),
    userId: user.id,
    childId,
    kind: FileKind.video,
    fileExt: 'mp4',
    file: { path: '', size: 1, mime: 'video/mp4' },
    isConfirmed: true,
    createdAt: now.toISOString(),
  });

  const text = `query ($childId: ID!) {
    superAnnotateVideoCount(childId: $childId)
    getMilestoneVideos(childId: $childId) { behaviour { status(childId: $childId) } detectedCount }
    getHighlightReel(childId: $childId) { age numberOfVideosUsed totalMilestonesDetected milestonesConfirmed }
  }`;
  const ask = async () => (await answer(readOperation(text), { childId }, context)).data;

  // This first request creates the review, due at 12:01:00.
  expect(await ask()).toMatchObject({
    superAnnotateVideoCount: { total_videos_count: 1, processing_videos_count: 1, show_review_button: false },
    getMilestoneVideos: [],
    getHighlightReel: null,
  });

  // Exactly the due time, which already counts. One video brings two milestones, each seen once.
  now = new Date('2026-03-20T12:01:00Z');
  const seen = { behaviour: { status: 1 }, detectedCount: 1 };
  expect(await ask()).toMatchObject({
    superAnnotateVideoCount: { total_videos_count: 1, processing_videos_count: 0, show_review_button: true },
    getMilestoneVideos: [seen, seen],
    getHighlightReel: null,
  });

  // The child turns 21 months on this day, so month 20 is over and has its reel; a day earlier
  // there would be none. No parent has answered, so nothing is confirmed.
  now = new Date('2026-04-10T12:00:00Z');
  expect(await ask()).toMatchObject({
    getHighlightReel: { age: 20, numberOfVideosUsed: 1, totalMilestonesDetected: 2, milestonesConfirmed: 0 },
  });
});
