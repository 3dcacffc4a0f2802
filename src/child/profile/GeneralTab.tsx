/*
 * Shows the general answers with the optional zip code and a save button. Fields write through
 * `set`, and `onPress` leads to the birthday check before saving.
 */
import { View } from 'react-native';

import { hasGeneral, type ChildForm } from '@/child/form/childForm';
import { childStyles } from '@/child/form/childStyles';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { GeneralFields } from '@/child/form/GeneralFields';
import type { SetAnswer } from '@/child/form/useFormRecord';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormStyle } from '@/components/form/FormStyle';
import { InputContainer } from '@/components/form/InputContainer';
import { DefaultText } from '@/components/text/DefaultText';

type Props = { form: ChildForm; set: SetAnswer; onPress: () => void };

/**
 * The zip code is cut to five characters on each change, so a pasted 20201-1234 becomes 20201.
 * Saving needs only hasGeneral: missing clinical answers don't hold it back, and the stored weight
 * stays unless it was changed.
 */
export function GeneralTab({ form, set, onPress }: Props) {
  return (
    <>
      <GeneralFields form={form} set={set} />
      <View style={FormStyle.formContainer}>
        <InputContainer
          label={CHILD_TEXTS.zipCode}
          placeholder={CHILD_TEXTS.zipCodePlaceholder}
          type="postalCode"
          keyboardType="number-pad"
          value={form.zipCode}
          onChange={text => set('zipCode')(text.slice(0, 5))}
          lastChild
        />
        <DefaultText style={childStyles.note}>{CHILD_TEXTS.zipCodeNote}</DefaultText>
      </View>
      <ButtonPrimary text={CHILD_TEXTS.save} onPress={onPress} disabled={!hasGeneral(form)} />
    </>
  );
}
