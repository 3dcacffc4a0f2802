import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = {
  /** 0 to 100 */
  share: number;
  radius: number;
  color?: string;
  width: number;
  /** The whole round, behind the share. */
  track?: string;
  trackWidth?: number;
  /** The words in the middle. */
  children: ReactNode;
};

/** A share of the whole as an arc, from the top as on a clock. */
export function Ring({
  share,
  radius,
  color,
  width,
  track = 'rgba(0, 0, 0, 0.1)',
  trackWidth = width,
  children,
}: Props) {
  const size = 2 * radius;
  const lineRadius = radius - Math.max(width, trackWidth) / 2;
  const length = 2 * Math.PI * lineRadius;
  const circle = { cx: radius, cy: radius, r: lineRadius, fill: 'none' };

  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.line}>
        <Circle {...circle} stroke={track} strokeWidth={trackWidth} />
        {share > 0 && (
          <Circle {...circle} stroke={color} strokeWidth={width} strokeDasharray={[(length * share) / 100, length]} />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
