import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Animation, Piece } from '@/components/animation/Animations';
import { movesNatively } from '@/platform/motion';
import { Picture } from '@/platform/Picture';
import { useReducedMotion } from '@/platform/useReducedMotion';

type Props = {
  source: Animation;
  onFinishPlaying?: () => void;
  /** Its place; without any it covers what it lies in. */
  styles?: StyleProp<ViewStyle>;
};

/** Plays a celebration once. For who wants less motion its pieces stand still for as long. */
export function LottieAnimation({ source, onFinishPlaying, styles: place }: Props) {
  const isReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(() => onFinishPlaying?.());

  const play = useEffectEvent(() => {
    progress.setValue(isReduced ? STILL : 0);
    const playing = Animated.timing(progress, {
      toValue: isReduced ? STILL : 1,
      duration: source.duration,
      easing: Easing.linear,
      // Lists go on drawing their cards meanwhile.
      isInteraction: false,
      useNativeDriver: movesNatively,
    });
    playing.start(({ finished }) => finished && finish());
    return () => playing.stop();
  });
  useEffect(() => (isReduced === undefined ? undefined : play()), [isReduced]);

  return (
    <View style={[styles.area, place]} aria-hidden>
      {source.pieces.map((piece, index) => (
        <Flying key={index} piece={piece} progress={progress} />
      ))}
    </View>
  );
}

/** The moment at which the pieces are well apart and still whole. */
const STILL = 0.5;

/** Along its own time, which begins with the piece. */
const steps = [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1];

/** How far each kind has come at a step: paper floats down, sparks and hearts are thrown and slow down. */
const way = {
  strip: (at: number) => at * (0.6 + 0.4 * at),
  spark: (at: number) => 1 - (1 - at) ** 3,
  heart: (at: number) => 1 - (1 - at) ** 2,
};
const SWINGS = 2;
/** What is thrown falls a little in the end. */
const DROP = 24;

function Flying({ piece, progress }: { piece: Piece; progress: Animated.Value }) {
  const { shape, left, top, to, size, color, turns = 0, sway = 0, from = 0 } = piece;
  const along = (valueAt: (at: number) => number) =>
    progress.interpolate({
      inputRange: steps.map(step => from + step * (1 - from)),
      outputRange: steps.map(valueAt),
      extrapolate: 'clamp',
    });
  const turned = (by: number) =>
    progress.interpolate({ inputRange: [from, 1], outputRange: ['0deg', `${360 * by}deg`], extrapolate: 'clamp' });

  const opacity = along(at => Math.min(1, at * 8, (1 - at) * 3));
  const transform = [
    { translateX: along(at => to.x * way[shape](at) + sway * Math.sin(2 * Math.PI * SWINGS * at)) },
    { translateY: along(at => to.y * way[shape](at) + (shape === 'spark' ? DROP * at * at : 0)) },
    { rotate: turned(turns / 2) },
    // Paper shows its edge while it tumbles.
    { rotateX: turned(turns) },
    { scale: shape === 'heart' ? along(at => Math.min(1, 0.4 + 3 * at)) : 1 },
  ];
  const place = { left: `${100 * left}%`, top: `${100 * top}%` } as const;

  return (
    <Animated.View style={[styles.piece, place, { opacity, transform }]}>
      {shape === 'heart' ? (
        <Picture source={ImageIconFiles.FAVOURITE} resizeMode="contain" style={{ width: size, height: size }} />
      ) : (
        <View
          style={{
            width: size,
            height: shape === 'strip' ? size * 1.8 : size,
            borderRadius: shape === 'strip' ? 1 : size / 2,
            backgroundColor: color,
          }}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  piece: { position: 'absolute' },
});
