/*
 * Fetches one activity for a child as a plain promise, so that hooks and checks after a deletion
 * can share it.
 */
import getActivityDetails, {
  type ActivityAPIsGetActivityDetailsQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetActivityDetailsQuery.graphql';
import { readingTexts } from '@/library/readingTexts';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';

/** An activity as the service has it now for a child. */
export async function readActivity(childId: string, activityId: string) {
  const { activityDetail } = await fetchQuery<ActivityAPIsGetActivityDetailsQuery>(getActivityDetails, {
    childId,
    activityId,
  });
  const activity = activityDetail?.activity?.[0];
  // A missing detail, a null or empty list and a null first entry all end here.
  if (!activity) throw gone(readingTexts.activityGone);
  // Null milestones become empty arrays, which `flatMap` drops.
  return { activity, milestones: activityDetail.relatedMilestones?.flatMap(milestone => milestone ?? []) ?? [] };
}
