/*
 * Draws the answers for one milestone as a row of radio buttons, with a link below that opens a
 * sheet for asking a question. The chosen answer belongs to the caller: a press only reports the
 * new status, and the mark moves when selectedOption comes back changed. The sheet's open state
 * and the text of the question are kept here, and the text is handed down to UnsureAboutResults.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { confirmingChoices, type MilestoneStatus } from '@/components/milestone/answerMeanings';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { UnsureAboutResults } from '@/smartdetection/results/UnsureAboutResults';
import { smartTexts } from '@/smartdetection/smartTexts';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const texts = smartTexts.confirm;

type Props = {
  /** The milestone, for screen readers. */
  name: string;
  /**
   * Null, undefined or a status that is not among confirmingChoices leaves every button unmarked.
   */
  selectedOption?: number | null;
  setSelectedOption: (status: MilestoneStatus) => void;
};

/** How often the child shows what was seen, and a way to doubt it. */
export function SmartCarouselOptions({ name, selectedOption, setSelectedOption }: Props) {
  // Any gender other than MALE, a missing one included, gives false and so the other wording of
  // the question.
  const isBoy = useStoreState(state => state.child.gender) === Enums.Gender.MALE;
  // Closing the sheet only sets this back to false; a question half written is still there when it
  // is opened again in the same card.
  const [isAsking, setAsking] = useState(false);
  /** Outlives the sheet, which a thumb closes by mistake. */
  const [question, setQuestion] = useState('');

  return (
    <View style={styles.block}>
      <DefaultText>{texts.question(isBoy)}</DefaultText>
      <View role="radiogroup" aria-label={`${texts.question(isBoy)} ${name}`} style={styles.row}>
        {confirmingChoices.map(({ label, value }) => {
          // The comparison is strict, so the status must be the same number as the choice's value.
          // The flag also guards the press: choosing the marked answer again reports nothing, and
          // so does not start another save.
          const isChosen = value === selectedOption;
          return (
            <Touchable
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              accessibilityLabel={label}
              onPress={() => !isChosen && setSelectedOption(value)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <DefaultText color={isChosen ? Colors.white : Colors.themeGreen}>{label}</DefaultText>
            </Touchable>
          );
        })}
      </View>
      <Touchable onPress={() => setAsking(true)} accessibilityLabel={texts.unsure} style={styles.unsure}>
        <DefaultText color={Colors.themeGreen}>{texts.unsure}</DefaultText>
      </Touchable>
      <QMActionSheet open={isAsking} onClose={() => setAsking(false)} accessibilityLabel={texts.unsure}>
        <UnsureAboutResults question={question} setQuestion={setQuestion} />
      </QMActionSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10 },
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 10 },
  option: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.themeGreen,
    backgroundColor: Colors.white,
  },
  chosen: { backgroundColor: Colors.themeGreen },
  unsure: { minHeight: 44, justifyContent: 'center' },
});
