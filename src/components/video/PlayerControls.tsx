/*
 * Draws the strip over a video with its button, seek bar and elapsed time. It keeps no state: what
 * it shows follows from `state`, and presses and seeks only go to the callbacks, so the strip
 * changes once the caller passes a new state.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { clockTime } from '@/components/video/clockTime';
import { SeekBar } from '@/components/video/SeekBar';
import type { VideoState } from '@/components/video/VideoScreen';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  state: VideoState;
  /** Of the knob and the progress. */
  color: string;
  trackColor: string;
  /** How far above the lower edge the controls stand. */
  bottom: number;
  /**
   * Serves both play and pause; the caller decides which from its own state.
   */
  onToggle: () => void;
  onSeek: (seconds: number) => void;
};

export function PlayerControls({ state, color, trackColor, bottom, onToggle, onSeek }: Props) {
  return (
    <View style={[styles.row, { bottom }]}>
      <Touchable onPress={onToggle} accessibilityLabel={state.isPlaying ? 'Pause' : 'Play'} style={styles.button}>
        {state.isPlaying ? (
          <>
            <View style={styles.bar} />
            <View style={styles.bar} />
          </>
        ) : (
          <View style={styles.triangle} />
        )}
      </Touchable>
      <SeekBar time={state.time} duration={state.duration} color={color} trackColor={trackColor} onSeek={onSeek} />
      <DefaultText type={FONT_TYPE.MEDIUM} size={FONT_SIZE.SMALL} color={Colors.white} style={styles.time}>
        {clockTime(state.time)}
      </DefaultText>
    </View>
  );
}

/**
 * The row is placed against the edges of its parent. The triangle has no size of its own: a white
 * left border of 14 between transparent ones of 9 gives a tip to the right, 14 wide and 18 high.
 * The two bars of 5 with their gap of 4 are 14 wide as well. The least width of the time keeps the
 * seek bar from changing length while the text fits in 32.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 12,
    backgroundColor: Colors.semiTransparent,
  },
  button: {
    width: 44,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  bar: { width: 5, height: 16, borderRadius: 1, backgroundColor: Colors.white },
  triangle: {
    marginLeft: 3,
    borderLeftWidth: 14,
    borderTopWidth: 9,
    borderBottomWidth: 9,
    borderLeftColor: Colors.white,
    borderTopColor: Colors.transparent,
    borderBottomColor: Colors.transparent,
  },
  time: { minWidth: 32, textAlign: 'right' },
});
