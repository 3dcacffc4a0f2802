import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { fingerReach, Touchable } from '@/components/button/Touchable';
import { Colors } from '@/theme/Colors';
import { responsivePercentage } from '@/theme/responsive';

export const CIRCLE_SIZE = responsivePercentage(5);

type Props = { color: string; accessibilityLabel: string; onPress: () => void; children: ReactNode };

/** One round control of the top bar. */
export function HeaderCircle({ color, accessibilityLabel, onPress, children }: Props) {
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      reach={fingerReach(CIRCLE_SIZE)}
      style={[styles.circle, { backgroundColor: color }]}
    >
      {children}
    </Touchable>
  );
}

/** The bar lies on a green or darkened ground when it is dark, and on a white one otherwise. */
export const circleColor = (isDark: boolean) => (isDark ? 'rgba(255, 255, 255, 0.20)' : Colors.themeGreen1);

const styles = StyleSheet.create({
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
