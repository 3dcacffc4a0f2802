/*
 * Shows a heading with a longer text below it, which scrolls when it does not fit.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FormStyle } from '@/components/form/FormStyle';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { heading: string; feedbackText: string };

export function InfoModal({ heading, feedbackText }: Props) {
  // The heading stands outside the scroll view, so it stays in sight while the text moves.
  return (
    <View style={styles.content}>
      <DefaultText accessibilityRole="header" style={[FormStyle.formLabel, styles.heading]}>
        {heading}
      </DefaultText>
      <ScrollView>
        <DefaultText type={FONT_TYPE.REGULAR} size={16} color={Colors.textCol} style={styles.text}>
          {feedbackText}
        </DefaultText>
      </ScrollView>
    </View>
  );
}

/**
 * The margin under the text scrolls with it and leaves room after the last line.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 10 },
  heading: { color: Colors.textPrimary, marginBottom: 16 },
  text: { lineHeight: 24, marginBottom: 30 },
});
