/*
 * Draws a one-line bold heading with an optional info icon behind it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_PIXEL_SIZE, FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  sectionTitle?: string;
  /**
   * Goes to the text and not to the row, and is applied last, so a caller's font size or padding
   * wins over the defaults.
   */
  style?: StyleProp<TextStyle>;
  showInfoIcon?: boolean;
  /**
   * Reached only through the icon, so it has no effect unless showInfoIcon is set.
   */
  onShowSecInfo?: () => void;
};

/** The title line of the home's sections; it leaves room for what stands beside it. */
export function HomeSectionsTitle({ sectionTitle = '', style, showInfoIcon = false, onShowSecInfo }: Props) {
  return (
    <View style={styles.row}>
      <DefaultText
        lines={1}
        type={FONT_TYPE.BOLD}
        size={FONT_PIXEL_SIZE.XX_LARGE}
        accessibilityRole="header"
        style={[styles.title, style]}
      >
        {sectionTitle}
      </DefaultText>
      {showInfoIcon && (
        <ImageIcon
          source={ImageIconFiles.INFO}
          size={FONT_SIZE.REGULAR}
          onPress={onShowSecInfo}
          accessibilityLabel={`About: ${sectionTitle}`}
        />
      )}
    </View>
  );
}

/**
 * Both the row and the text may shrink, so a long title is cut short before it pushes the icon or
 * a neighbour out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 },
  title: { flexShrink: 1 },
});
