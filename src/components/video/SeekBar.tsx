/*
 * Draws the position of a video as a bar with a knob, and turns touches, drags, arrow keys and
 * accessibility actions into times for `onSeek`. It holds no position of its own: the knob moves
 * when the parent passes a new `time` back. A touch notes the time under the finger, and a drag
 * then counts from that note, so the touch has to come first. All these ways end in `seekTo`,
 * which keeps the time within the video.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { useArrowKeys } from '@/components/carousel/useArrowKeys';
import { clockTime } from '@/components/video/clockTime';
import { DragView } from '@/platform/DragView';
import { forAppAlone } from '@/platform/gestureStyles';

type Props = {
  time: number;
  duration: number;
  /** Of the knob and of what has been played. */
  color: string;
  /** Of what is still to come. */
  trackColor: string;
  onSeek: (seconds: number) => void;
};

const arrowStep = 5;

export function SeekBar({ time, duration, color, trackColor, onSeek }: Props) {
  // Zero until the first layout. Touches and drags are divided by it, so they do nothing before
  // then.
  const [width, setWidth] = useState(0);
  // With 30 of 120 seconds played this is 0.25, and the knob stands at 25%. Without a duration it
  // is 0, not the outcome of a division by zero.
  const share = duration > 0 ? Math.min(1, time / duration) : 0;

  const seekTo = (seconds: number) => duration > 0 && onSeek(Math.min(duration, Math.max(0, seconds)));
  // Drags add their `dx` to this and not to `time`, which changes with the very seeks that the
  // drag causes.
  const touched = useRef(0);
  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    if (width === 0) return;
    // On a bar 300 wide and a video of 120 seconds, a touch at 75 gives 30 seconds.
    touched.current = (nativeEvent.locationX / width) * duration;
    seekTo(touched.current);
  };
  // Near an end the step is cut short: from 118 of 120 seconds, one step on leads to 120, not 123.
  const step = (by: 1 | -1) => seekTo(time + by * arrowStep);
  const keys = useArrowKeys(true, step);

  return (
    <DragView
      way="sideways"
      onMove={({ dx }) => width > 0 && seekTo(touched.current + (dx / width) * duration)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel="Position in the video"
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(time)}
      aria-valuetext={clockTime(time)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.area, forAppAlone]}
      {...keys}
    >
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderGrant={touch} />
      <View style={[styles.track, { backgroundColor: trackColor }]} />
      <View style={[styles.track, { width: `${share * 100}%`, backgroundColor: color }]} />
      <View style={[styles.knob, { left: `${share * 100}%`, backgroundColor: color }]} />
    </DragView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, height: 44, justifyContent: 'center', cursor: 'pointer' },
  track: { position: 'absolute', left: 0, width: '100%', height: 4, borderRadius: 2, pointerEvents: 'none' },
  knob: {
    position: 'absolute',
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
    pointerEvents: 'none',
  },
});
