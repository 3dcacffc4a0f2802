/*
 * Frames a full trend with a heading above it, and a hint about scrolling and the disclaimer
 * below. The trend itself is handed in as children, so the page knows nothing of its data.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The whole of what a card shows the beginning of. */
export function TrendPage({ children }: { children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.centred} accessibilityRole="header">
        Trend By Age group
      </DefaultText>
      {children}
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} style={styles.centred}>
        Scroll right to left to see full trend
      </DefaultText>
      <View style={styles.foot}>
        <Disclaimer />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches short content to the height of the page, which gives the automatic margin
 * of `foot` room to push the disclaimer to the lower edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.themeGreenLight },
  content: { flexGrow: 1, gap: 16, paddingTop: 20 },
  centred: { textAlign: 'center' },
  foot: { marginTop: 'auto', backgroundColor: Colors.white },
});
