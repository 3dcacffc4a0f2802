import { useState } from 'react';

import { useCreateChild } from '@/child/add/useCreateChild';
import { createInput, emptyForm } from '@/child/form/childForm';
import { useFormRecord } from '@/child/form/useFormRecord';
import { useSavedChild } from '@/child/saving/useSavedChild';
import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';

type AddChildPage = 'general' | 'prematurity';

/** The form of a new child. Each way to it starts with an empty one. */
export function useAddChild(onAdded: () => void) {
  const { form, set, setForm } = useFormRecord(emptyForm);
  const [page, setPage] = useState<AddChildPage>('general');
  const createChild = useCreateChild();
  const selectSavedChild = useSavedChild();
  const { setChild, setShowClinicInvite, resetAgeGroup } = useStoreActions(actions => actions);

  useOnFocus(() => {
    setForm(emptyForm);
    setPage('general');
    resetAgeGroup();
    analyticsClient.track('Add new child', { type: 'View' });
  });

  const submit = async () => {
    const input = createInput(form);
    const { data, failure } = await createChild(input);
    if (failure) return showAlert('Error', failure.message);
    const { child, targets } = data;
    // At once: should its whole record fail to come, what follows must not be recorded for another child.
    setChild(child);
    await selectSavedChild({ id: child.id, targets, name: input.firstName ?? '', photo: form.photo });
    setShowClinicInvite(true);
    onAdded();
  };
  const { press: onSubmitData } = usePress(submit, { loader: 'progress' });

  return { form, set, page, setPage, onSubmitData };
}
