/*
 * Shows photos and videos in a carousel over the whole screen, with a button and swipes to close
 * it. One `swipe` is shared: the drag area around the carousel and the photos inside it both move
 * its offset, and the whole carousel follows. A photo reports its zoom, which stops the carousel
 * and the outer drag so that the fingers can move the photo instead. The first item to report that
 * it is ready takes the loading circle away.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import { useSwipeAway } from '@/components/viewer/useSwipeAway';
import { ViewerVideo } from '@/components/viewer/ViewerVideo';
import { ZoomPhoto } from '@/components/viewer/ZoomPhoto';
import { DragView } from '@/platform/DragView';
import { useWindowInsets } from '@/platform/edges';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export type ViewerItem = {
  /** `Enums.BehaviourFileKind`; whatever is no image is shown as a video. */
  kind?: number | null;
  url?: string | null;
  videoThumbnail?: string | null;
};

type Props = {
  /**
   * Whatever is truthy opens the viewer, so an item or an index may be passed, but index 0 leaves
   * it closed.
   */
  open: unknown;
  images?: readonly ViewerItem[];
  onClose?: () => void;
  showDots?: boolean;
  autoPlay?: boolean;
  allowSwipeUpAndDown?: boolean;
  /**
   * Needed for both icons; the two props below can then only take one of them away. Photos get
   * neither.
   */
  showDeleteShare?: boolean;
  showDeleteBtn?: boolean;
  showShareBtn?: boolean;
  onShowDeleteAlert?: () => void;
  onShareMedia?: (url: string) => void;
};

/** Photos and videos over the whole screen. */
export function FullScreenImage({ open, ...viewer }: Props) {
  // Closing unmounts the viewer, so zoom, swipe offset and loading state start afresh at the next
  // opening.
  return open ? <Viewer {...viewer} /> : null;
}

const swipeLimit = 150;
/**
 * Height set aside for the close button, which is itself at least 44 high.
 */
const closeRow = 60;
const dotsRow = 40;

function Viewer({
  images = [],
  onClose = () => undefined,
  showDots = false,
  autoPlay = false,
  allowSwipeUpAndDown = true,
  showDeleteShare = false,
  showDeleteBtn = true,
  showShareBtn = true,
  onShowDeleteAlert,
  onShareMedia,
}: Omit<Props, 'open'>) {
  // An empty list has no item that could report, so the circle would otherwise turn for ever. It
  // doesn't come back for later items.
  const [isReady, setReady] = useState(images.length === 0);
  const [isZoomed, setZoomed] = useState(false);
  const insets = useWindowInsets();
  const top = Math.max(20, insets.top);
  const bottom = Math.max(30, insets.bottom);
  // What is left for one item. In a window 844 high with insets of 47 and 34, that is 844 - 47 -
  // 60 - 34 = 703, or 663 with dots.
  const height = useWindowDimensions().height - top - closeRow - bottom - (showDots ? dotsRow : 0);
  const swipe = useSwipeAway(onClose);
  // No swipe is longer than Infinity, so a photo swiped up springs back. Its limit for a swipe
  // down is its own and stays in force.
  const upLimit = allowSwipeUpAndDown ? swipeLimit : Infinity;

  return (
    <Layer onBack={onClose} accessibilityLabel="Photos and videos">
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <DragView
          way="upAndDown"
          enabled={allowSwipeUpAndDown && !isZoomed}
          onMove={({ dy }) => swipe.follow(dy)}
          onEnd={({ dy }) => swipe.release(dy, { up: swipeLimit, down: swipeLimit })}
          style={{ transform: [{ translateY: swipe.offset }] }}
        >
          <CardCarousel
            entries={images}
            deductWindowWidth={0}
            visibleNext={false}
            noSpacing
            showDots={showDots}
            isScroll={!isZoomed}
            renderItem={({ item: { kind, url, videoThumbnail } }) =>
              kind === Enums.BehaviourFileKind.IMAGE ? (
                <ZoomPhoto
                  url={url ?? ''}
                  height={height}
                  swipe={swipe}
                  upLimit={upLimit}
                  onZoom={setZoomed}
                  onReady={() => setReady(true)}
                />
              ) : (
                <ViewerVideo
                  url={url ?? ''}
                  still={videoThumbnail}
                  height={height}
                  autoPlay={autoPlay}
                  onDelete={showDeleteShare && showDeleteBtn ? () => onShowDeleteAlert?.() : undefined}
                  onShare={showDeleteShare && showShareBtn ? () => onShareMedia?.(url ?? '') : undefined}
                  onReady={() => setReady(true)}
                />
              )
            }
          />
        </DragView>
        {!isReady && (
          <View style={styles.busy}>
            <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />
          </View>
        )}
        <Touchable onPress={() => onClose()} accessibilityLabel="Close" style={styles.close}>
          <DefaultText color={Colors.white} size={FONT_SIZE.LARGE}>
            Close
          </DefaultText>
        </Touchable>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.black },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  close: {
    alignSelf: 'center',
    minHeight: 44,
    paddingHorizontal: 24,
    justifyContent: 'center',
  },
});
