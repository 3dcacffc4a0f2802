/*
 * Edits the videos that belong to one behaviour, with saved and newly picked ones in a single
 * list, told apart by `isLocalmedia`. Taking out a saved video only notes its id until the next
 * save. A save first records the response and receives the upload targets, then deletes the noted
 * videos, and last sends the local files. The view closes once no file is left unsent.
 */
import { useState } from 'react';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { SaveButton } from '@/components/button/SaveButton';
import type { MilestoneSheetProps } from '@/components/navigation/classicScreens';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { constructFileMedia } from '@/components/upload/MediaUploadData';
import { sendFiles } from '@/components/upload/sendFiles';
import mutationMediaDelete, {
  type APIsReactDeleteMultimediaMutation,
} from '@/journal/operations/__generated__/APIsReactDeleteMultimediaMutation.graphql';
import saveBehaviourResponse, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';

type Props = Pick<
  MilestoneSheetProps,
  'behaviourData' | 'childId' | 'journalCurrentData' | 'onClose' | 'refreshIndividualItem'
>;

/** The videos of a first time, such as a birthday: any number of them. */
export function EssentialVideos({
  behaviourData: { behaviour },
  childId,
  journalCurrentData,
  onClose,
  refreshIndividualItem,
}: Props) {
  // The initialiser runs only on mount, so later changes to `journalCurrentData` don't reach this
  // list. `isLocalmedia` stays unset, which marks these entries as already saved.
  const [videos, setVideos] = useState<PickedMedia[]>(() =>
    journalCurrentData.map(({ id, kind, url }) => ({
      id: id ?? undefined,
      url: url ?? '',
      path: url ?? '',
      mime: 'video/mp4',
      file_kind: kind ?? undefined,
    })),
  );
  const [removed, setRemoved] = useState<string[]>([]);

  const removeMultipleMedia = (position: number) => {
    // Read from the list as rendered, which is the one `position` counts in. A local video has
    // nothing on the server to delete, so its id isn't noted.
    const { id, isLocalmedia } = videos[position];
    setVideos(videos.filter((_, place) => place !== position));
    if (id && !isLocalmedia) setRemoved([...removed, id]);
  };

  const { press: onSaveAgeEssential, busy } = usePress(async () => {
    const local = videos.filter(({ isLocalmedia }) => isLocalmedia);
    const { data, failure } = await sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponse, {
      behaviours: [behaviour.id],
      childId,
      fileBehaviours: [{ id: behaviour.id, has_file: true }],
      ...(local.length > 0 && { fileUploadData: constructFileMedia(local) }),
    });
    // Leaves before anything is deleted or uploaded, with both lists untouched, so the same save
    // can be tried again.
    if (failure) return showAlert('Error', failure.message);
    if (removed.length > 0) {
      const removal = await sendMutation<APIsReactDeleteMultimediaMutation>(mutationMediaDelete, { mediaIds: removed });
      if (removal.failure) showAlert('Error', removal.failure.message);
      else setRemoved([]);
    }
    const targets = data.addBehaviourResponse?.fileUploadData as readonly UploadTarget[] | null;
    // With no local files there is nothing to send, and the empty `unsent` lets the view close.
    const { unsent, error } = local.length > 0 ? await sendFiles(targets, local) : { unsent: [] };
    if (error !== undefined) showAlert('Error', error);
    // The filter below compares by identity, so it relies on `unsent` holding the very objects
    // from `local`. With two saved and three picked videos of which one fails, three stay in the
    // strip and the view remains open.
    refreshIndividualItem(behaviour.id);
    // What hasn't arrived stays in the strip, to be sent again.
    setVideos(former => former.filter(video => !video.isLocalmedia || unsent.includes(video)));
    if (unsent.length === 0) onClose();
  });

  return (
    <>
      <QMAddMoreMediaPicker media={videos} setMedia={setVideos} removeMultipleMedia={removeMultipleMedia} />
      <SaveButton text="Upload Video" inProg={busy} disabled={videos.length === 0} onPress={onSaveAgeEssential} />
    </>
  );
}
