import getActivityDetails, {
  type ActivityAPIsGetActivityDetailsQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetActivityDetailsQuery.graphql';
import { readingTexts } from '@/library/readingTexts';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';

/** An activity as the service has it for the selected child. */
export function useActivityDetail(activityId: string) {
  const { data, loading, failure, reload } = useChildData(
    async childId => {
      const { activityDetail } = await fetchQuery<ActivityAPIsGetActivityDetailsQuery>(getActivityDetails, {
        childId,
        activityId,
      });
      const activity = activityDetail?.activity?.[0];
      if (!activity) throw gone(readingTexts.activityGone);
      return { activity, milestones: activityDetail.relatedMilestones?.flatMap(milestone => milestone ?? []) ?? [] };
    },
    {
      keys: [activityId],
      onError: ({ message, fromService, isGone }) => (data || (fromService && !isGone)) && showAlert('ERROR', message),
    },
  );
  return { activity: data?.activity, milestones: data?.milestones ?? [], loading, failure, reload };
}
