/*
 * Runs one `progress` value from 0 to 1 over the duration of the source, and each piece derives
 * its own path, turn and fade from it. Playback waits until the motion setting is known; until
 * then the value is 0 and the pieces are transparent. `onFinishPlaying` is called after a full
 * run, not after one cut short by unmounting or a changed setting.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Animation, Piece } from '@/components/celebration/Animations';
import { Picture } from '@/platform/Picture';
import { isWeb } from '@/platform/system';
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
    // With less motion the value goes from `STILL` to `STILL`: nothing moves, but the timer takes
    // the full duration and `finish` still comes at its end.
    progress.setValue(isReduced ? STILL : 0);
    const playing = Animated.timing(progress, {
      toValue: isReduced ? STILL : 1,
      duration: source.duration,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    });
    // Stopping reports `finished` as false, which keeps the cleanup from calling `finish`.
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

function Flying({ piece, progress }: { piece: Piece; progress: Animated.Value }) {
  const { shape, left, top, to, size, color, turns = 0, from = 0 } = piece;
  // A piece with a `from` of 0.2 waits at its start for the first fifth, then covers its whole way
  // in the rest.
  const own = (outputRange: number[] | string[]) =>
    progress.interpolate({ inputRange: [from, 1], outputRange, extrapolate: 'clamp' });
  // The fade is measured in the piece's own time: a `from` of 0.5 gives the stops 0.5, 0.55, 0.8
  // and 1. For a `from` of 0 they are 0, 0.1, 0.6 and 1, so `STILL` falls where it is opaque.
  const opacity = progress.interpolate({
    inputRange: [from, from + 0.1 * (1 - from), from + 0.6 * (1 - from), 1],
    outputRange: [0, 1, 1, 0],
    extrapolate: 'clamp',
  });
  const transform = [
    { translateX: own([0, to.x]) },
    { translateY: own([0, to.y]) },
    { rotate: own(['0deg', `${360 * turns}deg`]) },
  ];
  // `left` and `top` are fractions of the area, so 0.25 becomes 25%; `to` is added to that as an
  // offset in layout units.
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
