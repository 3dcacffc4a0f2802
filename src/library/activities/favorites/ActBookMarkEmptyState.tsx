/*
 * Explains bookmarking when there are no favorites and offers one pill for each entry of
 * DomainBtnPillData. A press on a pill puts its category into the store and then calls the parent,
 * which does the navigating.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/text/DefaultText';
import { ActBtnPill } from '@/library/activities/cards/ActBtnPill';
import { DomainBtnPillData, type PillData } from '@/library/activities/filters/activityFilters';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** How to bookmark an activity, and the ways to find one. */
export function ActBookMarkEmptyState({ onOpenLibrary }: { onOpenLibrary: () => void }) {
  const setFullLibraryCat = useStoreActions(actions => actions.setFullLibraryCat);
  // The category is stored first, so that it is already in place when the library opens.
  const open = ({ value }: PillData) => {
    // Only a null or undefined value falls back to NOT_APPLICABLE: "3" becomes 3, and "0" stays 0.
    setFullLibraryCat(Number(value ?? Enums.ActivitiesCategory.NOT_APPLICABLE));
    onOpenLibrary();
  };

  return (
    <View style={styles.state}>
      <ImageIconFiles.BOOK_MARK_UN_FILL width={34} height={34} />
      <DefaultText size={FONT_SIZE.X_LARGE}>No favorites yet</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
        Tap the bookmark icon in any Activity to add it to your favorite list!
      </DefaultText>
      <View style={styles.pills}>
        {DomainBtnPillData.map(pill => (
          <ActBtnPill key={pill.label} btnPillText={pill.label} onPress={() => open(pill)} />
        ))}
      </View>
    </View>
  );
}

/**
 * Grows to fill what is left of the parent's content, so the message stands in the middle of the
 * page.
 */
const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { textAlign: 'center', lineHeight: 20 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingTop: 12 },
});
