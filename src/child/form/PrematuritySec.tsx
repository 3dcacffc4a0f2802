/*
 * Asks about premature birth and shows a week stepper beneath when it is needed: after a yes for a
 * new child, always in the profile. The answer selects the stepper's limits, and NumberInput
 * reports each step straight into the form. In the profile, changing the answer also resets the
 * week, so that the two do not contradict each other.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ChildForm, FULL_TERM } from '@/child/form/childForm';
import { YES, yesNoOptions } from '@/child/form/childOptions';
import { childStyles } from '@/child/form/childStyles';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { NumberInput } from '@/child/form/NumberInput';
import { RadioButtons } from '@/child/form/RadioButtons';
import type { SetAnswer } from '@/child/form/useFormRecord';
import { FormStyle } from '@/components/form/FormStyle';
import type { FormOption } from '@/components/form/options';
import { DefaultText } from '@/components/text/DefaultText';
import { nameScreen } from '@/platform/sessionRecording';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * 36 is the last week that counts as early, and 37 the first on time. FULL_TERM as the upper limit
 * makes NumberInput show its open-ended text there.
 */
const EARLY_WEEKS = { min: 20, max: 36 };
const TERM_WEEKS = { min: 37, max: FULL_TERM };

type Props = {
  form: ChildForm;
  set: SetAnswer;
  /** The profile also asks in which week a child was born who came on time. */
  isEdit?: boolean;
};

export function PrematuritySec({ form: { isPremature, weekBorn }, set, isEdit = false }: Props) {
  // An unanswered question counts as not early. A new child then gets no stepper, while the
  // profile shows one with the term limits.
  const isEarly = isPremature?.value === YES;

  useEffect(() => nameScreen('Add Child - Prematurity'), []);

  // RadioButtons also reports a press on the option already selected, hence the comparison: yes
  // pressed again at week 28 keeps 28. A real change from no to yes in the profile sets 36. For a
  // new child weekBorn is not touched here, whatever the answer.
  const answer = (option: FormOption) => {
    set('isPremature')(option);
    if (isEdit && option.value !== isPremature?.value) {
      set('weekBorn')((option.value === YES ? EARLY_WEEKS : TERM_WEEKS).max);
    }
  };

  return (
    <View style={FormStyle.formContainer}>
      <RadioButtons
        label={CHILD_TEXTS.premature}
        options={yesNoOptions}
        selectedOption={isPremature}
        onSelect={answer}
      />
      {(isEdit || isEarly) && (
        <View style={styles.week}>
          <DefaultText style={FormStyle.formLabel}>{CHILD_TEXTS.weekBorn}</DefaultText>
          <View style={styles.row}>
            <NumberInput
              {...(isEarly ? EARLY_WEEKS : TERM_WEEKS)}
              initialNumber={weekBorn}
              selectedNumber={set('weekBorn')}
              label={CHILD_TEXTS.weeks}
            />
            <DefaultText size={FONT_SIZE.LARGE}>{CHILD_TEXTS.weeks}</DefaultText>
          </View>
        </View>
      )}
      <DefaultText style={childStyles.note}>{CHILD_TEXTS.prematureNote}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  week: { marginVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
