/*
 * Shows one detected milestone as a row: a pile of stills, the milestone's text, how often and
 * when it was seen, and a menu for its videos. One filtered list of uploads feeds the pile, the
 * menu and the full-screen viewer, so they agree on which videos there are. The only state of its
 * own is whether the viewer is open: a press on the pile opens it, and the viewer's `onClose`
 * shuts it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { answers, checklistId } from '@/components/milestone/answers';
import { DefaultText } from '@/components/text/DefaultText';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import { analyticsClient } from '@/services/analyticsClient';
import { ThumbnailStack } from '@/smartdetection/detections/ThumbnailStack';
import { MediaMenu } from '@/smartdetection/MediaMenu';
import { NewBadge } from '@/smartdetection/NewBadge';
import { shareTexts, useVideoSharing } from '@/smartdetection/sharing';
import { smartTexts } from '@/smartdetection/smartTexts';
import type { Detection } from '@/smartdetection/types';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * A single object for all renders, so that a detection without a behaviour hands `useValue` the
 * same reference each time and not a fresh `{}`.
 */
const nothing = {};

/** A milestone with all videos in which it was seen. */
export function SmartMileVideoTabCard({ item }: { item: Detection }) {
  const child = useSelectedChild();
  const [isOpen, setOpen] = useState(false);
  const { behaviour, detectedCount, videoDetectedDate } = item;
  const place = { childId: child?.id ?? '', id: checklistId(behaviour?.id ?? '') };
  // The status held in `answers` goes before the one that was loaded with the detection. The
  // latter counts only where the former is null or undefined.
  const status = answers.useValue(place, behaviour ?? nothing)?.status ?? behaviour?.status;
  // Entries that are null or have no address drop out here, which also lets the code below take
  // `fileUrl` as present. Of three entries, one null and one without an address, a single upload
  // is left.
  const uploads = (item.uploadBehaviourFileUrls ?? []).flatMap(upload => (upload?.fileUrl ? [upload] : []));
  const addresses = uploads.map(({ fileUrl }) => fileUrl);
  const { share, save } = useVideoSharing();

  const message = shareTexts.detection(child, behaviour?.text);
  // The menu shares and saves all videos of the milestone at once, whereas the viewer below shares
  // only the one whose address it passes.
  const onShare = () => {
    analyticsClient.track('Smart Detection: Milestone Video share', { type: 'Click' });
    share(addresses, message);
  };
  const onSave = () => {
    analyticsClient.track('Smart Detection: Milestone Video Save', { type: 'Click' });
    save(addresses, behaviour?.text ?? '');
  };

  // The badge needs both a status of NOT_YET and fewer than two detections: a count of 1 shows it,
  // 2 doesn't, and a missing count is taken as 0. Without uploads neither the pile nor the menu is
  // drawn.
  return (
    <View style={styles.card}>
      {uploads.length > 0 && (
        <ThumbnailStack
          pictures={uploads.map(({ videoThumbnail }) => videoThumbnail)}
          name={behaviour?.text ?? ''}
          onPress={() => setOpen(true)}
        />
      )}
      <View style={styles.words}>
        <DefaultText style={styles.text}>{behaviour?.text}</DefaultText>
        {status === Enums.BehaviourStatus.NOT_YET && (detectedCount ?? 0) < 2 && <NewBadge />}
        <View style={styles.line}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
            {smartTexts.detections.times(detectedCount)}
          </DefaultText>
          {videoDetectedDate && (
            <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
              {dayjs(videoDetectedDate).format('MMM DD, YYYY')}
            </DefaultText>
          )}
        </View>
      </View>
      {uploads.length > 0 && <MediaMenu onShare={onShare} onSave={onSave} />}
      <FullScreenImage
        open={isOpen}
        images={uploads.map(({ kind, fileUrl, videoThumbnail }) => ({ kind, url: fileUrl, videoThumbnail }))}
        onClose={() => setOpen(false)}
        showDots
        allowSwipeUpAndDown={false}
        showDeleteShare
        showDeleteBtn={false}
        onShareMedia={url => share([url], message)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  words: { flex: 1, gap: 6, alignItems: 'flex-start' },
  text: { lineHeight: 20 },
  line: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
