import { useState } from 'react';

import { profileForm, updateInput } from '@/child/form/childForm';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { useFormRecord } from '@/child/form/useFormRecord';
import { updateChild } from '@/child/saving/saveChild';
import { useSavedChild } from '@/child/saving/useSavedChild';
import type { Child } from '@/common/types';
import { useOnFocus } from '@/common/useOnFocus';
import { usePress } from '@/common/usePress';
import { showAlert } from '@/platform/alert';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Options = { child: Child; parentInviteId?: string; onDone: () => void };

export function useChildProfile({ child, parentInviteId, onDone }: Options) {
  const unsentPhoto = useStoreState(state => state.unsentChildPhotos[child.id]);
  const setShowProgressLoader = useStoreActions(actions => actions.setShowProgressLoader);
  const selectSavedChild = useSavedChild();
  const load = () => ({ ...profileForm(child), ...(unsentPhoto && { photo: unsentPhoto }) });
  const { form, set, setForm } = useFormRecord(load);
  const [isGeneralShown, setGeneralShown] = useState(true);
  useOnFocus(() => setForm(load()));

  const { press: onSubmit } = usePress(async (isDobUpdated: boolean) => {
    setShowProgressLoader(true);
    try {
      const input = updateInput(child, form, { isWeightShown: !isGeneralShown, isDobUpdated, parentInviteId });
      const { targets } = await updateChild(input);
      await selectSavedChild({
        id: child.id,
        targets,
        name: input.firstName ?? '',
        photo: form.photo,
        isArchived: Boolean(child.isArchived),
      });
      onDone();
    } catch (error) {
      showAlert('Error', (error as Error).message);
    } finally {
      setShowProgressLoader(false);
    }
  });

  const showChangeDobAlert = () =>
    showAlert(
      CHILD_TEXTS.newDob.title,
      CHILD_TEXTS.newDob.message,
      [
        { text: 'Cancel', style: 'cancel', onPress: () => set('dob')(child.dob ?? '') },
        { text: 'Proceed', style: 'destructive', onPress: () => onSubmit(true) },
      ],
      { cancelable: false },
    );

  const onCheckDobChanged = () => {
    if (child.dob && child.dob !== form.dob) showChangeDobAlert();
    else onSubmit(false);
  };

  return { form, set, isGeneralShown, setGeneralShown, onCheckDobChanged };
}
