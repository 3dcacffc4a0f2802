/*
 * Draws the questions for name, sex, date of birth and race from plain values and setters, without
 * knowing the form they belong to. Each field is controlled: an input calls its setter, and the
 * new value shows once the parent passes it back. The one thing done here beyond layout is
 * explaining the race question and naming the screen for the recording.
 */
import { View } from 'react-native';

import { raceOptions } from '@/child/form/childOptions';
import { childStyles } from '@/child/form/childStyles';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { DateField } from '@/child/form/DateField';
import { RadioButtons } from '@/child/form/RadioButtons';
import { useOnFocus } from '@/common/useOnFocus';
import { FormStyle } from '@/components/form/FormStyle';
import { InputContainer } from '@/components/form/InputContainer';
import type { FormOption } from '@/components/form/options';
import { QMPickerSelect } from '@/components/form/QMPickerSelect';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';

type Props = {
  name: string;
  setName: (name: string) => void;
  /**
   * The caller supplies these, whereas the race options are fixed in this component.
   */
  genderOptions: FormOption[];
  /**
   * The whole option is kept for the sex, but just the number for the race. Undefined means not
   * answered yet.
   */
  gender?: FormOption;
  setGender: (gender: FormOption) => void;
  /**
   * A plain day as text, empty while there is none. DateField also sets it to empty when a future
   * day is picked.
   */
  dob: string;
  setDob: (day: string) => void;
  /**
   * Null until a race is chosen. The setter accepts numbers only, so a choice can be changed here
   * but not taken back.
   */
  race: number | null;
  setRace: (race: number) => void;
};

export function NameSexDobRace(props: Props) {
  useOnFocus(() => nameScreen('Add Child - Name & Sex & DOB & Race'));

  // Purely informative: the alert's button has no handler, and no setter is called.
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
        value={props.name}
        onChange={props.setName}
      />
      <View style={FormStyle.formContainer}>
        <RadioButtons
          label={CHILD_TEXTS.sex}
          options={props.genderOptions}
          selectedOption={props.gender}
          onSelect={props.setGender}
          hasIcon
        />
        <DefaultText style={childStyles.note}>{CHILD_TEXTS.sexNote}</DefaultText>
      </View>
      <DateField dob={props.dob} setDob={props.setDob} />
      <QMPickerSelect
        label={CHILD_TEXTS.race}
        optionItems={raceOptions}
        value={props.race}
        setValue={props.setRace}
        hasInfo
        onShowInfoAlert={explainRace}
      />
    </>
  );
}
