/*
 * Draws a circle with the child's name and the total of caregivers, and a button for a group at
 * each corner of the square around it. The counts drive all that varies: `litSides` turns them
 * into the colours of the four border sides, their sum is the total, and each corner picks its
 * picture by its own count. A tap hands the group to the parent, which decides where to go.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { type CareCounts, type CareGroup, careGroups, litSides } from '@/caregivers/circle/careGroups';
import { circleTexts } from '@/caregivers/circle/circleTexts';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { firstName: string; counts: CareCounts; onPress: (group: CareGroup) => void };

/** The child in the middle, the four groups at the corners. */
export function CareRing({ firstName, counts, onPress }: Props) {
  // Follows the window, so it changes when the window does. A width of 390 gives a ring of 278 and
  // corners of 75, since 0.3 × 278 = 83.4 is above the cap; a width of 320 gives 208 and 62.4.
  const diameter = useWindowDimensions().width - 112;
  // On the smallest phones the words need the room.
  const size = Math.min(75, diameter * 0.3);
  const lit = litSides(counts);
  const colorOf = (isLit: boolean) => (isLit ? Colors.themeGreen : Colors.themeGreenLight);
  // React Native colours the four sides of a border separately, so a single round view can show
  // which groups have somebody.
  const sides = {
    borderTopColor: colorOf(lit.top),
    borderRightColor: colorOf(lit.right),
    borderBottomColor: colorOf(lit.bottom),
    borderLeftColor: colorOf(lit.left),
  };
  const corner = { counts, onPress, size };
  // Sums whatever keys `counts` has, so a group added there is included without a change here.
  const total = Object.values(counts).reduce((sum, count) => sum + count, 0);

  return (
    <View style={[styles.square, { width: diameter, height: diameter }]}>
      <View style={[styles.ring, { borderRadius: diameter / 2 }, sides]}>
        <DefaultText isSensitive size={FONT_SIZE.XX_LARGE} color={Colors.themeGreen} style={styles.name} lines={2} fits>
          {circleTexts.careCircle(firstName)}
        </DefaultText>
        <DefaultText>{circleTexts.total(total)}</DefaultText>
      </View>
      <Corner group="parents" {...corner} />
      <Corner group="clinics" {...corner} />
      <Corner group="daycare" {...corner} />
      <Corner group="family" {...corner} />
    </View>
  );
}

type CornerProps = { group: CareGroup } & Pick<Props, 'counts' | 'onPress'> & { size: number };

/**
 * Looks up both the texts and the position by the group's key: a new group needs an entry in
 * `careGroups` and a style of the same name below. With a count of 0 the empty picture shows, yet
 * the button still works, so the group can be opened to invite somebody. The label speaks the name
 * and count, which the picture alone can't tell a screen reader.
 */
function Corner({ group, counts, onPress, size }: CornerProps) {
  const { name, picture, emptyPicture } = careGroups[group];
  return (
    <Touchable
      onPress={() => onPress(group)}
      accessibilityLabel={circleTexts.count(name, counts[group])}
      style={[styles.corner, styles[group]]}
    >
      <Picture source={counts[group] > 0 ? picture : emptyPicture} style={{ width: size, height: size }} />
    </Touchable>
  );
}

/**
 * The corners are positioned absolutely within the square and rendered after the ring, so they lie
 * on top of it and take no room from it.
 */
const styles = StyleSheet.create({
  square: { alignSelf: 'center' },
  ring: { flex: 1, borderWidth: 8, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  name: { textAlign: 'center', lineHeight: 32 },
  corner: { position: 'absolute' },
  parents: { top: 0, left: 0 },
  clinics: { top: 0, right: 0 },
  daycare: { bottom: 0, left: 0 },
  family: { bottom: 0, right: 0 },
});
