/*
 * Gives back a press handler that sends the mutation for deleting a milestone's media. On success
 * it tracks the event and then calls `onDeleted`; on failure it only shows the message it was
 * given, so a caller may take `onDeleted` as proof of success.
 */
import deleteMediaMutation, {
  type MilestoneAPIsDeleteMediaMutation,
} from '@/milestones/operations/__generated__/MilestoneAPIsDeleteMediaMutation.graphql';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { mutate } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';

type Media = {
  childId: string;
  milestoneId: string;
  /** Without it, all of the milestone would go. */ videoId?: string;
};

export function useDeleteMedia(onDeleted: () => void) {
  const { press } = usePress(
    (input: Media) =>
      mutate<MilestoneAPIsDeleteMediaMutation>({
        mutation: deleteMediaMutation,
        input,
        onSuccess: () => {
          analyticsClient.track('Milestone media deleted', { type: 'Click' });
          onDeleted();
        },
        onFailure: message => showAlert('ERROR', message),
      }),
    { loader: 'progress' },
  );
  return press;
}
