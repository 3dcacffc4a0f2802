import caregiversQuery, {
  type APIsCaregiversQuery,
} from '@/caregivers/operations/__generated__/APIsCaregiversQuery.graphql';
import { Enums } from '@/common/Enums';
import { nodesOf } from '@/common/utils/lists';
import { latestCompleted } from '@/reports/nextSteps/latestCompleted';
import childQuery, { type APIsChildQuery } from '@/screening/operations/__generated__/APIsChildQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

export type Clinic = { clinic_id?: string; name?: string; relation?: number };

/** Who can follow up a screening: the child's clinics, and what a daycare is asked about. */
export function useCareProviders(childId: string, kind: number) {
  const clinics = useChildData(
    async () => {
      const { reactCaregiversList } = await fetchQuery<APIsCaregiversQuery>(caregiversQuery, { id: childId });
      return ((reactCaregiversList ?? []) as Clinic[]).filter(({ relation }) => relation === Enums.Relation.PHYSICIAN);
    },
    { keys: [childId] },
  );
  const latest = useChildData(
    async () => {
      const { child } = await fetchQuery<APIsChildQuery>(childQuery, { id: childId });
      return latestCompleted(nodesOf(child?.assessments), kind)?.id;
    },
    { keys: [childId, kind] },
  );
  return { clinic: clinics.data?.[0], hasAnswered: clinics.data !== undefined, assessmentId: latest.data };
}
