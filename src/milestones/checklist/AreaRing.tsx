/*
 * Draws the achieved part of one area as a ring, with the count in the middle and the short name
 * below. A screen reader gets it all as one element, such as "Soc/Emo: 3 of 12".
 */
import { StyleSheet, View } from 'react-native';

import { type AreaColors, shortAreaName } from '@/components/milestone/areas';
import { Ring } from '@/components/progress/Ring';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const RADIUS = 32;

type Props = { color: AreaColors; completed: number; total: number };

/** How much of an area is achieved. */
export function AreaRing({ color, completed, total }: Props) {
  // In percent, unlike the share in `AreaHeader`: 3 of 12 gives 25. An area without milestones
  // gets an empty ring, and the cap holds at 100.
  const share = total > 0 ? Math.min((completed * 100) / total, 100) : 0;
  const name = shortAreaName(color.id);

  return (
    <View accessible accessibilityLabel={`${name}: ${completed} of ${total}`} style={styles.area}>
      <Ring share={share} radius={RADIUS} color={color.labelColor} width={10} track={Colors.white} trackWidth={6}>
        <DefaultText size={FONT_SIZE.SMALL}>{`${completed}/${total}`}</DefaultText>
      </Ring>
      <DefaultText size={FONT_SIZE.SMALL} type={FONT_TYPE.MEDIUM}>
        {name}
      </DefaultText>
    </View>
  );
}

/**
 * At least twice the radius wide, here 64, so a short name doesn't make the column narrower than
 * that.
 */
const styles = StyleSheet.create({ area: { alignItems: 'center', gap: 6, minWidth: 2 * RADIUS } });
