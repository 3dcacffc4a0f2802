/*
 * Draws the birth weight as two number steppers and a unit picker, writing straight into the form
 * through `set`. The same two fields serve both units: pounds with ounces, or kilograms with
 * hundreds of grams. Touching a stepper marks the weight as changed, which makes updateInput
 * convert the numbers instead of keeping the stored grams.
 */
import { StyleSheet, View } from 'react-native';

import type { ChildForm } from '@/child/form/childForm';
import { POUNDS, weightUnits } from '@/child/form/childOptions';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { NumberInput } from '@/child/form/NumberInput';
import type { SetAnswer } from '@/child/form/useFormRecord';
import { ChoiceField } from '@/components/form/ChoiceField';
import { FormStyle } from '@/components/form/FormStyle';
import { optionOf } from '@/components/form/options';
import { pickOption } from '@/components/form/pickOption';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { form: ChildForm; set: SetAnswer };

export function WeightFields({ form, set }: Props) {
  const inPounds = form.weightUnit === POUNDS;
  const smallUnit = inPounds ? 'Ounces' : 'Grams';

  // The second `set` can follow at once because useFormRecord merges into the former state, so
  // neither write is lost.
  const setNumber = (key: 'weightInPound' | 'weightInOunces') => (value: number) => {
    set(key)(value);
    set('isWeightChanged')(true);
  };

  // The numbers mean something else in the new unit: 11 ounces would turn into 11 hundreds of
  // grams, past the limit of 9. Zeros alone are no answer, so the changed mark is cleared and a
  // save from General keeps the stored weight.
  const setUnit = (unit: number) => {
    set('weightUnit')(unit);
    set('weightInPound')(0);
    set('weightInOunces')(0);
    set('isWeightChanged')(false);
  };

  return (
    <View style={FormStyle.formContainer}>
      <DefaultText style={FormStyle.formLabel}>{CHILD_TEXTS.weight}</DefaultText>
      <View style={styles.row}>
        <NumberInput
          min={0}
          max={inPounds ? 12 : 7}
          initialNumber={form.weightInPound}
          selectedNumber={setNumber('weightInPound')}
          label={inPounds ? 'Pounds' : 'Kilograms'}
        />
        <View style={styles.unit}>
          <ChoiceField
            label="Unit"
            text={optionOf(weightUnits, form.weightUnit)?.label}
            onPress={() => pickOption('Unit', weightUnits, setUnit)}
          />
        </View>
      </View>
      <View style={styles.row}>
        <NumberInput
          min={0}
          max={inPounds ? 15 : 9}
          initialNumber={form.weightInOunces}
          selectedNumber={setNumber('weightInOunces')}
          label={smallUnit}
          worth={inPounds ? 1 : 100}
        />
        <DefaultText size={FONT_SIZE.LARGE}>{smallUnit}</DefaultText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  unit: { flex: 1 },
});
