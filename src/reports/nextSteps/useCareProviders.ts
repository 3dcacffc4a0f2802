/*
 * Loads two things about a child side by side: the caregivers who are physicians, and the id of
 * the latest completed screening of one kind. The clinics are returned whole, with their loading
 * state, the screening only as an id.
 */
import { Enums } from '@/common/Enums';
import { nodesOf } from '@/common/utils/lists';
import { latestCompleted } from '@/reports/nextSteps/latestCompleted';
import childQuery, { type APIsChildQuery } from '@/screening/operations/__generated__/APIsChildQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { fetchCaregivers } from '@/store/fetchCaregivers';
import { useChildData } from '@/store/useChildData';

/** Who can follow up a screening: the child's clinics, and what a daycare is asked about. */
export function useCareProviders(childId: string, kind: number) {
  const clinics = useChildData(
    async () => (await fetchCaregivers(childId)).filter(({ relation }) => relation === Enums.Relation.PHYSICIAN),
    { keys: [childId] },
  );
  const latest = useChildData(
    async () => {
      const { child } = await fetchQuery<APIsChildQuery>(childQuery, { id: childId });
      // Undefined if nothing of this kind was completed.
      return latestCompleted(nodesOf(child?.assessments), kind)?.id;
    },
    { keys: [childId, kind] },
  );
  return { clinics, assessmentId: latest.data };
}
