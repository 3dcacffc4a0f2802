import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { type AreaColors, shortAreaName } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const RADIUS = 32;
const FILLED = 10;
const REST = 6;

/** The middle of the line, so that its thicker part ends at the radius. */
const LINE_RADIUS = RADIUS - FILLED / 2;
const LENGTH = 2 * Math.PI * LINE_RADIUS;

type Props = { color: AreaColors; completed: number; total: number };

/** How much of an area is achieved. */
export function AreaRing({ color, completed, total }: Props) {
  const share = total > 0 ? Math.min(completed / total, 1) : 0;
  const name = shortAreaName(color.id);
  const circle = { cx: RADIUS, cy: RADIUS, r: LINE_RADIUS, fill: 'none' };

  return (
    <View accessible accessibilityLabel={`${name}: ${completed} of ${total}`} style={styles.area}>
      <View style={styles.ring}>
        <Svg width={2 * RADIUS} height={2 * RADIUS} style={styles.line}>
          <Circle {...circle} stroke={Colors.white} strokeWidth={REST} />
          {share > 0 && (
            <Circle
              {...circle}
              stroke={color.labelColor}
              strokeWidth={FILLED}
              strokeDasharray={`${share * LENGTH} ${LENGTH}`}
            />
          )}
        </Svg>
        <DefaultText size={FONT_SIZE.SMALL}>{`${completed}/${total}`}</DefaultText>
      </View>
      <DefaultText size={FONT_SIZE.SMALL} type={FONT_TYPE.MEDIUM}>
        {name}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 6, minWidth: 2 * RADIUS },
  ring: { width: 2 * RADIUS, height: 2 * RADIUS, alignItems: 'center', justifyContent: 'center' },
  /** From the top, as a clock does. */
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
