/*
 * Draws the flagged answers of a section in one of three ways. Milestones get a coloured bar with
 * a badge on the chosen step, parent concerns get a fixed scale of options with the notes below,
 * and other questions bring their own options. The last two share one read-only list of options.
 * In all three the chosen answer is found by comparing label texts, so the fixed labels here have
 * to match those of the loaded options exactly.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { type Answer, chosenOptions, type FlaggedQuestion, type Option } from '@/reports/swyc/flaggedAnswers';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The text is at once the legend, the key and what the chosen label is compared with. A change in
 * spelling or case, such as "Very much", would leave the bar without its badge. The order is that
 * of the segments from left to right.
 */
const devData = [
  { text: 'Not yet', color: Colors.themeRed },
  { text: 'Somewhat', color: Colors.themeYellow },
  { text: 'Very Much', color: Colors.loaderBg },
];
/**
 * The full scale is spelled out here so that the steps that were not chosen are shown too; the
 * answer supplies only the chosen ones.
 */
const concernScale: Option[] = [{ label: 'Not at all' }, { label: 'Somewhat' }, { label: 'Very Much' }];

/**
 * Raises the first letter and leaves the rest as it is: "waves goodbye" becomes "Waves goodbye".
 * Missing text gives an empty string.
 */
const sentence = (text?: string | null) => (text ?? '').charAt(0).toUpperCase() + (text ?? '').slice(1);

/** Milestones that the child doesn't show yet, each on the scale of the answers. */
export function DevSectionResponse({ failedDevQuestions }: { failedDevQuestions: readonly Answer[] }) {
  return (
    <View style={styles.list}>
      <View style={styles.legend}>
        {devData.map(({ text, color }) => (
          <View key={text} style={styles.step}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.SMALL} color={Colors.textCol}>
              {text}
            </DefaultText>
          </View>
        ))}
      </View>
      {failedDevQuestions.map(answer => {
        // Only the first chosen option counts. Each answer passed in must have one, because its
        // label is read straight away for the bar.
        const [chosen] = chosenOptions(answer);
        return (
          <View key={answer.id} style={styles.question}>
            <DefaultText style={styles.text}>{sentence(answer.question?.text)}</DefaultText>
            <View style={styles.bar} accessible accessibilityLabel={chosen.label ?? ''}>
              {devData.map(({ text, color }) => (
                <View key={text} style={[styles.segment, { backgroundColor: color }]}>
                  {text === chosen.label && (
                    <View style={[styles.badge, { borderColor: color }]}>
                      <DefaultText size={FONT_SIZE.SMALL}>{chosen.value}</DefaultText>
                    </View>
                  )}
                </View>
              ))}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/** What the parent worries about, with the notes that were written to it. */
export function ParentSectionResponse({ failedParentQuestions }: { failedParentQuestions: readonly Answer[] }) {
  // Notes are drawn only if they have text, so an empty one leaves no blank box.
  return (
    <View style={styles.list}>
      {failedParentQuestions.map(answer => (
        <View key={answer.id} style={styles.question}>
          <DefaultText style={styles.text}>{sentence(answer.question?.text)}</DefaultText>
          <Options options={concernScale} chosen={chosenOptions(answer)} />
          {answer.moreNotes?.text ? (
            <DefaultText type={FONT_TYPE.REGULAR} style={styles.note}>
              {answer.moreNotes.text}
            </DefaultText>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * Each question comes with its options and the chosen ones already joined. Its text serves as the
 * key, so the texts in one list have to differ.
 */
type FamilyProps = { filterFailedFamOrEmoQuestion: readonly FlaggedQuestion[] };

/**
 * The closing advice stands below the list and is drawn even when no question is in it.
 */
export function FamilySectionResponse({ filterFailedFamOrEmoQuestion: questions }: FamilyProps) {
  return (
    <View style={styles.list}>
      {questions.map(({ text, options, chosen }) => (
        <View key={text} style={styles.question}>
          <DefaultText style={styles.text}>{sentence(text)}</DefaultText>
          <Options options={options} chosen={chosen} />
        </View>
      ))}
      <DefaultText style={styles.text} color={Colors.themeRed}>
        Consider bringing up your concern(s) with your physician. Also, see Next Steps below for additional resources.
      </DefaultText>
    </View>
  );
}

/**
 * Shows a past answer and takes no input: each option is announced as a disabled checkbox, checked
 * or not. Several can be chosen at once.
 */
function Options({ options, chosen }: { options: readonly Option[]; chosen: readonly Option[] }) {
  return (
    <View style={styles.options}>
      {options.map(({ label }) => {
        // Compares labels and not objects, since the fixed scale and the loaded answer hold
        // separate objects. If the answer has "Somewhat", the second step of the concern scale is
        // marked.
        const isChosen = chosen.some(option => option.label === label);
        // One colour for the border, the filling and the label, so that the three can't drift
        // apart.
        const color = isChosen ? Colors.themeRed : Colors.textCol;
        return (
          <View
            key={label}
            accessible
            accessibilityRole="checkbox"
            accessibilityLabel={label ?? ''}
            aria-checked={isChosen}
            aria-disabled
            style={styles.option}
          >
            <View style={[styles.mark, { borderColor: color }, isChosen && { backgroundColor: color }]} />
            <DefaultText type={isChosen ? FONT_TYPE.BOLD : FONT_TYPE.REGULAR} color={color} style={styles.label}>
              {label}
            </DefaultText>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Two options fit in a row at half the width each, so a third wraps to the next one. The space
 * between the columns is padding inside the option, because a column gap would push two halves
 * past the full width and leave one per row. The badge is a circle through a radius of half its
 * size, and the bar sets no overflow that would cut it off.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  question: { gap: 12 },
  text: { fontFamily: FONT_TYPE.BOLD, lineHeight: 20 },
  bar: { flexDirection: 'row', height: 8, marginVertical: 8, borderRadius: 10 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: FONT_SIZE.XX_LARGE,
    height: FONT_SIZE.XX_LARGE,
    borderRadius: FONT_SIZE.XX_LARGE / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  option: { width: '50%', flexDirection: 'row', gap: 8, paddingRight: 8 },
  mark: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, marginTop: 2 },
  label: { flex: 1, lineHeight: 20 },
  note: { borderRadius: 8, padding: 12, lineHeight: 20, backgroundColor: Colors.nextStepBox },
});
