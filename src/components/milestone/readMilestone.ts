import { answerTexts } from '@/components/milestone/answerTexts';
import type { MilestoneRecord } from '@/components/milestone/types';
import milestoneDetailedAPI, {
  type MilestonesAPIsBehaviourDetailQuery,
} from '@/milestones/operations/__generated__/MilestonesAPIsBehaviourDetailQuery.graphql';
import { timeZone } from '@/platform/system';
import { fetchQuery } from '@/services/GraphqlClient';
import { failureOf, gone, type Outcome } from '@/services/outcome';

/** Everything about one milestone, as the service has it now. */
export async function readMilestone(childId: string, behaviourId: string): Promise<MilestoneRecord> {
  const { behaviourDetail } = await fetchQuery<MilestonesAPIsBehaviourDetailQuery>(milestoneDetailedAPI, {
    childId,
    behaviourId,
    timezone: timeZone(),
  });
  if (!behaviourDetail) throw gone(answerTexts.gone);
  return behaviourDetail;
}

/**
 * For a request that repeats a part of the milestone, or rests on it: somebody else may have changed it since the page
 * was read, so it is read again just before.
 */
export async function sendAsItStands<Answer>(
  { childId, behaviourId }: { childId: string; behaviourId: string },
  send: (now: MilestoneRecord) => Promise<Outcome<Answer>>,
): Promise<Outcome<Answer>> {
  try {
    return await send(await readMilestone(childId, behaviourId));
  } catch (error) {
    return { failure: failureOf(error) };
  }
}
