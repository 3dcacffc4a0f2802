/*
 * Provides the coloured, pressable row for a news banner and the arrow that can stand in it; the
 * caller supplies the colour, the content and the action.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';

type Props = { color: string; onPress: () => void; children: ReactNode };

/** One line of the service's news across the screen. */
export function BannerStrip({ color, onPress, children }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.strip, { backgroundColor: color }]}>
      {children}
    </Touchable>
  );
}

/**
 * Uses the round back icon, turned by half a circle in `styles.forward` so that it points forward.
 */
export function ForwardChevron() {
  return <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} resizeMode="contain" style={styles.forward} />;
}

const styles = StyleSheet.create({
  strip: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  forward: { width: 20, height: 20, transform: [{ rotate: '180deg' }] },
});
