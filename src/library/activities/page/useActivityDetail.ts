import getActivityDetails, {
  type ActivityAPIsGetActivityDetailsQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetActivityDetailsQuery.graphql';
import { showAlert } from '@/platform/alert';
import { given } from '@/services/given';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

/** An activity as the service has it for the selected child. */
export function useActivityDetail(activityId: string) {
  const { data, loading, failure, reload } = useChildData(
    async childId => {
      const { activityDetail } = await fetchQuery<ActivityAPIsGetActivityDetailsQuery>(getActivityDetails, {
        childId,
        activityId,
      });
      const { activity, relatedMilestones } = given(activityDetail);
      return {
        activity: given(activity?.[0]),
        milestones: relatedMilestones?.flatMap(milestone => milestone ?? []) ?? [],
      };
    },
    { keys: [activityId], onError: ({ message, fromService }) => fromService && showAlert('ERROR', message) },
  );
  return { activity: data?.activity, milestones: data?.milestones ?? [], loading, failure, reload };
}
