/*
 * Decides whether a milestone can show a picture of the family's video, and draws that picture in
 * a coloured ring with a play sign on top.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { JourneyRow } from '@/milestones/journey/buildJourney';
import { type JourneyState, looks } from '@/milestones/journey/JourneyState';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/**
 * These are half widths. The ring is 33.4 wide and the picture 27.8, which leaves a coloured band
 * of 2.8 around it.
 */
const RING = 16.7;
const PICTURE = 13.9;
const RADIUS = 24;
const SIGN = 3.9;

/**
 * An empty, null or undefined address fails, and so does a state without isRecorded even if it has
 * a video. On success the type narrows, so videoUrl can be passed on as a string.
 */
export const hasNodePicture = (item: JourneyRow): item is JourneyRow & { videoUrl: string } =>
  Boolean(item.videoUrl) && looks[item.state].isRecorded === true;

/** The family's own video in the place of the badge. */
export function NodePicture({ uri, state, center }: { uri: string; state: JourneyState; center: number }) {
  // The evenodd rule cuts the triangle out of the white circle, so the picture shows through it.
  return (
    <View style={[styles.ring, { left: center - RING, backgroundColor: looks[state].color }]}>
      <View style={styles.window}>
        <Picture source={{ uri }} style={styles.picture} />
      </View>
      <Svg width={2 * SIGN} height={2 * SIGN} viewBox="0 0 7.8 7.8" style={styles.sign}>
        <Path
          d="M3.9 0A3.9 3.9 0 1 1 3.9 7.8A3.9 3.9 0 1 1 3.9 0ZM3 2.2V5.6L5.8 3.9Z"
          fill={Colors.white}
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}

/**
 * The ring's top is 24 - 16.7 = 7.3, which puts its middle at 24, the same height as the middle of
 * JourneyNode's disc.
 */
const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: RADIUS - RING,
    width: 2 * RING,
    height: 2 * RING,
    borderRadius: RING,
    alignItems: 'center',
    justifyContent: 'center',
  },
  window: { width: 2 * PICTURE, height: 2 * PICTURE, borderRadius: PICTURE, overflow: 'hidden' },
  /** Larger than its window, which shows the middle. */
  picture: { position: 'absolute', left: -20, top: -15, width: 66, height: 66 },
  sign: { position: 'absolute' },
});
