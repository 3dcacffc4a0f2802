/*
 * Returns a handler that builds the message, tracks the click and hands the words and files on for
 * sharing. Files without an address are dropped, and if none is left the words are shared alone.
 */
import { SHAREBODY } from '@/common/Constants';
import { type Entry, isEntry, mediumOfUpload, type Medium, type Post, shareTextOf } from '@/journal/post/post';
import { analyticsClient } from '@/services/analyticsClient';
import { create_MediaPath_And_Share, ShareMedia } from '@/services/media';
import { useStoreState } from '@/store/hooks';
import { useIsInFront } from '@/store/useIsInFront';
import { useLoader } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

/** Shares the post's words, with its photos and videos if it has any. */
export function useSharePost(post: Post, media: readonly Medium[], hasFile: boolean): () => void {
  const child = useStoreState(state => state.child);
  const isWanted = useIsInFront();
  const setShowProgressLoader = useLoader('progress', 'reading');

  const { press } = usePress(async () => {
    const shareMessageText = shareTextOf(post, media, child, SHAREBODY.STORE_LINK);
    analyticsClient.track('Timeline post shared', { type: 'Click' });
    // An entry's uploads are read from the post itself, whatever `media` holds; a milestone's
    // `media` counts only with `hasFile`, since it may hold an item without a file.
    const files = isEntry(post) ? uploadsOf(post) : hasFile ? media : [];
    // `flatMap` filters and reshapes in one go: of two files, one with a null `url`, one remains.
    const urlsData = files.flatMap(({ url, type }) => (url ? [{ url, type: type ?? '' }] : []));
    if (urlsData.length > 0) {
      await create_MediaPath_And_Share({ urlsData, shareMessageText, isWanted, setShowProgressLoader });
    } else {
      await ShareMedia({ hasMediaData: false, arr: [], shareMessageText });
    }
  });
  return press;
}

const uploadsOf = ({ uploadJournalFileUrls }: Entry) =>
  (uploadJournalFileUrls ?? []).map(upload => mediumOfUpload(upload ?? null));
