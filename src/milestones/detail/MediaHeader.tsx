/*
 * Chooses the media that stand at the top of a milestone's page and shows them as full-width cards
 * that snap into place. The choice is a plain function, so the page can ask whether there is
 * anything to show before it decides on a header. The component then draws each entry as a picture
 * or a video, in a height that its caller animates. The index reported when scrolling comes to
 * rest moves the marker among the dots.
 */
import { use, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Enums } from '@/common/Enums';
import { SnapScroll } from '@/components/carousel/SnapScroll';
import type { MilestoneMedia, MilestoneRecord } from '@/components/milestone/types';
import { MilestoneVideosCarouselList } from '@/milestones/videos/MilestoneVideosCarouselList';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/**
 * The least that a card needs, so that an uploaded file and the record's own file fit the same
 * list.
 */
type Shown = Pick<MilestoneMedia, 'file_url' | 'file_kind' | 'video_thumbnail'>;

/** What the family has uploaded for a milestone; without that, its own picture or video. */
export function headerMedia({ fileUrl, fileKind, userUploadedMediaUrlV2 }: MilestoneRecord): readonly Shown[] {
  // Uploads replace the milestone's own file entirely; the two are never mixed. An empty list
  // counts as no uploads.
  if (userUploadedMediaUrlV2?.length) return userUploadedMediaUrlV2;
  // A file of unknown kind is taken for a video, and it comes without a thumbnail. With no file
  // either, the empty list tells the page to do without a media header.
  return fileUrl ? [{ file_url: fileUrl, file_kind: fileKind ?? Enums.BehaviourFileKind.VIDEO }] : [];
}

type Props = { media: readonly Shown[]; height: Animated.AnimatedInterpolation<number> };

/** Photos and videos across the whole width, one at a time. */
export function MediaHeader({ media, height }: Props) {
  const { width } = useWindowDimensions();
  // Reading the context directly gives 0 where no provider stands above, while the library's own
  // hook would throw.
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const [current, setCurrent] = useState(0);

  // Dots appear only from two entries on. With three entries and current at 1, the label reads "2
  // of 3" and the middle dot is the wide one.
  return (
    <>
      <SnapScroll
        entries={media}
        width={width}
        cardWidth={width}
        onRest={setCurrent}
        renderItem={({ item }) => (
          <Animated.View style={{ width, height }}>
            {item.file_kind === Enums.BehaviourFileKind.IMAGE ? (
              <Picture source={{ uri: item.file_url }} style={styles.fill} />
            ) : (
              <MilestoneVideosCarouselList item={item} />
            )}
          </Animated.View>
        )}
      />
      {media.length > 1 && (
        <View
          accessible
          accessibilityLabel={`${current + 1} of ${media.length}`}
          style={[styles.dots, { top: top + 22 }]}
        >
          {media.map((_, place) => (
            <View key={place} style={[styles.dot, place === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  /** At the top, since videos have their controls below. */
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 8,
    padding: 6,
    borderRadius: 10,
    pointerEvents: 'none',
    backgroundColor: Colors.semiTransparent,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.semiTransparentWhite1 },
  currentDot: { width: 24, backgroundColor: Colors.white },
});
