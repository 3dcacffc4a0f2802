import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Gradient } from '@/platform/Gradient';
import { Colors } from '@/theme/Colors';

type Props = PropsWithChildren<{
  gradientColors?: readonly string[];
  /** A place between `startY` and `endY` for each colour. */
  locations?: readonly number[];
  /** Where the run of colours begins and ends, as shares of the height. */
  startY?: number;
  endY?: number;
  gradContainer?: StyleProp<ViewStyle>;
  gradStyle?: StyleProp<ViewStyle>;
}>;

const greens = [Colors.pillGreenDark, Colors.darkTealGreen, Colors.pinegreen, Colors.pinegreen];

/** The green that fills a page of the personalisation. */
export function LinearGradientCard({
  gradientColors = greens,
  locations = [0.0589, 0.591, 0.9969, 0.9969],
  startY = 0.001,
  endY = 0.6,
  gradContainer,
  gradStyle,
  children,
}: Props) {
  const placeOf = (index: number) => startY + locations[index] * (endY - startY);
  const [first, second, ...others] = gradientColors.map((color, index) => [color, placeOf(index)] as const);

  return (
    <View style={styles.ground}>
      <View style={[styles.container, gradContainer]}>
        <Gradient stops={[first, second, ...others]} style={[styles.gradient, gradStyle]}>
          {children}
        </Gradient>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Shows behind the round corners. */
  ground: { flex: 1, backgroundColor: Colors.pinegreen },
  container: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  gradient: { flex: 1 },
});
