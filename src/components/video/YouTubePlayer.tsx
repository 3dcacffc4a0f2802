/*
 * Shows a video in an embedded web page, after a waiting circle of four seconds. A timer for each
 * `videoId` decides when the page may appear. Autoplay and news of pauses are passed on for iOS
 * only.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { config } from '@/common/config';
import { isIos } from '@/platform/system';
import { WebPage } from '@/platform/WebPage';
import { Colors } from '@/theme/Colors';

type Props = {
  videoId: string;
  /** iOS only. */
  defaultPlay?: boolean;
  /** Told about every pause, on iOS only. */
  onChange?: () => void;
};

/** A video of the public video service. */
export function YouTubePlayer({ videoId, defaultPlay = false, onChange }: Props) {
  // Holds an id and not just a yes or no: when `videoId` changes, the comparison below fails in
  // that same render, so the circle returns at once.
  const [readyId, setReadyId] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => setReadyId(videoId), 4000);
    // Without this, the timer of a former video could still fire and put its id here after the new
    // one's.
    return () => clearTimeout(timer);
  }, [videoId]);

  if (readyId !== videoId) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator color={Colors.themeGreen} accessibilityLabel="Loading" />
      </View>
    );
  }
  // Elsewhere than on iOS, `defaultPlay` has no effect.
  const startsAtOnce = isIos && defaultPlay ? '&autoplay=1' : '';
  return (
    <WebPage
      url={`${config.videoService}/embed/${encodeURIComponent(videoId)}?rel=0${startsAtOnce}`}
      onVideoPause={isIos ? onChange : undefined}
      accessibilityLabel="Video"
      style={styles.player}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 200, flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  player: { flex: 1, minHeight: 200, borderRadius: 8, overflow: 'hidden' },
});
