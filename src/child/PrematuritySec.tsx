/*
 * Asks whether the child was born early and, where it matters, in which week. The yes/no answer
 * picks the range that the week stepper works in, and in the profile a changed answer also moves
 * the week into that range. Both answers live in form; this component keeps none of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ChildForm, FULL_TERM } from '@/child/childForm';
import { type ChildOption, YES, yesNoOptions } from '@/child/childOptions';
import { childStyles } from '@/child/childStyles';
import { CHILD_TEXTS } from '@/child/childTexts';
import { NumberInput } from '@/child/NumberInput';
import { RadioButtons } from '@/child/RadioButtons';
import type { SetAnswer } from '@/child/useFormRecord';
import { DefaultText } from '@/components/DefaultText';
import { FormStyle } from '@/components/FormStyle';
import { nameScreen } from '@/platform/sessionRecording';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The two ranges meet without overlapping, 36 being the last early week and 37 the first on time.
 * A week that fits one answer therefore never fits the other.
 */
const EARLY_WEEKS = { min: 20, max: 36 };
const TERM_WEEKS = { min: 37, max: FULL_TERM };

type Props = {
  form: ChildForm;
  set: SetAnswer;
  /** The profile also asks in which week a child was born who came on time. */
  isEdit?: boolean;
};

export function PrematuritySec({ form, set, isEdit = false }: Props) {
  const isEarly = form.isPremature?.value === YES;

  // The empty dependency list ties this to mounting, so answering the question does not name the
  // screen again.
  useEffect(() => nameScreen('Add Child - Prematurity'), []);

  // Moves the week along when the answer really changes in the profile. With week 39 stored,
  // switching to yes sets 36, the top of the early range; switching back sets FULL_TERM, not 39.
  // Pressing yes again at week 30 keeps 30, because the value is the same.
  const answer = (option: ChildOption) => {
    set('isPremature')(option);
    if (isEdit && option.value !== form.isPremature?.value) {
      set('weekBorn')((option.value === YES ? EARLY_WEEKS : TERM_WEEKS).max);
    }
  };

  return (
    <View style={FormStyle.formContainer}>
      <RadioButtons
        label={CHILD_TEXTS.premature}
        options={yesNoOptions}
        selectedOption={form.isPremature}
        onSelect={answer}
      />
      {(isEdit || isEarly) && (
        <View style={styles.week}>
          <DefaultText style={FormStyle.formLabel}>{CHILD_TEXTS.weekBorn}</DefaultText>
          <View style={styles.row}>
            <NumberInput
              {...(isEarly ? EARLY_WEEKS : TERM_WEEKS)}
              initialNumber={form.weekBorn}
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
