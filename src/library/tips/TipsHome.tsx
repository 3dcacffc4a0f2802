/*
 * Lays out a grid of picture tiles, one for each category of tips and a last one for the
 * favorites. A tile's number alone decides its React key, its picture and its colours; the label
 * and the tap are passed separately. The child in the store matters only for the pictures, which
 * differ by age.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { navigateToTips } from '@/common/NavigationShortcuts';
import type { HomeRoutes, ScreenProps, TipsCategory } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { readingTexts } from '@/library/readingTexts';
import { getDomainImages } from '@/library/tips/getDomainImages';
import { shortLabel, tipCategories } from '@/library/tips/tipCategories';
import { getTabColor } from '@/library/tips/TipCategoryColors';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** "Did You Know?": a tile for each category of tips, and one for the favorites. */
export function TipsHome({ navigation }: ScreenProps<HomeRoutes, 'TipsHome'>) {
  const child = useStoreState(state => state.child);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // The status bar style lives in the shared store and other screens set it too, so this screen
  // sets its own here, next to reporting the view.
  useOnFocus(() => {
    setStatusBarStyle(false);
    analyticsClient.track('Did You Know?', { type: 'View' });
    nameScreen('Did You Know?');
  });

  // Has to differ from the value of every category, or the tile would take over that category's
  // key, picture and colours. With seven categories it is 8, for which `getDomainImages` falls
  // back to the favorites picture and `getTabColor` to yellow.
  const favorites = tipCategories.length + 1;
  const tile = (value: number, label: string, onPress: () => void) => (
    <Tile key={value} value={value} label={label} picture={getDomainImages(value, child)} onPress={onPress} />
  );

  // The cast to `TipsCategory` only satisfies the compiler; nothing checks the number at run time,
  // so `CHOICE_LIST` and the route type must agree.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.tiles}>
      {tipCategories.map(category =>
        tile(category.value, shortLabel(category), () => navigateToTips(navigation, category.value as TipsCategory)),
      )}
      {tile(favorites, readingTexts.favorites, () => navigation.navigate('FavTips'))}
    </ScrollView>
  );
}

type TileProps = { value: number; label: string; picture: string; onPress: () => void };

/**
 * Later children are drawn over earlier ones, so the order matters: picture, then wash, then bar.
 * The first two are positioned absolutely and take no room, which leaves the bar alone to be
 * pushed to the foot by `flex-end`.
 */
function Tile({ value, label, picture, onPress }: TileProps) {
  const { gradientColors, homeCardBG, labelColor } = getTabColor(value);
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} style={styles.tile}>
      <Picture source={{ uri: picture }} style={styles.fill} />
      <Gradient
        stops={[
          [gradientColors[0], 0],
          [gradientColors[1], 1],
        ]}
        style={styles.fill}
      />
      <View style={[styles.bar, { backgroundColor: homeCardBG }]}>
        <DefaultText
          lines={1}
          fits
          type={FONT_TYPE.BOLD}
          size={FONT_SIZE.LARGE}
          color={labelColor}
          style={{ textAlign: 'right' }}
        >
          {label}
        </DefaultText>
      </View>
    </Touchable>
  );
}

/**
 * Two tiles of 48% fill 96% of a row and `space-between` leaves the other 4% as the gap; a third
 * would not fit and wraps. `overflow: 'hidden'` cuts the picture, the wash and the bar to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 32,
  },
  tile: {
    width: '48%',
    height: 164,
    borderRadius: 8,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: Colors.borderColor2,
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  /** On a small phone, the longest name needs all the room at its left. */
  bar: { paddingVertical: 12, paddingLeft: 4, paddingRight: 16 },
});
