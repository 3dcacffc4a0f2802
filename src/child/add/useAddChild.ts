import { useState } from 'react';

import { useCreateChild } from '@/child/add/useCreateChild';
import { createInput, emptyForm } from '@/child/form/childForm';
import { useFormRecord } from '@/child/form/useFormRecord';
import { useSavedChild } from '@/child/saving/useSavedChild';
import { useOnFocus } from '@/common/useOnFocus';
import { usePress } from '@/common/usePress';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreActions } from '@/store/hooks';

export type AddChildPage = 'general' | 'prematurity';

/** The form of a new child. Each way to it starts with an empty one. */
export function useAddChild(onAdded: () => void) {
  const { form, set, setForm } = useFormRecord(emptyForm);
  const [page, setPage] = useState<AddChildPage>('general');
  const createChild = useCreateChild();
  const selectSavedChild = useSavedChild();
  const { setChild, setShowProgressLoader, setShowClinicInvite, resetAgeGroup } = useStoreActions(actions => actions);

  useOnFocus(() => {
    setForm(emptyForm);
    setPage('general');
    resetAgeGroup();
    analyticsClient.track('Add new child', { type: 'View' });
  });

  const { press: onSubmitData } = usePress(async () => {
    setShowProgressLoader(true);
    try {
      const input = createInput(form);
      const { child, targets } = await createChild(input);
      // At once: should its whole record fail to come, what follows must not be recorded for another child.
      setChild(child);
      await selectSavedChild({ id: child.id, targets, name: input.firstName ?? '', photo: form.photo });
      setShowClinicInvite(true);
      onAdded();
    } catch (error) {
      showAlert('Error', (error as Error).message);
    } finally {
      setShowProgressLoader(false);
    }
  });

  return { form, set, page, setPage, onSubmitData };
}
