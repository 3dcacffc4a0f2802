import deleteMedia, {
  type APIsReactDeleteMultimediaMutation,
} from '@/journal/operations/__generated__/APIsReactDeleteMultimediaMutation.graphql';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';

/** Resolves with whether they are gone. A failure is told; the entry itself is saved. */
export async function removeMedia(mediaIds: readonly string[]): Promise<boolean> {
  if (mediaIds.length === 0) return true;
  const { failure } = await sendMutation<APIsReactDeleteMultimediaMutation>(deleteMedia, { mediaIds: [...mediaIds] });
  if (failure) showAlert('Error', failure.message);
  return !failure;
}
