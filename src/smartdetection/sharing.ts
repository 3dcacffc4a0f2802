/*
 * Builds the messages that go out with shared media and offers share and save as two separate
 * presses. Both filter their addresses through existing before the media service gets them, and
 * shareTexts gives callers the message to pass to share.
 */
import { SHAREBODY } from '@/common/Constants';
import type { Child } from '@/common/types';
import { fullName } from '@/common/utils/childNames';
import { create_MediaPath_And_Share, onSaveMediaToDevice } from '@/services/media';
import { useIsInFront } from '@/store/useIsInFront';
import { useLoader } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

const withStoreLink = (text: string) => `${text}\nTo download rarerodud click\n ${SHAREBODY.STORE_LINK}`;

/**
 * Each text names the child, so without one neither sentence nor store link is made. A missing age
 * or milestone leaves a gap in the sentence instead of the word null.
 */
export const shareTexts = {
  reel: (child: Child | null, age?: number | null) =>
    child ? withStoreLink(`Milestone HighLightReel of ${fullName(child)} has Detected for ${age ?? ''} month: `) : '',
  detection: (child: Child | null, milestone?: string | null) =>
    child ? withStoreLink(`${fullName(child)} can do something new! ${milestone ?? ''} : `) : '',
  milestone: (child: Child | null, milestone?: string | null) =>
    child ? withStoreLink(`Rarerodud Milestone Media of ${fullName(child)}: ${milestone ?? ''} `) : '',
};

type Address = string | null | undefined;

/**
 * flatMap drops an entry by giving an empty list for it: ['a', null] becomes one item with the url
 * 'a', and a list without addresses becomes [].
 */
const existing = (addresses: readonly Address[]) => addresses.flatMap(url => (url ? [{ url, type: 'mp4' }] : []));

/** Shares or keeps videos of the service, each press once. Those without an address are passed over. */
export function useVideoSharing() {
  const isWanted = useIsInFront();
  const setShowProgressLoader = useLoader('progress', 'reading');
  const { press: share } = usePress((addresses: readonly Address[], shareMessageText: string) =>
    create_MediaPath_And_Share({ urlsData: existing(addresses), shareMessageText, isWanted, setShowProgressLoader }),
  );
  const { press: save } = usePress((addresses: readonly Address[], fileName: string) =>
    onSaveMediaToDevice({ urlsData: existing(addresses), fileName }),
  );
  return { share, save };
}
