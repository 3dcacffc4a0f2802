/*
 * Runs the profile form from loading to saving. The record, with an unsent photo laid over it,
 * fills both `opened` and `form`; at saving the two are compared so that only touched answers
 * override the latest record. A changed birthday passes through a confirmation first, and a
 * finished save is handed to selectSavedChild before `onDone`.
 */
import { useEffect, useState } from 'react';

import { profileForm, updateInput, withNews } from '@/child/form/childForm';
import { CHILD_TEXTS } from '@/child/form/childTexts';
import { useFormRecord } from '@/child/form/useFormRecord';
import { updateChild } from '@/child/saving/saveChild';
import { useUnsentPhoto } from '@/child/saving/unsentPhotos';
import { useSavedChild } from '@/child/saving/useSavedChild';
import type { Child } from '@/common/types';
import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { usePress } from '@/store/usePress';

type Options = { child: Child; parentInviteId?: string; onDone: () => void };

export function useChildProfile({ child, parentInviteId, onDone }: Options) {
  const unsentPhoto = useUnsentPhoto(child.id);
  const selectSavedChild = useSavedChild();
  const load = () => ({ ...profileForm(child), ...(unsentPhoto && { photo: unsentPhoto }) });
  const [opened, setOpened] = useState(load);
  const { form, set, setForm } = useFormRecord(opened);
  const [isGeneralShown, setGeneralShown] = useState(true);
  // Both are set from the same object, as withNews takes a difference between them for an edit.
  // Edits not yet saved are replaced here.
  useOnFocus(() => {
    const fresh = load();
    setOpened(fresh);
    setForm(fresh);
  });
  // An unsent photo can turn up after the first render; it replaces only the photo and leaves the
  // other answers.
  useEffect(() => {
    if (unsentPhoto) setForm(now => ({ ...now, photo: unsentPhoto }));
  }, [unsentPhoto, setForm]);

  const submit = async (isDobUpdated: boolean) => {
    const save = { isWeightShown: !isGeneralShown, isDobUpdated, parentInviteId };
    const { data, failure } = await updateChild(child.id, now =>
      updateInput(now, withNews(form, opened, profileForm(now)), save),
    );
    // Returning here keeps the form open with its answers, so the save can be repeated.
    if (failure) return showAlert('Error', failure.message);
    await selectSavedChild({
      id: child.id,
      targets: data.targets,
      name: data.child.firstName ?? '',
      photo: form.photo,
      news: data.child,
      isArchived: Boolean(child.isArchived),
    });
    onDone();
  };
  const { press: onSubmit } = usePress(submit, { loader: 'progress' });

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

  // A first birthday, where none was stored, is saved without asking; so is an unchanged one.
  const onCheckDobChanged = () => {
    if (child.dob && child.dob !== form.dob) showChangeDobAlert();
    else onSubmit(false);
  };

  return { form, set, isGeneralShown, setGeneralShown, onCheckDobChanged };
}
