/*
 * Draws one pressable box with an icon and a title; the caller decides what a press does, and the
 * title doubles as the label for screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props = { title: string; icon: ReactNode; onPressBox: () => void };

export function SmartNextStepsContent({ title, icon, onPressBox }: Props) {
  return (
    <Touchable onPress={onPressBox} accessibilityLabel={title} style={styles.box}>
      {icon}
      <DefaultText lines={2} color={Colors.themeGreen} style={styles.title}>
        {title}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The title's flex gives it the width left beside the icon, so long titles wrap within the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.themeGreen,
    backgroundColor: Colors.white,
  },
  title: { flex: 1, lineHeight: 20 },
});
