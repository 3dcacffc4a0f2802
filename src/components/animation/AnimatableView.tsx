/*
 * Renders a View that may make an entrance when it mounts. A single progress value runs once from
 * 0 to 1, and opacity and both shifts are read off it, so they stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, View, type ViewProps } from 'react-native';

import { movesNatively } from '@/platform/motion';
import { type EntranceAnimation, OPACITY_TRANSLATE_ANIMATION_FROM_LEFT } from '@/theme/StyleMetrics';

type Props = ViewProps & {
  /** The place in a list: each item comes in 100 ms after the one before. */
  index?: number;
  delay?: number;
  animationConfig?: EntranceAnimation;
  noAnimation?: boolean;
};

/** Content that fades and slides in. */
export function AnimatableView({ noAnimation = false, ...props }: Props) {
  // Two different component types: changing `noAnimation` later mounts the children anew.
  return noAnimation ? <View {...props} /> : <Entering {...props} />;
}

function Entering({
  index = 1,
  delay = 200,
  animationConfig = OPACITY_TRANSLATE_ANIMATION_FROM_LEFT,
  style,
  ...rest
}: Props) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // With the defaults it waits 200 + 2 * 100 = 400 ms; index 0 waits 300 ms.
    const entrance = Animated.timing(progress, {
      toValue: 1,
      delay: delay + (index + 1) * 100,
      useNativeDriver: movesNatively,
    });
    entrance.start();
    return () => entrance.stop();
  }, []);

  const [start, end] = [animationConfig[0], animationConfig[1]];
  // A shift that the configuration leaves out counts as 0.
  const between = (from = 0, to = 0) => progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const frame = {
    opacity: between(start.opacity, end.opacity),
    transform: [
      { translateX: between(start.translateX, end.translateX) },
      { translateY: between(start.translateY, end.translateY) },
    ],
  };
  // `frame` comes last, so its opacity and transform win over those in `style`.
  return <Animated.View style={[style, frame]} {...rest} />;
}
