/*
 * Draws the milestones as a vertically scrolling map that opens at an offset computed from the
 * child's age. The layout supplies that offset, the shade, the markers and the age line, while the
 * scroll handler passes each new offset to the row window and tracks whether the user has left the
 * opening row. The parent owns the scroll ref and hears through onArrive when the map stands at
 * its opening row. Once the child is past the milestones, a footer leading to a journal entry
 * closes the map.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { AgeLineComponent } from '@/milestones/journey/AgeLineComponent';
import type { Journey } from '@/milestones/journey/buildJourney';
import { JourneyRows, type RowWindow } from '@/milestones/journey/JourneyRows';
import { journeyTexts } from '@/milestones/journey/journeyTexts';
import { isPastMilestones, mapLayout, ROW_HEIGHT } from '@/milestones/journey/mapLayout';
import { BracketMarkers, BracketShade } from '@/milestones/journey/PresentBracket';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = {
  journey: Journey;
  /** In words */
  age: string;
  childAgeInDays: number;
  /**
   * Created by the parent, which can therefore scroll the map as well; here it serves the opening
   * position and the button that leads back.
   */
  list: RefObject<ScrollView | null>;
  /** The map stands at the child's age, at first or again. */
  onArrive: () => void;
  onShowDetailsModal: (id: string) => void;
};

/** All milestones of a child from the first to the last, opened where the child is now. */
export function JourneyMap({ journey, age, childAgeInDays, list, onArrive, onShowDetailsModal }: Props) {
  const { width } = useWindowDimensions();
  const { rows } = journey;
  const layout = mapLayout(journey, childAgeInDays);
  // Filled by JourneyRows through its imperative handle. It stays null when there are no rows,
  // hence the optional call in onScroll.
  const shown = useRef<RowWindow>(null);
  const [isAway, setAway] = useState(false);
  const isOver = isPastMilestones(childAgeInDays);
  const start = { x: 0, y: layout.opening };

  // Runs once, after the refs are attached and before the screen is painted. The empty dependency
  // list means that a later change of the opening offset, as after a reload, does not pull the
  // user back.
  useLayoutEffect(() => {
    list.current?.scrollTo({ ...start, animated: false });
    onArrive();
  }, []);

  const onScroll = (offset: number) => {
    // The offset goes straight to the state inside JourneyRows, so a scroll event redraws the rows
    // without redrawing this component, unless isAway flips as well.
    shown.current?.moveTo(offset);
    // Whole rows are compared, not pixels. With an opening at 5.4 rows, an offset of 5.9 rows
    // still counts as there, while 6.0 or 4.9 rows counts as away.
    const isAwayNow = Math.floor(offset / ROW_HEIGHT) !== Math.floor(layout.opening / ROW_HEIGHT);
    setAway(isAwayNow);
    // isAway still holds the value of the last render, so this is true on the way back to the
    // opening row and not while the map rests there.
    if (isAway && !isAwayNow) onArrive();
  };

  const scrollToSection = () => {
    if (isOver) list.current?.scrollToEnd({ animated: true });
    else list.current?.scrollTo({ ...start, animated: false });
  };

  // The inner view takes the height of all rows, since JourneyRows draws just a window of them and
  // the scroll length must not depend on that. Its children are painted in order: the shade behind
  // the rows, the markers and the age line over them.
  return (
    <View style={styles.page}>
      <ScrollView
        ref={list}
        contentOffset={start}
        contentContainerStyle={[styles.content, { paddingTop: 88 + layout.room }]}
        scrollEventThrottle={40}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      >
        {rows.length > 0 && (
          <View style={{ height: rows.length * ROW_HEIGHT }}>
            <BracketShade {...layout.shade} />
            <JourneyRows ref={shown} rows={rows} opening={layout.opening} onShowDetailsModal={onShowDetailsModal} />
            {layout.markers && <BracketMarkers {...layout.markers} width={width} />}
            <AgeLineComponent
              age={age}
              hasOverDues={journey.hasOverDues}
              place={layout.line}
              hasButtonsAbove={layout.hasButtonsAbove}
            />
          </View>
        )}
        {rows.length === 0 && !isOver && <DefaultText style={styles.none}>{journeyTexts.none}</DefaultText>}
        {isOver && <Footer />}
      </ScrollView>
      {isAway && (
        <Touchable onPress={scrollToSection} accessibilityLabel={journeyTexts.backToLine} style={styles.back}>
          <DefaultText color={Colors.themeGreen1}>{journeyTexts.backToLine}</DefaultText>
          <Picture source={ImageIconFiles.SCROLL_UP_WHITE} style={styles.backPicture} />
        </Touchable>
      )}
    </View>
  );
}

function Footer() {
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.footer}>
      <DefaultText style={styles.footerText}>{journeyTexts.tooOld}</DefaultText>
      <Touchable onPress={() => navigateToJournalEntry(navigation)} accessibilityLabel={journeyTexts.addEntry}>
        <Picture source={ImageIconFiles.CIRCLE_PLUS} style={styles.plus} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { overflow: 'hidden' },
  /** Below the map, where it covers none of its words. */
  back: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingRight: 22,
  },
  backPicture: { width: 38, height: 38 },
  none: { padding: 32, textAlign: 'center' },
  footer: { alignItems: 'center', gap: 16, padding: 32 },
  footerText: { textAlign: 'center', lineHeight: 20 },
  plus: { width: 50, height: 50 },
});
