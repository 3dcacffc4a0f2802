/*
 * Shows a fixed title and text from `smartTexts.detected`, with no props or state, as the contents
 * of the sheet that `CommonTitle` opens. The paragraphs are joined by a blank line into one text
 * element, so their number can change without touching the layout.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { title, paragraphs } = smartTexts.detected;

/** What the parent's answers to detected milestones are for. */
export function SmartMilestonesDetectedInfo() {
  return (
    <View style={styles.block}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE} style={styles.title}>
        {title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {paragraphs.join('\n\n')}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, paddingTop: 8, paddingBottom: 70 },
  title: { textAlign: 'center', textTransform: 'capitalize' },
  text: { lineHeight: 22 },
});
