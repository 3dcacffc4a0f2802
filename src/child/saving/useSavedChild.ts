import { type ChildPhoto, isNewPhoto } from '@/child/saving/childPhoto';
import { readChild } from '@/child/saving/readChild';
import { keepUnsentPhoto, unsentPhotoOf } from '@/child/saving/unsentPhotos';
import { uploadChildImage } from '@/child/saving/uploadChildImage';
import type { Child, UploadTarget } from '@/common/types';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/mediaPicker';
import { failureOf } from '@/services/outcome';
import { useStore, useStoreActions } from '@/store/hooks';
import { useLoadChildren } from '@/store/selectedChild';
import { whilePatient } from '@/store/useLoader';

type Saved = {
  id: string;
  name: string;
  photo: ChildPhoto;
  targets?: readonly UploadTarget[] | null;
  /** What the service has confirmed of a change. */
  news?: Partial<Child>;
  /** An archived child is never the selected one. */
  isArchived?: boolean;
};

/**
 * What follows when the service has taken a child: its record is read again and selected, while the photo
 * is on its way. The parent can move on meanwhile; the photo shows as soon as the service has it.
 */
export function useSavedChild() {
  const store = useStore();
  const { setChild, resetAgeGroup } = useStoreActions(actions => actions);
  const loadChildren = useLoadChildren();

  const readForUser = async (id: string) => {
    const userId = store.getState().currentUser?.id;
    const child = await readChild(id);
    // Nothing of the family may come back after a log-out.
    return store.getState().currentUser?.id === userId ? child : null;
  };

  const select = async (id: string, isWaitedFor: () => boolean) => {
    const child = await readForUser(id);
    // Who has gone on without it stays with the child on show.
    if (child && (isWaitedFor() || store.getState().child.id === id)) setChild(child);
  };

  const showPhoto = async (id: string) => {
    if (store.getState().allChild) return loadChildren();
    const child = await readForUser(id);
    if (child && store.getState().child.id === id) setChild(child);
  };

  const sendPhoto = async ({ id, name, targets }: Saved, photo: PickedFile, selecting?: Promise<unknown>) => {
    // Until another photo takes its place, or the parent signs out.
    const isWanted = () => unsentPhotoOf(id) === photo;
    const isStored = await uploadChildImage(targets, photo);
    if (!isWanted()) return;
    if (!isStored) {
      showAlert(`${name}’s photo hasn’t been saved yet`, `Open ${name}’s profile and tap “Save Changes” to try again.`);
      return;
    }
    // The record on its way may still lack the photo.
    await selecting;
    await showPhoto(id);
    if (isWanted()) keepUnsentPhoto(id);
  };

  return async (saved: Saved) => {
    const { id, photo, news, isArchived } = saved;
    // A profile opened before the whole record has come must not bring the former one back.
    const selected = store.getState().child;
    if (news && selected.id === id) setChild({ ...selected, ...news });
    const newPhoto = isNewPhoto(photo) ? photo : undefined;
    // A profile opened before the service has the photo must not say that there is none.
    keepUnsentPhoto(id, newPhoto);
    // What can't be read now is read by the next screen that lists the children.
    let isWaitedFor = true;
    const selecting = isArchived ? undefined : select(id, () => isWaitedFor).catch(failureOf);
    if (newPhoto) void sendPhoto(saved, newPhoto, selecting).catch(failureOf);
    if (!selecting) return;
    await whilePatient(selecting);
    isWaitedFor = false;
    // They hold the brackets of the child selected before, or of the former date of birth.
    resetAgeGroup();
  };
}
