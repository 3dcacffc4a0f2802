/*
 * Asks the GraphQL service for one milestone of one child and hands back the record inside the
 * answer.
 */
import { detailTexts } from '@/milestones/detail/detailTexts';
import milestoneDetailedAPI, {
  type MilestonesAPIsBehaviourDetailQuery,
} from '@/milestones/operations/__generated__/MilestonesAPIsBehaviourDetailQuery.graphql';
import type { MilestoneRecord } from '@/milestones/types';
import { timeZone } from '@/platform/system';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';

/** Everything about one milestone, as the service has it now. */
export async function readMilestone(childId: string, behaviourId: string): Promise<MilestoneRecord> {
  // A failed request isn't caught here, so it rejects to the caller. The time zone is read anew
  // for each request.
  const { behaviourDetail } = await fetchQuery<MilestonesAPIsBehaviourDetailQuery>(milestoneDetailedAPI, {
    childId,
    behaviourId,
    timezone: timeZone(),
  });
  if (!behaviourDetail) throw gone(detailTexts.gone);
  return behaviourDetail;
}
