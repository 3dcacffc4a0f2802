/*
 * Shows a fixed short text in white on a green pill. It takes no props and checks nothing, so
 * whoever renders it decides whether the milestone is new.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Marks a milestone that was seen for the first time. */
export function NewBadge() {
  return (
    <View style={styles.badge}>
      <DefaultText size={FONT_SIZE.EXTRA_SMALL} color={Colors.white}>
        {smartTexts.confirm.isNew}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10, backgroundColor: Colors.themeGreen },
});
