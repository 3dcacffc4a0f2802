/*
 * Keeps a trial photo apart from the one in the form. A press checks gallery access, then opens
 * either the access sheet or the photo sheet; the trial reaches the form through `setPhoto` only
 * when it is confirmed.
 */
import { useState } from 'react';

import { AddChildPic } from '@/child/form/AddChildPic';
import { ChildProfilePic } from '@/child/profile/ChildProfilePic';
import type { ChildPhoto } from '@/child/saving/childPhoto';
import { splitName } from '@/common/utils/text';
import { LibraryAccessSheet } from '@/components/picker/LibraryAccessSheet';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { checkGalleryPermission } from '@/services/media';

type Props = { photo: ChildPhoto; setPhoto: (photo: ChildPhoto) => void; name: string };

/** The photo above the profile, and the sheet where another one is tried out before it counts. */
export function ProfilePhoto({ photo, setPhoto, name }: Props) {
  // One value for both sheets, so they can't be open together; undefined closes both.
  const [openSheet, setOpenSheet] = useState<'access' | 'photo'>();
  const [tried, setTried] = useState(photo);
  const close = () => setOpenSheet(undefined);

  const galleryPermissionCheck = async () => {
    const access = await checkGalleryPermission();
    // State keeps its value between openings, so without this a picture that was tried and
    // dismissed would show up again.
    setTried(photo);
    // Only 'blocked' leads to the access sheet; any other answer opens the photo sheet.
    setOpenSheet(access === 'blocked' ? 'access' : 'photo');
  };

  const onProfilePicUpdate = () => {
    setPhoto(tried);
    close();
  };

  return (
    <>
      <ChildProfilePic img={photo} name={name} onPress={() => void galleryPermissionCheck()} />
      <LibraryAccessSheet open={openSheet === 'access'} onClose={close} />
      <QMActionSheet open={openSheet === 'photo'} onClose={close} accessibilityLabel="Photo">
        <AddChildPic
          childImg={tried}
          setChildImg={setTried}
          childName={splitName(name.trim()).firstName}
          onProfilePicUpdate={onProfilePicUpdate}
        />
      </QMActionSheet>
    </>
  );
}
