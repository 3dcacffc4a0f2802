/*
 * Draws the quick filters as pills in a sideways scrolling area and reports a press through
 * `onChoose`. The choice itself belongs to the parent. When it changes, the chosen pill is
 * measured and scrolled into view if it lies outside.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { getActivityTabColor } from '@/common/activityColors';
import { ActBtnPill } from '@/library/activities/cards/ActBtnPill';
import { EASY_FILTER_TYPES, easyFilterData, type QuickFilter } from '@/library/activities/filters/quickFilters';

const INSET = 16;

type Props = { chosen: QuickFilter; onChoose: (filter: QuickFilter) => void };

/** One tap narrows the library. */
export function QuickFilters({ chosen, onChoose }: Props) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  // Follows the scroll position in a ref, so that scrolling causes no render.
  const offset = useRef(0);
  const pills = useRef<View>(null);
  const chosenPill = useRef<View>(null);

  // Other screens choose one, too.
  const bringIntoSight = useEffectEvent(() =>
    chosenPill.current?.measureLayout(pills.current!, (left, _top, pillWidth) => {
      // Moves only as far as needed. With a window of 400 and an offset of 0, a pill at 500 that
      // is 90 wide needs 500 + 90 + 32 - 400 = 222. With an offset of 300, a pill at 100 pulls it
      // back to 100. A pill already in view leaves the offset alone.
      const x = Math.min(Math.max(offset.current, left + pillWidth + 2 * INSET - width), left);
      if (x !== offset.current) scroller.current?.scrollTo({ x, animated: false });
    }),
  );
  // Runs on mount and when the choice changes. The effect event reads the latest window width
  // without making a resize scroll the pills.
  useEffect(() => bringIntoSight(), [chosen]);

  // The pills wrap inside a box wider than the window, so there are several rows that scroll
  // together.
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.inset}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
    >
      <View ref={pills} style={[styles.pills, { width: width + 325 }]}>
        {easyFilterData.map(filter => {
          // Compares the contents and not the object, so an equal copy of a pill is recognised
          // too.
          const isChosen = filter.label === chosen.label && filter.filterType === chosen.filterType;
          // Only a chosen domain pill takes the colours of its area.
          const area =
            isChosen && filter.filterType === EASY_FILTER_TYPES.DOMAIN ? getActivityTabColor(filter.value) : undefined;
          return (
            <View key={`${filter.filterType} ${filter.label}`} ref={isChosen ? chosenPill : undefined}>
              <ActBtnPill
                btnPillText={filter.label}
                isPillSelected={isChosen}
                onPress={() => onChoose(filter)}
                btnPillStyle={area && { backgroundColor: area.labelColor }}
                pillTextStyle={area && { color: area.onFill }}
              />
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: INSET },
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
});
