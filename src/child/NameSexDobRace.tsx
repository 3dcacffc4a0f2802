/*
 * Lays out the questions for name, sex, date of birth and race as one controlled block. Values
 * come from form and changes go straight to the setter that set returns for the field, so nothing
 * is buffered here and the owner of form sees a change at once. Checking a birth date is left to
 * DateField.
 */
import { View } from 'react-native';

import type { ChildForm } from '@/child/childForm';
import { genderOptions, raceOptions } from '@/child/childOptions';
import { childStyles } from '@/child/childStyles';
import { CHILD_TEXTS } from '@/child/childTexts';
import { DateField } from '@/child/DateField';
import { QMPickerSelect } from '@/child/QMPickerSelect';
import { RadioButtons } from '@/child/RadioButtons';
import type { SetAnswer } from '@/child/useFormRecord';
import { useOnFocus } from '@/common/useOnFocus';
import { DefaultText } from '@/components/DefaultText';
import { FormStyle } from '@/components/FormStyle';
import { InputContainer } from '@/components/InputContainer';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';

export function NameSexDobRace({ form, set }: { form: ChildForm; set: SetAnswer }) {
  // Tied to focus and not to an answer: the recording gets its screen name when the user arrives,
  // whether or not a field is touched.
  useOnFocus(() => nameScreen('Add Child - Name & Sex & DOB & Race'));

  // Opened from the info control of the race picker. The one button carries a text and no handler,
  // so reading the explanation leaves the form as it was.
  const explainRace = () => {
    const { heading, body, buttonText } = CHILD_TEXTS.raceInfo;
    showAlert(heading, body, [{ text: buttonText }]);
  };

  return (
    <>
      <InputContainer
        label={CHILD_TEXTS.name}
        placeholder={CHILD_TEXTS.namePlaceholder}
        type="name"
        isSensitive
        value={form.name}
        onChange={set('name')}
      />
      <View style={FormStyle.formContainer}>
        <RadioButtons
          label={CHILD_TEXTS.sex}
          options={genderOptions}
          selectedOption={form.gender}
          onSelect={set('gender')}
          hasIcon
        />
        <DefaultText style={childStyles.note}>{CHILD_TEXTS.sexNote}</DefaultText>
      </View>
      <DateField dob={form.dob} setDob={set('dob')} />
      <QMPickerSelect
        label={CHILD_TEXTS.race}
        optionItems={raceOptions}
        value={form.race}
        setValue={set('race')}
        hasInfo
        onShowInfoAlert={explainRace}
      />
    </>
  );
}
