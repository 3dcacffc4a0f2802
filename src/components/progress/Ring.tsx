import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /** 0 to 100 */
  share: number;
  text: string;
  radius: number;
  stroke: number;
  color: string;
  track?: string;
  textColor?: string;
  textSize?: number;
};

/** A share of the whole, as the arc of a ring and in words. */
export function Ring({
  share,
  text,
  radius,
  stroke,
  color,
  track = 'rgba(0, 0, 0, 0.1)',
  textColor,
  textSize = FONT_SIZE.SMALL,
}: Props) {
  const size = 2 * radius;
  const lineRadius = radius - stroke / 2;
  const length = 2 * Math.PI * lineRadius;
  const circle = { cx: radius, cy: radius, r: lineRadius, fill: 'none', strokeWidth: stroke };

  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.line}>
        <Circle {...circle} stroke={track} />
        {share > 0 && <Circle {...circle} stroke={color} strokeDasharray={[(length * share) / 100, length]} />}
      </Svg>
      <DefaultText size={textSize} color={textColor}>
        {text}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  /** From the top, as a clock does. */
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
