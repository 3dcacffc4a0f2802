/*
 * Draws two horizontally scrolling rows of shortcut tiles and takes each press to a navigation
 * helper. A constant table describes the tiles, and whether an entry has `open` decides both if
 * its tile can be pressed and how it looks. Presses go through one handler, which may put an age
 * alert or the timeline in place of the tile's own destination, depending on the child's birth
 * date and a flag in the store.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { HomeShortcutImages, ImageIconFiles } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import {
  navigateToActivities,
  navigateToArticles,
  navigateToCaregiver,
  navigateToJournal,
  navigateToMilestones,
  navigateToScreeningTab,
  navigateToTimeline,
  navigateToTips,
} from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { childAgeInMonths } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';

/**
 * The last month still counts, because the check is a strict greater-than: at 66 the tile opens,
 * at 67 the alert shows instead.
 */
const LAST_MONTH = 66;

type Tile = {
  /**
   * Label, accessibility label, React key and subject of the age alert in one, so names must
   * differ within a row.
   */
  cardName: string;
  cardImg: PictureSource;
  /** Without it, the tile waits for its feature. */
  open?: (navigation: Navigation) => void;
  endsWithAge?: boolean;
  isNew?: boolean;
};

const images = HomeShortcutImages;
/**
 * Each inner array is one row, keyed by the name of its first tile. A row therefore can't be
 * empty, and the first names must differ.
 */
const rows: readonly (readonly Tile[])[] = [
  [
    { cardName: 'Screenings', cardImg: images.CLIPBOARD_LARGE, open: navigateToScreeningTab },
    { cardName: 'Milestones', cardImg: images.TROPHY_LARGE, open: navigateToMilestones },
    { cardName: 'Activities', cardImg: images.DUCK_TOY_LARGE, open: navigateToActivities, endsWithAge: true },
    { cardName: 'Well-Child', cardImg: images.STETHOSCOPE_INACTIVE },
  ],
  [
    { cardName: 'Journal', cardImg: images.PENCIL_LARGE, open: navigateToJournal },
    { cardName: 'Caregivers', cardImg: images.BABY_CARE_LARGE, open: navigateToCaregiver },
    { cardName: 'Tips', cardImg: images.BOOK_LARGE, open: navigation => navigateToTips(navigation), endsWithAge: true },
    { cardName: 'Articles', cardImg: images.SCROLL_LARGE, open: navigateToArticles, isNew: true },
  ],
];

export function HomeScreenShortcuts({ navigation }: { navigation: Navigation }) {
  const dob = useStoreState(state => state.child.dob);
  // Smart detection has the journal's tab then.
  const hasJournalTab = useStoreState(state => !state.showSmartDetection);

  const press = ({ cardName, open, endsWithAge }: Tile) => {
    // A tile past the age limit stays enabled and looks as usual; only the press tells the parent
    // why it doesn't open.
    if (endsWithAge && childAgeInMonths(dob) > LAST_MONTH) {
      showAlert(`${cardName} are available upto ${LAST_MONTH} months of age`);
    } else if (open === navigateToJournal && !hasJournalTab) {
      // The journal's tile is recognised by function reference, so its entry must hold
      // `navigateToJournal` itself. Wrapped in an arrow function, as the Tips entry is, it would
      // no longer match and would skip this detour.
      navigateToTimeline(navigation);
    } else {
      open?.(navigation);
    }
  };

  return rows.map(tiles => (
    <ScrollView
      key={tiles[0].cardName}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {tiles.map(tile => (
        <ShortcutTile key={tile.cardName} {...tile} onPress={() => press(tile)} />
      ))}
    </ScrollView>
  ));
}

function ShortcutTile({ cardName, cardImg, open, isNew, onPress }: Tile & { onPress: () => void }) {
  // The hook renders the tile again when the window changes size, so the box follows: at a width
  // of 400 it is 72 by 80.
  const { width } = useWindowDimensions();

  return (
    <Touchable disabled={!open} onPress={onPress} accessibilityLabel={cardName} style={styles.tile}>
      <View style={[styles.box, { width: 0.18 * width, height: 0.2 * width }, !open && styles.waiting]}>
        <Picture source={cardImg} resizeMode="contain" style={styles.picture} />
        {!open && (
          <DefaultText type={FONT_TYPE.BOLD} size={10} style={styles.soon}>
            Coming Soon
          </DefaultText>
        )}
        {isNew && <Picture source={ImageIconFiles.ARTICLE_NEW} resizeMode="contain" style={styles.badge} />}
      </View>
      <DefaultText
        type={FONT_TYPE.REGULAR}
        size={fontPixel(12)}
        color={open ? Colors.themeGreen : Colors.lightGreyText}
      >
        {cardName}
      </DefaultText>
    </Touchable>
  );
}

/**
 * `flexGrow` stretches a short row to the full width, which gives `space-between` room to spread
 * the tiles; a longer row scrolls.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'space-between', gap: 8, paddingTop: 10 },
  tile: { alignItems: 'center', gap: 6 },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: Colors.themeGreenLight },
  waiting: { backgroundColor: Colors.themeGreyLight },
  picture: { width: '70%', height: '65%' },
  soon: { position: 'absolute', textAlign: 'center' },
  badge: { position: 'absolute', bottom: -6, width: 36, height: 16 },
});
