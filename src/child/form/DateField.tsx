/*
 * Shows the date of birth in a field and opens a calendar to change it. Pressing the field stores
 * the current day in today, which both opens the picker and caps it; closing empties it again. A
 * confirmed day goes to the parent, unless it lies in the future.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CHILD_TEXTS } from '@/child/form/childTexts';
import { ChoiceField } from '@/components/form/ChoiceField';
import { FormStyle } from '@/components/form/FormStyle';
import { DefaultText } from '@/components/text/DefaultText';
import { DatePicker } from '@/platform/DatePicker';
import { dayOfDate } from '@/platform/plainDay';

type Props = { dob: string; setDob: (day: string) => void };

/** The date of birth: a plain day, the same wherever the phone is. */
export function DateField({ dob, setDob }: Props) {
  /** While the calendar is open; a form can stay open over midnight. */
  const [today, setToday] = useState('');
  // The future day that was turned down. It is kept here so that the field can still show it
  // beside the error, while the parent holds an empty dob.
  const [refusedDay, setRefusedDay] = useState('');
  const shown = dob || refusedDay;
  // Turns yyyy-mm-dd into mm/dd/yyyy for display. With nothing to show, month and day are
  // undefined, so the text below must stay guarded by shown.
  const [year, month, day] = shown.split('-');

  const confirm = (picked: string) => {
    // Compared as text, which matches calendar order because year, month and day come in that
    // order with fixed widths. Today itself is accepted; tomorrow is refused and clears dob.
    const isFuture = picked > today;
    setRefusedDay(isFuture ? picked : '');
    setDob(isFuture ? '' : picked);
  };

  return (
    <View style={FormStyle.formContainer}>
      <DefaultText style={FormStyle.formLabel}>{CHILD_TEXTS.dob}</DefaultText>
      <ChoiceField
        label={CHILD_TEXTS.dob}
        text={shown && `${month}/${day}/${year}`}
        placeholder={CHILD_TEXTS.dobPlaceholder}
        isDate
        onPress={() => setToday(dayOfDate(new Date()))}
      />
      {shown !== dob && <DefaultText style={FormStyle.formErrorLabel}>{CHILD_TEXTS.invalidDate}</DefaultText>}
      <DatePicker
        value={shown}
        onChange={confirm}
        maximum={today}
        spinner
        open={today !== ''}
        onClose={() => setToday('')}
        accessibilityLabel={CHILD_TEXTS.dob}
      />
    </View>
  );
}
