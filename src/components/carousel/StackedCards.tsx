/*
 * Shows the entries as a pile in which one animated number, `position`, places all the cards,
 * while the state `front` holds the index that was last chosen. A drag writes `position` directly.
 * Letting go, an arrow key and the `step` handle all end in `goTo`, which updates `front` at once
 * and springs `position` after it. `onMove` therefore comes when the goal is set, and `onRest`
 * when the spring has run out.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { CardDistance } from '@/components/carousel/CardDistance';
import type { CardsProps } from '@/components/carousel/SnapScroll';
import { useArrowKeys } from '@/components/carousel/useArrowKeys';
import { DragView } from '@/platform/DragView';
import { pageMovesUpAndDown } from '@/platform/gestureStyles';
import { movesNatively } from '@/platform/motion';

/** Cards that lie on a pile: a swipe takes the front one away or brings the last one back. */
export function StackedCards<Entry>({
  entries,
  renderItem,
  width,
  cardWidth,
  loops = false,
  canSwipe = true,
  onMove,
  onRest,
  ref,
}: CardsProps<Entry>) {
  const [front, setFront] = useState(0);
  /** Which card is in front; between two whole numbers one of them is on its way. */
  const [position] = useState(() => new Animated.Value(0));

  const goTo = (goal: number) => {
    // With three looping cards, -1 becomes (-1 + 3) % 3 = 2 and 3 becomes 0; without loops both
    // are held at the nearest end.
    const index = loops ? (goal + entries.length) % entries.length : Math.min(Math.max(goal, 0), entries.length - 1);
    if (index !== front) {
      setFront(index);
      onMove?.(index);
    }
    // This also runs when the index stays the same, to bring a half-dragged card back. A spring
    // that is interrupted reports `finished` as false, so `onRest` is skipped for it.
    Animated.spring(position, { toValue: index, bounciness: 0, useNativeDriver: movesNatively }).start(
      ({ finished }) => finished && onRest(index),
    );
  };
  const step = (by: 1 | -1) => goTo(front + by);
  useImperativeHandle(ref, () => ({ step }));

  const last = entries.length - 1;
  // When entries are removed, `front` may point past the end. An empty pile is left alone, as
  // `goTo` would have no index to go to.
  const stayOnPile = useEffectEvent(() => front > last && last >= 0 && goTo(last));
  useEffect(() => void stayOnPile(), [last]);

  const canTurn = canSwipe && entries.length > 1;
  const keys = useArrowKeys(canTurn, step);

  const peek = width - cardWidth;
  return (
    <DragView
      way="sideways"
      enabled={canTurn}
      onMove={({ dx }) => position.setValue(front - dx / width)}
      onEnd={({ dx, vx }) => goTo(Math.abs(dx) > 60 || Math.abs(vx) > 0.5 ? front - Math.sign(dx) : front)}
      style={[pageMovesUpAndDown, { width }]}
      {...keys}
    >
      {entries.map((item, index) => {
        // Five stops of `position`, from three cards before this one to one card after it. With a
        // `width` of 360 and a `cardWidth` of 320, a position of 0.5 puts card 0 at -180 and half
        // faded, and card 1 at 20 with a scale of 0.975.
        const between = (outputRange: number[]) =>
          position.interpolate({
            inputRange: [index - 3, index - 2, index - 1, index, index + 1],
            outputRange,
            extrapolate: 'clamp',
          });
        const place = {
          width: cardWidth,
          zIndex: entries.length - index,
          opacity: between([0, 1, 1, 1, 0]),
          transform: [
            { translateX: between([peek, peek, peek, 0, -width]) },
            { scale: between([0.9, 0.9, 0.95, 1, 1]) },
          ],
        };
        return (
          <Animated.View
            key={index}
            style={[index > 0 && styles.onTop, place]}
            pointerEvents={index === front ? 'auto' : 'none'}
            aria-hidden={index !== front}
          >
            <CardDistance value={Math.abs(index - front)}>{renderItem({ item, index })}</CardDistance>
          </Animated.View>
        );
      })}
    </DragView>
  );
}

/**
 * The first card stays in the layout and gives the pile its height; the others lie over it.
 */
const styles = StyleSheet.create({ onTop: { position: 'absolute', top: 0, left: 0 } });
