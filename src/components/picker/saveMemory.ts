/*
 * Creates the record first and sends the video second, because the answer to the mutation carries
 * the upload data that `sendFiles` takes. A failed mutation ends the work before any file is sent,
 * and `undefined` means that neither step reported an error.
 */
import type { PickedMedia } from '@/common/types';
import { constructUploadMedia } from '@/components/upload/MediaUploadData';
import { sendFiles } from '@/components/upload/sendFiles';
import uploadCreatedMemory, {
  type MemoriesAPIsUploadCreatedMemoryMutation,
} from '@/journal/operations/__generated__/MemoriesAPIsUploadCreatedMemoryMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

type Ages = { ageMin?: number | null; ageMax?: number | null };

/** Stores a video of the child. Resolves with why that has failed. */
export async function saveMemory(video: PickedMedia, childId: string, ages: Ages = {}): Promise<string | undefined> {
  const { data, failure } = await sendMutation<MemoriesAPIsUploadCreatedMemoryMutation>(uploadCreatedMemory, {
    childId,
    hasFile: true,
    ageMin: ages.ageMin ?? null,
    ageMax: ages.ageMax ?? null,
    fileUploadData: constructUploadMedia([video]),
  });
  if (failure) return failure.message;
  // The same single video is described to the mutation and sent here.
  const { error } = await sendFiles(data.createMemory?.fileUploadData, [video]);
  return error;
}
