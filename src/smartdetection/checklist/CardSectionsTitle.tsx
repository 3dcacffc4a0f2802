/*
 * Draws a section's icon and its title side by side in a row, with the smart detection icon unless
 * another is given.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { sectionTitle?: string; Icon?: typeof ImageIconFiles.SMART_DETECTION };

export function CardSectionsTitle({ sectionTitle = '', Icon = ImageIconFiles.SMART_DETECTION }: Props) {
  return (
    <View style={styles.row}>
      <Icon />
      <DefaultText lines={1} size={FONT_SIZE.SMALL} color={Colors.white}>
        {sectionTitle}
      </DefaultText>
    </View>
  );
}

/**
 * The row may shrink, so that a long title gives way to what stands beside it, such as a badge.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 2 } });
