/*
 * Draws a heading and, unless switched off, a pressable pill at the other end of the row. The
 * title may shrink, so a long one wraps or is cut rather than pushing the pill out of the row.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  sectionTitle?: string;
  headerStyle?: StyleProp<TextStyle>;
  /**
   * The pill shows unless this is false, whether or not `onClick` is given.
   */
  showRightText?: boolean;
  /**
   * Also opens the label for screen readers, which tells several pills on one screen apart: "View
   * All: Articles".
   */
  rightText?: string;
  onClick?: () => void;
};

export function SectionTitle({
  sectionTitle = '',
  headerStyle,
  showRightText = true,
  rightText = 'View All',
  onClick,
}: Props) {
  return (
    <View style={styles.row}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE} style={[styles.title, headerStyle]}>
        {sectionTitle}
      </DefaultText>
      {showRightText && (
        <Touchable
          onPress={onClick}
          accessibilityLabel={`${rightText}: ${sectionTitle}`}
          reach={10}
          style={styles.pill}
        >
          <DefaultText type={FONT_TYPE.MEDIUM} size={FONT_SIZE.SMALL} color={Colors.white}>
            {rightText}
          </DefaultText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 22, backgroundColor: Colors.themeGreen1 },
});
