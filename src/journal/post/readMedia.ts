/*
 * Fetches a post's current media instead of relying on what the list brought. An entry is read by
 * its own id; for a milestone, the child's answers are fetched and the one for the wanted
 * behaviour is picked out. Both end in the same shape, with a separate mark for whether there is a
 * file.
 */
import getBehaviourResponses, {
  type APIsGetBehaviourResponsesQuery,
} from '@/journal/operations/__generated__/APIsGetBehaviourResponsesQuery.graphql';
import { isAgeEssential, isEntry, mediumOfUpload, type Medium, type Post, singleMediumOf } from '@/journal/post/post';
import { readEntry } from '@/journal/saving/readEntry';
import { fetchQuery } from '@/services/GraphqlClient';

type Media = { media: readonly Medium[]; hasFile: boolean };

/** The photos and videos that a post has by now; `id` is the entry's, or that of the milestone that was reached. */
export async function readMedia(post: Post, id: string, childId: string): Promise<Media | undefined> {
  if (isEntry(post)) {
    const { media } = await readEntry(id, childId);
    const uploads = media.map(({ url, file_kind, video_thumbnail }) =>
      mediumOfUpload({ fileUrl: url, kind: file_kind, videoThumbnail: video_thumbnail }),
    );
    return { media: uploads, hasFile: uploads.length > 0 };
  }
  const { behaviourResponse } = await fetchQuery<APIsGetBehaviourResponsesQuery>(getBehaviourResponses, {
    id: childId,
  });
  const answer = behaviourResponse?.behaviourdetailSet?.edges?.find(edge => edge?.node?.behaviour?.id === id)?.node;
  // Undefined means that no answer was found for this behaviour, which differs from an answer
  // without media.
  if (!answer) return undefined;
  const uploads = (answer.uploadBehaviourFileUrls ?? []).map(upload => mediumOfUpload(upload ?? null));
  // `singleMediumOf` returns an item even without a file, so `hasFile` comes from the service and
  // not from the list's length.
  return { media: isAgeEssential(post) ? uploads : [singleMediumOf(answer)], hasFile: Boolean(answer.hasFile) };
}
