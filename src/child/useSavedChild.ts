import { type ChildPhoto, isNewPhoto } from '@/child/childPhoto';
import { uploadChildImage } from '@/child/uploadChildImage';
import type { Child, UploadTarget } from '@/common/types';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/mediaPicker';
import type { APIsChildQuery } from '@/screening/__generated__/APIsChildQuery.graphql';
import { childQuery } from '@/screening/ScreeningOperations';
import { fetchQuery } from '@/services/GraphqlClient';
import { useStore, useStoreActions } from '@/store/hooks';

type Saved = {
  id: string;
  name: string;
  photo: ChildPhoto;
  targets?: readonly UploadTarget[] | null;
  /** An archived child is never the selected one. */
  isArchived?: boolean;
};

/**
 * What follows when the service has taken a child: its record is read again and selected, while the photo
 * is on its way. The parent can move on meanwhile; the photo shows as soon as the service has it.
 */
export function useSavedChild() {
  const store = useStore();
  const { setChild, resetAgeGroup, setAllChild, setUnsentChildPhoto } = useStoreActions(actions => actions);

  const readChild = async (id: string) => {
    const userId = store.getState().currentUser?.id;
    const { child } = await fetchQuery<APIsChildQuery>(childQuery, { id });
    // Nothing of the family may come back after a log-out.
    return store.getState().currentUser?.id === userId ? (child as Child | null) : null;
  };

  const select = async (id: string) => {
    const child = await readChild(id);
    if (!child) return;
    setChild(child);
    // They hold the brackets of the child selected before, or of the former date of birth.
    resetAgeGroup();
  };

  const showPhoto = async (id: string) => {
    const child = await readChild(id);
    if (!child) return;
    const { child: selected, allChild } = store.getState();
    if (selected.id === id) setChild(child);
    if (allChild) setAllChild(allChild.map(other => (other.id === id ? { ...other, ...child } : other)));
  };

  const sendPhoto = async ({ id, name, targets }: Saved, photo: PickedFile): Promise<boolean> => {
    const isStored = await uploadChildImage(targets, photo);
    // Another photo has taken its place, or the parent has signed out.
    if (store.getState().unsentChildPhotos[id] !== photo) return false;
    if (isStored) {
      setUnsentChildPhoto({ childId: id });
    } else {
      showAlert(
        `${name}’s photo is not saved yet`,
        `It waits in ${name}’s profile. Open the profile and press “Save Changes” to send it again.`,
      );
    }
    return isStored;
  };

  return async (saved: Saved) => {
    const { id, photo, isArchived } = saved;
    const newPhoto = isNewPhoto(photo) ? photo : undefined;
    // A profile opened before the service has the photo must not say that there is none.
    setUnsentChildPhoto({ childId: id, photo: newPhoto });
    const sending = newPhoto && sendPhoto(saved, newPhoto);
    // What can't be read now is read by the next screen that lists the children.
    if (!isArchived) await select(id).catch(() => undefined);
    void sending?.then(isStored => (isStored ? showPhoto(id) : undefined)).catch(() => undefined);
  };
}
