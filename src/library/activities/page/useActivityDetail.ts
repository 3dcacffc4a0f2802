/*
 * Reads one activity for the selected child and gives its page ready values, so `milestones` is an
 * empty list while there is no data.
 */
import { readActivity } from '@/library/activities/readActivity';
import { showAlert } from '@/platform/alert';
import { useChildData } from '@/store/useChildData';

/** An activity as the service has it for the selected child. */
export function useActivityDetail(activityId: string) {
  const { data, loading, failure, reload } = useChildData(childId => readActivity(childId, activityId), {
    keys: [activityId],
    // With data on screen, each failure is announced; without it, only a service failure other
    // than a gone activity.
    onError: ({ message, fromService, isGone }) => (data || (fromService && !isGone)) && showAlert('ERROR', message),
  });
  return { activity: data?.activity, milestones: data?.milestones ?? [], loading, failure, reload };
}
