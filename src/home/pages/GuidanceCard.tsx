/*
 * Draws a pressable row with a large picture on one side and a small icon above a label on the
 * other; what a press does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * All props are optional: missing pictures fall back to the hospital and search images, and
 * without bgColor the card has no background of its own.
 */
type Props = {
  label?: string;
  onClick?: () => void;
  icon?: PictureSource;
  iconRight?: PictureSource;
  bgColor?: string;
};

export function GuidanceCard({
  label = '',
  onClick,
  icon = ImageIconFiles.HOSPITAL,
  iconRight = ImageIconFiles.SEARCH_LOGO,
  bgColor,
}: Props) {
  // The label is both the visible text and the name read by a screen reader, so an empty one
  // leaves the card unnamed.
  return (
    <Touchable onPress={onClick} accessibilityLabel={label} style={[styles.card, { backgroundColor: bgColor }]}>
      <Picture source={icon} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Picture source={iconRight} resizeMode="contain" style={styles.icon} />
        <DefaultText size={FONT_SIZE.LARGE} style={styles.label}>
          {label}
        </DefaultText>
      </View>
    </Touchable>
  );
}

/**
 * The words keep at least 120, so when the row has 280 inside its borders the picture gives way
 * from 180 to 160.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Colors.graphPillGreen,
    overflow: 'hidden',
  },
  // Narrower on a small phone, which needs the room for the label.
  picture: { width: 180, height: 100, flexShrink: 1 },
  words: { flex: 1, minWidth: 120, alignItems: 'center', gap: 6, padding: 8 },
  icon: { width: 40, height: 40 },
  label: { textAlign: 'center' },
});
