/*
 * Turns a card around its vertical axis and swaps the face halfway. One animated value holds the
 * angle: it runs from 0 to 90, where the card is seen edge-on, the face is exchanged, and the
 * value jumps to -90 and springs back to 0. With reduced motion the face is swapped at once.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { movesNatively } from '@/platform/motion';
import { useReducedMotion } from '@/platform/useReducedMotion';

type Props = {
  isFlipped: boolean;
  front: ReactNode;
  back: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const EDGE_ON = 90;

/** A card with two faces. It turns to its edge, shows the other face and turns on; each face has its own height. */
export function FlipCard({ isFlipped, front, back, style }: Props) {
  const isReduced = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));
  const [isBackShown, setBackShown] = useState(isFlipped);
  // The side last turned to. It starts equal to the prop, so the effect's first run on mount turns
  // nothing.
  const shown = useRef(isFlipped);

  // As an effect event it reads the current motion setting, yet a change of that setting alone
  // doesn't run the effect.
  const flip = useEffectEvent(() => {
    if (shown.current === isFlipped) return;
    shown.current = isFlipped;
    if (isReduced) return setBackShown(isFlipped);
    Animated.timing(turn, { toValue: EDGE_ON, duration: 150, useNativeDriver: movesNatively }).start(() => {
      setBackShown(isFlipped);
      // The jump to the opposite edge is unseen, and lets the second half go on in the same
      // direction instead of turning back.
      turn.setValue(-EDGE_ON);
      Animated.spring(turn, { toValue: 0, friction: 10, useNativeDriver: movesNatively }).start();
    });
  });
  useEffect(() => flip(), [isFlipped]);

  const rotateY = turn.interpolate({ inputRange: [-EDGE_ON, EDGE_ON], outputRange: ['-90deg', '90deg'] });
  return (
    <Animated.View style={[style, { transform: [{ perspective: 1000 }, { rotateY }] }]}>
      {isBackShown ? back : front}
    </Animated.View>
  );
}
