import deleteMedia, {
  type APIsReactDeleteMultimediaMutation,
} from '@/journal/operations/__generated__/APIsReactDeleteMultimediaMutation.graphql';
import { showAlert } from '@/platform/alert';
import { mutate } from '@/services/GraphqlClient';

/** What couldn't be removed is told; the entry itself is saved. */
export async function removeMedia(mediaIds: readonly string[]): Promise<void> {
  if (mediaIds.length === 0) return;
  await mutate<APIsReactDeleteMultimediaMutation>({
    mutation: deleteMedia,
    input: { mediaIds: [...mediaIds] },
    onSuccess: () => undefined,
    onFailure: message => showAlert('Error', message),
  });
}
