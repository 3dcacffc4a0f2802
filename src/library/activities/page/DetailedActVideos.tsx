/*
 * Lets the parent add videos to an activity and mark it as done. Picked videos are kept first and
 * sent from here only when the activity is already done; a failed one can then be tried again from
 * its tile. While something is being sent, further saving and deleting are answered with an alert.
 * Marking as done opens the rating at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { mediaType } from '@/common/mediaType';
import type { PickedMedia } from '@/common/types';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { SectionTitle } from '@/components/text/SectionTitle';
import { onTriedActivity } from '@/library/activities/activityUtils';
import { ActivityVideosList } from '@/library/activities/page/ActivityVideosList';
import { ActivityWeDidItModal } from '@/library/activities/page/ActivityWeDidItModal';
import type { DetailedActivity } from '@/library/activities/types';
import {
  type ActivityVideo,
  inProgAlert,
  pickVideos,
  removeVideo,
  savePickedVideos,
  useActivityVideos,
} from '@/library/activities/videos/activityVideos';
import { triedActivities } from '@/store/marks';
import { usePress } from '@/store/usePress';

type Props = { childId: string; item: DetailedActivity };

/** The child's videos of an activity, and the button that says that it was done. */
export function DetailedActVideos({ childId, item }: Props) {
  // The key under which the functions of activityVideos find this child's videos of this activity;
  // the same place has to go to each of them.
  const place = { childId, activity: item };
  const [isRating, setRating] = useState(false);
  // The mark on the device comes first, then what the service said, then false, so the button can
  // change without a new answer from the service.
  const isDone = triedActivities.useValue({ childId, id: item.id }, item) ?? item.isActivityCompleted ?? false;
  const { videos, isSending } = useActivityVideos(place, (item.multimediaUrls ?? []) as ActivityVideo[]);

  const onSetMediaData = (picked: PickedMedia[]) => {
    // A film that was just taken may exist nowhere else.
    pickVideos(place, picked);
    // The new videos have been handed to pickVideos by now; just the start of a second sending is
    // held back.
    if (isSending) return inProgAlert();
    // Before that they wait for "We did it".
    if (isDone) void savePickedVideos(place);
  };

  // The rating opens before the request has ended, and the promise is returned so that usePress
  // can follow it. The modal hangs on isRating alone, so it stays open when isDone turns true and
  // the button is disabled.
  const { press: onMarkAsDone, busy } = usePress(() => {
    setRating(true);
    return onTriedActivity({ childId, item, eventName: 'Activities: We did it!' });
  });

  // A video without an id gets its address and index as key, so the same film picked twice still
  // has two keys. Trying again hands over the place, not the one video.
  return (
    <View>
      <View style={styles.inset}>
        <SectionTitle sectionTitle="Videos" showRightText={false} />
      </View>
      {videos.length > 0 && (
        <ScrollView
          horizontal
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {videos.map(({ video, state }, index) => (
            <ActivityVideosList
              key={video.id ?? `${video.url} ${index}`}
              item={video}
              number={index + 1}
              state={state}
              onDelete={() => (isSending ? inProgAlert() : removeVideo(place, video))}
              onRetry={state === 'picked' && isDone && !busy ? () => void savePickedVideos(place) : undefined}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.inset}>
        <QMAddMoreMediaPicker fileType={mediaType.VIDEO} label="Upload Videos" setMedia={onSetMediaData} />
        <View style={styles.button}>
          <PillButtonPrimary text={isDone ? 'Done' : 'We did it'} disabled={isDone || busy} onPress={onMarkAsDone} />
        </View>
      </View>
      {isRating && <ActivityWeDidItModal actItem={item} onClose={() => setRating(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  strip: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  button: { paddingTop: 24 },
});
