/*
 * Frames a row of cards with dots and optional Skip, Back and Next buttons, and leaves the
 * movement to `SnapScroll` or `StackedCards`. Buttons and timer ask for a step through the `cards`
 * handle. The scroller reports back in two ways: `onMove` passes on the background colour and
 * decides between Next and Done, and `onRest` sets the index that the dots show.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { type RenderCard, SnapScroll, type SnapScrollHandle } from '@/components/carousel/SnapScroll';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props<Entry> = {
  entries?: readonly Entry[];
  renderItem: RenderCard<Entry>;
  /** The carousel is as wide as the window less this. */
  deductWindowWidth?: number;
  /** Lets the next card show at the edge: each card is narrower than the carousel by `deductCardWidth`. */
  visibleNext?: boolean;
  deductCardWidth?: number;
  showDots?: boolean;
  noSpacing?: boolean;
  isWelcome?: boolean;
  isScroll?: boolean;
  layoutType?: 'default' | 'stack';
  /** Loops, and moves on by itself. */
  autoSwipe?: boolean;
  /** Gets the `bgColor` of the entry that is about to become current. */
  setState?: (bgColor: string) => void;
  skipDone?: boolean;
  nextPrev?: boolean;
  onSkipDone?: () => void;
  /** Each change sets the dots back to the first. */
  resetCarousel?: unknown;
};

const restBetweenSwipes = 8000;

/** Few carousels stack their cards; the first screen's must not bring the code for it. */
const StackedCards = lazyScreen(() =>
  import('@/components/carousel/StackedCards').then(module => module.StackedCards),
) as unknown as typeof SnapScroll;

export function CardCarousel<Entry>({
  entries = [],
  renderItem,
  deductWindowWidth = 32,
  visibleNext = true,
  deductCardWidth = 60,
  showDots = true,
  noSpacing = false,
  isWelcome = false,
  isScroll = true,
  layoutType = 'default',
  autoSwipe = false,
  setState,
  skipDone = false,
  nextPrev = false,
  onSkipDone,
  resetCarousel,
}: Props<Entry>) {
  // In a window 390 wide the defaults give a carousel of 390 - 32 = 358 and cards of 358 - 60 =
  // 298; without `visibleNext` the cards take the full 358.
  const width = useWindowDimensions().width - deductWindowWidth;
  const cards = useRef<SnapScrollHandle>(null);
  // The index last reported, which may lie beyond a list that has shrunk. Use `current` for
  // drawing: with 4 here and three entries left it is 2, and with no entries it is 0 instead of
  // -1.
  const [resting, setCurrent] = useState(0);
  // The last card may have been taken away.
  const current = Math.max(0, Math.min(resting, entries.length - 1));
  // Changes through `onMove` alone, so it doesn't wait for the card to come to rest.
  const [isDone, setIsDone] = useState(false);

  useEffect(() => setCurrent(0), [resetCarousel]);

  // An effect event, so the timer can call it without being a reason to restart the timer.
  const moveOn = useEffectEvent(() => cards.current?.step(1));
  useEffect(() => {
    if (!autoSwipe) return undefined;
    // The motion setting is asked for at every tick, so a change to it counts from the next swipe
    // on. The wait may outlast the carousel, in which case the handle is empty and the step does
    // nothing.
    const timer = setInterval(async () => {
      if (!(await AccessibilityInfo.isReduceMotionEnabled())) moveOn();
    }, restBetweenSwipes);
    return () => clearInterval(timer);
  }, [autoSwipe]);

  // `index` must lie within `entries`, as taking `bgColor` from a missing entry would throw. An
  // entry without a colour leaves the last one reported in place.
  const onMove = (index: number) => {
    const { bgColor } = entries[index] as { bgColor?: string };
    if (bgColor !== undefined) setState?.(bgColor);
    setIsDone(index === entries.length - 1);
  };

  // Both take the same props and the same handle, so nothing below depends on the layout.
  const Cards = layoutType === 'stack' ? StackedCards : SnapScroll;
  // Screen readers get the dots as one element, such as "2 of 5", not one by one.
  const dots = showDots && (
    <View style={styles.dots} accessible accessibilityLabel={`${current + 1} of ${entries.length}`}>
      {entries.map((_entry, index) => (
        <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
      ))}
    </View>
  );

  // On the first card Back loses its word but keeps its place, so the row doesn't jump. Once the
  // button reads Done, a press calls `onSkipDone`, the same callback as Skip, and no longer steps.
  // The dots stand between the buttons, or alone below the cards without `nextPrev`.
  return (
    <View style={[styles.block, noSpacing && styles.noSpacing, isWelcome && styles.welcome]}>
      {skipDone && (
        <Touchable onPress={onSkipDone} accessibilityLabel="Skip" reach={12} style={styles.skip}>
          <DefaultText color={Colors.themeGreen}>Skip</DefaultText>
        </Touchable>
      )}
      <Cards
        ref={cards}
        entries={entries}
        renderItem={renderItem}
        width={width}
        cardWidth={visibleNext ? width - deductCardWidth : width}
        loops={autoSwipe}
        canSwipe={isScroll}
        fills={isWelcome}
        onMove={onMove}
        onRest={setCurrent}
      />
      {nextPrev ? (
        <View style={styles.steps}>
          <Touchable onPress={() => cards.current?.step(-1)} accessibilityLabel="Back" reach={12} style={styles.step}>
            <DefaultText color={Colors.themeGreen}>{current === 0 ? '' : 'Back'}</DefaultText>
          </Touchable>
          {dots}
          <Touchable
            onPress={isDone ? onSkipDone : () => cards.current?.step(1)}
            accessibilityLabel={isDone ? 'Done' : 'Next'}
            reach={12}
            style={styles.step}
          >
            <DefaultText color={Colors.themeGreen} style={styles.next}>
              {isDone ? 'Done' : 'Next'}
            </DefaultText>
          </Touchable>
        </View>
      ) : (
        dots
      )}
    </View>
  );
}

/**
 * The minimum width of `step` holds the space of the empty Back label, which keeps the dots near
 * the middle.
 */
const styles = StyleSheet.create({
  block: { marginVertical: 30, alignItems: 'center' },
  noSpacing: { marginVertical: 0 },
  welcome: { height: '96%' },
  skip: { alignSelf: 'flex-end', marginBottom: 12, marginRight: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.inactiveDot },
  currentDot: { width: 24, backgroundColor: Colors.themeGreen },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: 16,
  },
  step: { minWidth: 44, minHeight: 24, justifyContent: 'center' },
  next: { textAlign: 'right' },
});
