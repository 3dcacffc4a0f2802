import type { StyleProp, ViewStyle } from 'react-native';

import { updateFavorite, useIsFavorite } from '@/library/activities/activityUtils';
import { ToggleBookmark } from '@/library/activities/cards/ToggleBookmark';
import type { ActivityOnCard } from '@/library/activities/types';
import { useStoreState } from '@/store/hooks';

type Props = {
  item: ActivityOnCard;
  /** Gets the activity's id after every change that the service has taken. */
  removeFromFav?: (id: string) => void;
  /** Told of every press, whatever becomes of it. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  isWhiteIcon?: boolean;
};

/** Keeps an activity for the selected child, or lets it go. */
export function ActivityBookmark({ item, removeFromFav, onPress, ...look }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const isFav = useIsFavorite(childId, item);
  return (
    <ToggleBookmark
      {...look}
      isFav={isFav}
      name={item.title}
      onPress={() => {
        onPress?.();
        void updateFavorite({ childId, item, isAct: true, isFav, removeFromFav });
      }}
    />
  );
}
