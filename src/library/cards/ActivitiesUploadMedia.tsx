/*
 * Lets the parent add, remove and save videos of an activity for the selected child. The videos
 * live in a store shared by child and activity, and the picker only gets a converted copy of that
 * list. Picking puts new ones into the store, and saving sends what was picked.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import type { PickedMedia } from '@/common/types';
import { SaveButton } from '@/components/button/SaveButton';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import {
  type ActivityVideo,
  inProgAlert,
  pickVideos,
  removeVideo,
  savePickedVideos,
  useActivityVideos,
} from '@/library/activities/videos/activityVideos';
import { type CardActivity, storedVideos } from '@/library/cards/cardActivity';
import addActivitiesMultimedia from '@/library/operations/__generated__/APIsDashboardAddActivitiesMultimediaMutation.graphql';
import deleteActivitiesMultimedia from '@/library/operations/__generated__/APIsDashboardDeleteActivitiesMultimediaMutation.graphql';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { SPACING } from '@/theme/StyleMetrics';

type Props = { activity: CardActivity; isTried?: boolean; fromDashBoard?: boolean };

/**
 * The order matters: path, type and kind are defaults that the video's own fields replace, while
 * the address worked out above comes last and wins.
 */
const asMedia = (video: ActivityVideo): PickedMedia => {
  const url = video.url ?? video.file_url ?? '';
  return { path: url, mime: 'video/mp4', file_kind: Enums.BehaviourFileKind.VIDEO, ...video, url };
};

/** The child's videos of an activity. Those of one that isn't tried yet go along with the try. */
export function ActivitiesUploadMedia({ activity, isTried = false, fromDashBoard = false }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const place = { childId, activity };
  const { videos, isSending } = useActivityVideos(place, storedVideos(activity));
  // True while at least one video has been picked but not yet sent.
  const hasLocal = videos.some(({ state }) => state === 'picked');

  const { press: onSaveActivities, busy } = usePress(() => savePickedVideos(place, addActivitiesMultimedia));
  // Covers a save begun by this button as well as any sending the store reports, which may have
  // been started elsewhere.
  const isProcessing = busy || isSending;

  return (
    <View style={styles.block}>
      <QMAddMoreMediaPicker
        media={videos.map(({ video }) => asMedia(video))}
        setMedia={media => {
          // The picker hands over the whole list, with the new ones behind. They may exist nowhere else.
          pickVideos(place, media.slice(videos.length));
          // The new videos are stored before this notice, so picking during a save loses nothing.
          // With two videos shown and three handed back, only the third is new.
          if (isProcessing) inProgAlert();
        }}
        removeMultipleMedia={position =>
          isProcessing ? inProgAlert() : removeVideo(place, videos[position]!.video, deleteActivitiesMultimedia)
        }
      />
      <View style={fromDashBoard && styles.spaced}>
        {(isProcessing || (isTried && hasLocal)) && (
          <SaveButton hasOutline text="Save" inProg={isProcessing} onPress={onSaveActivities} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: SPACING.NORMAL },
  spaced: { paddingBottom: 10 },
});
