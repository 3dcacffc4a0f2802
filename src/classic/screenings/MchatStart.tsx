/*
 * Shows the text a parent reads before the autism screening, with a button to start it. It keeps
 * no state and starts nothing itself: the screen that holds the sheet passes onStart, which closes
 * the sheet and begins.
 */
import { StyleSheet, View } from 'react-native';

import type { Child } from '@/common/types';
import { childAgeString } from '@/common/utils/dates';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * This and the next text are joined around one sentence that names the child and the age, so each
 * must make sense on its own.
 */
const introduction =
  'We will now begin the MCHAT-R screening. Some parents/caregivers can whip through these questions based on what they’ve observed with their children. Others may require going through the scenarios with their child. Before you begin, we recommend that you set aside 30 minutes to conduct this screening. This screening is most accurate when completed in one session versus breaking it up. If you need more time, we would recommend you restart the screening.';
const howToAnswer =
  'Keep in mind how he/she usually behaves. If you have seen him do the behavior a few times, but he does not usually do it, then please answer no. Please click yes or no for each question.';

/** What to expect of the autism screening, in the sheet before it. */
export function MchatStart({ child, onStart }: { child: Partial<Child>; onStart: () => void }) {
  // The blank line after the introduction comes from the two line breaks in the template.
  // Everything else runs on as one paragraph, so howToAnswer follows the child's age directly. The
  // age is worked out from the date of birth at each render.
  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        MCHAT Screening
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
        {`${introduction}\n\nPlease answer these questions about ${child.firstName} who is ${childAgeString(child.dob)} old. ${howToAnswer}`}
      </DefaultText>
      <ButtonPrimary text="Start Screening" onPress={onStart} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 32 },
  title: { textAlign: 'center' },
  text: { lineHeight: 22 },
});
