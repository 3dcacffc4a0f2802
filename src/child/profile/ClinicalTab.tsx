/*
 * Shows the medical questions of the profile, from prematurity and weight to ASD in the family,
 * and a save button. The answers come from the form above and go back through `set`; `onPress`
 * starts the save.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { hasClinical, hasGeneral, type ChildForm } from '@/child/form/childForm';
import { yesNoOptions } from '@/child/form/childOptions';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { PrematuritySec } from '@/child/form/PrematuritySec';
import { RadioButtons } from '@/child/form/RadioButtons';
import type { SetAnswer } from '@/child/form/useFormRecord';
import { WeightFields } from '@/child/form/WeightFields';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormStyle } from '@/components/form/FormStyle';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';

type Props = { form: ChildForm; set: SetAnswer; onPress: () => void };

export function ClinicalTab({ form, set, onPress }: Props) {
  // Saving sends the General answers too, so they must be complete here as well; the text under
  // the button then says why it is off.
  const isGeneralDone = hasGeneral(form);
  // `void` matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void explainOnce(), []);

  return (
    <>
      <PrematuritySec form={form} set={set} isEdit />
      <WeightFields form={form} set={set} />
      <View style={FormStyle.formContainer}>
        <RadioButtons
          label={CHILD_TEXTS.parentAsd}
          options={yesNoOptions}
          selectedOption={form.isParentAsd}
          onSelect={set('isParentAsd')}
        />
      </View>
      <View style={FormStyle.formContainer}>
        <RadioButtons
          label={CHILD_TEXTS.siblingAsd}
          options={yesNoOptions}
          selectedOption={form.isSiblingAsd}
          onSelect={set('isSiblingAsd')}
        />
      </View>
      <ButtonPrimary text={CHILD_TEXTS.save} onPress={onPress} disabled={!isGeneralDone || !hasClinical(form)} />
      {!isGeneralDone && <DefaultText style={FormStyle.formErrorLabel}>{CHILD_TEXTS.generalMissing}</DefaultText>}
    </>
  );
}

const EXPLAINED = 'showClinicalPopup';

/** On the first visit of the tab on this device. */
async function explainOnce() {
  // A failed read counts as not explained yet, so the alert rather shows once more than not at
  // all.
  if (await storage.getItem(EXPLAINED).catch(() => null)) return;
  const { heading, body, buttonText } = CHILD_TEXTS.clinicalInfo;
  showAlert(heading, body, [{ text: buttonText }]);
  // The check above accepts any non-empty text, so even 'false' means explained. If the write
  // fails, the alert comes again on the next visit.
  await storage.setItem(EXPLAINED, 'false').catch(() => undefined);
}
