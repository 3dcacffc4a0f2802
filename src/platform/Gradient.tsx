import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type GradientProps = PropsWithChildren<{
  /** From top to bottom, each with its place between 0 and 1. */
  stops: readonly [Stop, Stop, ...Stop[]];
  style?: StyleProp<ViewStyle>;
}>;

type Stop = readonly [color: string, place: number];

/** A view filled with a vertical run of colours. */
export function Gradient({ stops, style, children }: GradientProps) {
  const [first, second, ...others] = stops;
  return (
    <LinearGradient
      colors={[first[0], second[0], ...others.map(([color]) => color)]}
      locations={[first[1], second[1], ...others.map(([, place]) => place)]}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
