import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';

import { CardDistance } from '@/components/carousel/CardDistance';
import { useArrowKeys } from '@/components/carousel/useArrowKeys';
import { useMouseSwipe } from '@/components/carousel/useMouseSwipe';
import { heldRow, snapping, snapPoint } from '@/platform/gestureStyles';

export type RenderCard<Entry> = (card: { item: Entry; index: number }) => ReactNode;
export type SnapScrollHandle = { step: (by: 1 | -1) => void };

export type CardsProps<Entry> = {
  entries: readonly Entry[];
  renderItem: RenderCard<Entry>;
  width: number;
  /** Narrower than `width`, it lets the next card show at the edge. */
  cardWidth: number;
  /** After the last card comes the first, and the other way round. */
  loops?: boolean;
  canSwipe?: boolean;
  /** Takes the height that is left in its parent. */
  fills?: boolean;
  /** A move has got its goal, by hand or by `step`. */
  onMove?: (index: number) => void;
  /** A move has ended. */
  onRest: (index: number) => void;
  ref?: Ref<SnapScrollHandle>;
};

/** A row of cards that comes to rest at one of them: the ground of the carousels. */
export function SnapScroll<Entry>({
  entries,
  renderItem,
  width,
  cardWidth,
  loops = false,
  canSwipe = true,
  fills = false,
  onMove,
  onRest,
  ref,
}: CardsProps<Entry>) {
  const indexes = entries.map((_entry, index) => index);
  // A copy of the last card before the first and of the first after the last; at a copy, the row jumps to the original.
  const slots = loops && indexes.length > 1 ? [indexes.length - 1, ...indexes, 0] : indexes;
  const first = slots.length > indexes.length ? 1 : 0;
  const interval = cardWidth < width ? cardWidth + gap : cardWidth;

  const scroll = useRef<ScrollView>(null);
  const goal = useRef(first);
  const isDriven = useRef(false);
  const [frontIndex, setFrontIndex] = useState(0);

  const scrollTo = (slot: number, animated: boolean) => scroll.current?.scrollTo({ x: slot * interval, animated });

  const headFor = (slot: number) => {
    if (slot === goal.current) return;
    goal.current = slot;
    setFrontIndex(slots[slot]);
    onMove?.(slots[slot]);
  };

  const step = (by: 1 | -1) => {
    const slot = goal.current + by;
    if (slot < 0 || slot >= slots.length) return;
    isDriven.current = true;
    headFor(slot);
    scrollTo(slot, true);
  };
  useImperativeHandle(ref, () => ({ step }));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = contentOffset.x >= contentSize.width - layoutMeasurement.width - 1;
    const slot = isAtEnd ? slots.length - 1 : Math.max(0, Math.round(contentOffset.x / interval));
    const isAtRest = isAtEnd || Math.abs(contentOffset.x - slot * interval) <= 1;
    // On its way to the card that `step` chose, the row passes the one it comes from.
    if (isDriven.current && !(isAtRest && slot === goal.current)) return;
    isDriven.current = false;
    headFor(slot);
    if (!isAtRest) return;
    if (slot < first || slot >= first + indexes.length) {
      goal.current = slots[slot] + first;
      scrollTo(goal.current, false);
    }
    onRest(slots[slot]);
  };

  const canTurn = canSwipe && entries.length > 1;
  const keys = useArrowKeys(canTurn, step);
  useMouseSwipe(scroll, canTurn, distance => {
    // Past its middle, the next card has become the goal already.
    const isShort = Math.abs(distance) < cardWidth / 2;
    if (isShort && Math.abs(distance) > 40) step(distance < 0 ? 1 : -1);
    else scrollTo(goal.current, true);
  });

  // Also after the window has changed its size. At the first card it stands anyway, and to scroll lays out the page.
  useLayoutEffect(() => {
    if (goal.current > 0) scrollTo(goal.current, false);
  }, [interval]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: first * interval, y: 0 }}
      snapToInterval={interval}
      decelerationRate="fast"
      disableIntervalMomentum
      scrollEnabled={canSwipe || heldRow.scrollEnabled}
      scrollEventThrottle={16}
      onTouchStart={() => {
        isDriven.current = false;
      }}
      onScroll={onScroll}
      style={[snapping, { width, flexGrow: fills ? 1 : 0 }, !canSwipe && heldRow.style]}
      {...keys}
    >
      {slots.map((index, slot) => (
        <View
          key={slot}
          aria-hidden={slot < first || slot >= first + indexes.length}
          style={[snapPoint, { width: cardWidth, marginRight: slot < slots.length - 1 ? interval - cardWidth : 0 }]}
        >
          <CardDistance value={Math.abs(index - frontIndex)}>
            {renderItem({ item: entries[index], index })}
          </CardDistance>
        </View>
      ))}
    </ScrollView>
  );
}

const gap = 12;
