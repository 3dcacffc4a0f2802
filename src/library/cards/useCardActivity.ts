/*
 * Gathers the favourite, tried and sending states of one activity for the selected child, with the
 * handlers that change the first two. States are read from shared sources on each render rather
 * than copied, so cards of the same activity can agree.
 */
import { onTriedActivity, updateFavorite, useIsFavorite } from '@/library/activities/activityUtils';
import { useActivityVideos } from '@/library/activities/videos/activityVideos';
import { type CardActivity, storedVideos, wasTried } from '@/library/cards/cardActivity';
import { useStoreState } from '@/store/hooks';
import { triedActivities } from '@/store/marks';
import { usePress } from '@/store/usePress';

type Options = {
  /** Of the analytics event of a try. */
  eventName?: string;
  /**
   * Not called here, just handed on to updateFavorite.
   */
  removeFromFav?: (id: string) => void;
};

/** How an activity stands for the selected child, and what the parent can make of it. */
export function useCardActivity(item: CardActivity, { eventName, removeFromFav }: Options = {}) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const isFavourite = useIsFavorite(childId, item);
  // A mark of false has to win over an item that still says true. The ?? operator keeps it, where
  // || would fall through to the item.
  const isTried = triedActivities.useValue({ childId, id: item.id }, item) ?? wasTried(item);
  const { isSending } = useActivityVideos({ childId, activity: item }, storedVideos(item));
  const { press: onMarkAsDone } = usePress(() => onTriedActivity({ childId, item, eventName }));

  return {
    isFavourite,
    isTried,
    isSending,
    onMarkAsDone,
    addToFavourite: () => void updateFavorite({ childId, item, isAct: true, isFav: isFavourite, removeFromFav }),
  };
}
