/*
 * Lays out the text part of an activity: who reviewed it, what is needed, how it goes and a fixed
 * note for the parent. It keeps no state; what is shown follows from the activity passed in.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import type { DetailedActivity } from '@/library/activities/types';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What an activity needs and how it goes, and who has looked it over. */
export function Instructions({ activity }: { activity: DetailedActivity }) {
  // The note's text is a string in braces because JSX would trim the space at its start, which
  // separates it from "Note:".
  return (
    <View style={styles.section}>
      <Clinician activity={activity} />
      <Text heading="You’ll need:">{activity.materials}</Text>
      <Text heading="Instruction:">{activity.description}</Text>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.note}>
        <DefaultText>Note:</DefaultText>
        {
          ' Any time you spend on your child’s development counts. If your baby loses interest in the activity (babies’ attention span may be short), don’t force it and try something else or resume later in the day. '
        }
      </DefaultText>
    </View>
  );
}

/**
 * Without a reviewer nothing is drawn, and the dividing line goes too, since it is the bottom
 * border of this view.
 */
function Clinician({ activity: { reviewingClinician } }: { activity: DetailedActivity }) {
  if (!reviewingClinician) return null;
  const { name, designation, displayPicture } = reviewingClinician;
  // The name is nested in the sentence, so it wraps with the words around it and differs in weight
  // alone.
  return (
    <View style={styles.clinician}>
      <Picture source={{ uri: displayPicture }} style={styles.portrait} />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.reviewed}>
        {'Medically reviewed by '}
        <DefaultText type={FONT_TYPE.BOLD}>{name}</DefaultText>
        {`, ${designation ?? ''}`}
      </DefaultText>
    </View>
  );
}

/**
 * Local to these instructions, not the Text of React Native. The heading is shown even when there
 * is no text under it.
 */
function Text({ heading, children }: { heading: string; children?: string | null }) {
  return (
    <View style={styles.text}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.LARGE}>
        {heading}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.paragraph}>
        {children}
      </DefaultText>
    </View>
  );
}

/**
 * The portrait's radius is half of its 28 points. The flex on the reviewer's sentence makes it
 * wrap beside the portrait instead of running out of the row.
 */
const styles = StyleSheet.create({
  section: { gap: 24, paddingHorizontal: 16 },
  clinician: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
  },
  portrait: { width: 28, height: 28, borderRadius: 14 },
  reviewed: { flex: 1, lineHeight: 20 },
  text: { gap: 8 },
  paragraph: { lineHeight: 22 },
  note: { padding: 16, borderRadius: 8, lineHeight: 21, backgroundColor: Colors.inputBackground },
});
