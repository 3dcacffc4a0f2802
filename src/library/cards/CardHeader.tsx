/*
 * Draws one row with a title on the left and compact save and share icons on the right. The saved
 * state is read for the selected child and the item, and that same value goes along to
 * updateFavorite on a press, so the update starts from what the row shows.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { updateFavorite, useIsFavorite } from '@/library/activities/activityUtils';
import { CompactClickableIcons } from '@/library/cards/ClickableIcons';
import { type Shared, shareContent } from '@/library/cards/shareContent';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  title: string;
  item: Shared & { readonly id: string; readonly isFav?: boolean | null };
  type: 'activity' | 'tips';
};

/** The head of a card with an activity or a tip. */
export function CardHeader({ title, item, type }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const isFav = useIsFavorite(childId, item);
  // A single flag steers both the favourite update and the wording of the shared text, so the two
  // cannot disagree about the kind of item.
  const isAct = type === 'activity';

  return (
    <View style={styles.row}>
      <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
        {title}
      </DefaultText>
      <CompactClickableIcons
        isFavourite={isFav}
        addToFavourite={() => void updateFavorite({ childId, item, isAct, isFav })}
        shareContent={shareContent(isAct, item)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
