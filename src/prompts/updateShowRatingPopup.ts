import { showAlert } from '@/platform/alert';
import ratingMutation, { type RatingAPIsMutation } from '@/prompts/operations/__generated__/RatingAPIsMutation.graphql';
import { mutate } from '@/services/GraphqlClient';

/** Tells the service that the parent has been asked for a rating; what follows has to wait for it. */
export function updateShowRatingPopup(onAccepted: () => void, onLost?: () => void): Promise<void> {
  return mutate<RatingAPIsMutation>({
    mutation: ratingMutation,
    input: { setFalse: true },
    onSuccess: onAccepted,
    onFailure: (message, fromService) => {
      showAlert(message);
      if (!fromService) onLost?.();
    },
  });
}
