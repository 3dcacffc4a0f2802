/*
 * Draws a list of ages that unfold on press to fields for weight and height. Which ages are open
 * and which units are chosen is held by the outer component and flows down as values with their
 * setters, whereas each typed number is held by its own field. Choosing a unit therefore changes
 * every open age at once, while the numbers stay apart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { growthChartList as ages } from '@/classic/clinical/ClinicalCardData';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { ChoiceField } from '@/components/form/ChoiceField';
import { type FormOption, optionOf } from '@/components/form/options';
import { pickOption } from '@/components/form/pickOption';
import { TextField } from '@/components/form/TextField';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * A value has meaning only within its own list: 0 is Pounds here and Inches in the list below, and
 * both units start with it.
 */
const weightUnits = [
  { label: 'Pounds', value: 0 },
  { label: 'Ounces', value: 1 },
];
const heightUnits = [
  { label: 'Inches', value: 0 },
  { label: 'Centimeter', value: 1 },
];

/**
 * Height and weight by age. Nothing opens this sheet yet: the growth cards only say that they are coming, and the
 * service takes no measurements.
 */
export function GrowthChartSelection({ growthChartList }: { growthChartList: typeof ages }) {
  // The prop only seeds the state, so a later change of the prop does not reach the rows.
  const [rows, setRows] = useState<readonly { id: string; age: string; isClicked: boolean }[]>(growthChartList);
  // Held above the rows, so a chosen unit outlasts the folding of a row.
  const [weightUnit, setWeightUnit] = useState(0);
  const [heightUnit, setHeightUnit] = useState(0);

  // Copies only the pressed row with its flag flipped and keeps the others, so several ages can
  // stand open. With three closed rows, pressing the second gives closed, open, closed.
  const onClickAge = (id: string) =>
    setRows(rows.map(row => (row.id === id ? { ...row, isClicked: !row.isClicked } : row)));

  return (
    <View style={styles.page}>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.title} accessibilityRole="header">
        Enter Height & Weight
      </DefaultText>
      {rows.map(({ id, age, isClicked }) => (
        <View key={id} style={styles.row}>
          <Touchable
            onPress={() => onClickAge(id)}
            accessibilityLabel={age}
            aria-expanded={isClicked}
            style={styles.age}
          >
            <DefaultText color={Colors.themeGreen}>{age}</DefaultText>
            <ChevronIcon collapsed={!isClicked} />
          </Touchable>
          {isClicked && (
            <Measurements
              weight={{ unit: weightUnit, setUnit: setWeightUnit }}
              height={{ unit: heightUnit, setUnit: setHeightUnit }}
            />
          )}
        </View>
      ))}
    </View>
  );
}

type Unit = { unit: number; setUnit: (unit: number) => void };

function Measurements({ weight, height }: { weight: Unit; height: Unit }) {
  return (
    <View style={styles.measurements}>
      <DefaultText>Weight</DefaultText>
      <View style={styles.fields}>
        <NumberField label="Weight" />
        <UnitField label="Unit of weight" options={weightUnits} {...weight} />
      </View>
      <View style={styles.fields}>
        <NumberField label="More weight" />
        <DefaultText style={styles.unit}>{optionOf(weightUnits, weight.unit)?.label}</DefaultText>
      </View>
      <DefaultText>Height</DefaultText>
      <View style={styles.fields}>
        <NumberField label="Height" />
        <UnitField label="Unit of height" options={heightUnits} {...height} />
      </View>
      <ButtonPrimary text="Save" />
    </View>
  );
}

/**
 * Keeps the raw text, so a half-typed entry such as "12." stays as it is. The keyboard type offers
 * digits but checks nothing.
 */
function NumberField({ label }: { label: string }) {
  const [value, setValue] = useState('');
  return (
    <TextField
      value={value}
      onChangeText={setValue}
      accessibilityLabel={label}
      keyboardType="decimal-pad"
      style={styles.number}
    />
  );
}

/**
 * The setter goes to the picker as its callback, and the new unit returns as a prop that selects
 * the label.
 */
const UnitField = ({ label, options, unit, setUnit }: Unit & { label: string; options: FormOption[] }) => (
  <View style={styles.unit}>
    <ChoiceField
      label={label}
      text={optionOf(options, unit)?.label}
      onPress={() => pickOption(label, options, setUnit)}
    />
  </View>
);

/**
 * Only the number gives way in a narrow row: with 320 points to share, the unit keeps 152, the gap
 * takes 12 and the number shrinks from 200 to 156.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 50 },
  title: { paddingBottom: 12, textAlign: 'center' },
  row: { borderBottomWidth: 1, borderBottomColor: Colors.borderColor2 },
  age: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  measurements: { gap: 12, paddingBottom: 20, backgroundColor: Colors.white },
  fields: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: { width: 200, flexShrink: 1 },
  /** Has room for "Centimeter". */
  unit: { width: 152, flexShrink: 0 },
});
