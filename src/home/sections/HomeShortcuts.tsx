/*
 * Offers a sideways row of picture cards that lead to other parts of the app. A fixed table pairs
 * a name and a drawing with a navigation function; the component filters that table by a store
 * flag and hands the rest to the cards. A press is tracked first and then navigates.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Drawing } from '@/assets/drawing';
import { HomeShortcutImages } from '@/assets/Images';
import {
  navigateToArticles,
  navigateToCaregiver,
  navigateToResources,
  navigateToTimeline,
  navigateToTipsHome,
} from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { HomeShortcutConst } from '@/home/homeTexts';
import { HomeSectionsTitle } from '@/home/sections/HomeSectionsTitle';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The drawing's field starts with a capital because JSX treats a lower-case tag as a built-in
 * element, not as a component.
 */
type Card = { cardName: string; CardImg: Drawing; open: (navigation: Navigation) => void };

const { JOURNAL, DID_YOU_KONOW, ARTICLES, CAREGIVERS, RESOURCES } = HomeShortcutConst;

/**
 * The order here is the order on screen. A name serves as label, React key and part of the
 * analytics event, so names must differ, and rewording one also renames its event.
 */
const cards: readonly Card[] = [
  { cardName: JOURNAL, CardImg: HomeShortcutImages.JOURNAL_SVG, open: navigateToTimeline },
  { cardName: DID_YOU_KONOW, CardImg: HomeShortcutImages.DID_YOU_SVG, open: navigateToTipsHome },
  { cardName: ARTICLES, CardImg: HomeShortcutImages.ARTICLE_SVG, open: navigateToArticles },
  { cardName: CAREGIVERS, CardImg: HomeShortcutImages.CAREGIVER_SVG, open: navigateToCaregiver },
  { cardName: RESOURCES, CardImg: HomeShortcutImages.RESOURCES, open: navigateToResources },
];

export function HomeShortcuts({ navigation }: { navigation: Navigation }) {
  // The journal has a tab of its own when smart detection has none.
  const hasJournal = useStoreState(state => state.showSmartDetection);
  // Only the journal depends on the flag: with it on, all five cards are shown, with it off the
  // other four.
  const shown = cards.filter(({ cardName }) => hasJournal || cardName !== JOURNAL);

  return (
    <View>
      <HomeSectionsTitle sectionTitle="Explore more" style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {shown.map(card => (
          <ShortCutCard key={card.cardName} {...card} navigation={navigation} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Receives the table entry spread into props, plus the navigation object that open needs.
 */
function ShortCutCard({ cardName, CardImg, open, navigation }: Card & { navigation: Navigation }) {
  const onPress = () => {
    analyticsClient.track(`Homescreen Shortcut: ${cardName}`, { type: 'click' });
    open(navigation);
  };

  return (
    <Touchable onPress={onPress} accessibilityLabel={cardName} style={styles.card}>
      <CardImg width={86} height={86} />
      <DefaultText size={FONT_SIZE.SMALL} style={styles.name}>
        {cardName}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The card is 96 wide around a drawing of 86, and longer names wrap, centred, within that width.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  card: { width: 96, alignItems: 'center', gap: 6 },
  name: { textAlign: 'center' },
});
