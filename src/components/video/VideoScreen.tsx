/*
 * Plays a video with expo-video and leaves the controls to the parent. Commands come in through
 * `ref`, and the player's state goes out through `onChange`. Nothing is kept here: after each of
 * the three player events `tell` reads the whole state afresh from the player.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A video's address, or a video packaged with the app. */
export type VideoSource = string | number | { uri: string };

/**
 * Both times are in seconds.
 */
export type VideoState = { isPlaying: boolean; isBuffering: boolean; time: number; duration: number };

export type VideoHandle = {
  /** Starts anew after the end. */
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
};

export type VideoScreenProps = {
  source: VideoSource;
  muted: boolean;
  /** Plays as soon as it is drawn. */
  startsAtOnce: boolean;
  fit: 'contain' | 'cover' | 'fill';
  style?: StyleProp<ViewStyle>;
  onChange: (state: VideoState) => void;
  ref?: Ref<VideoHandle>;
};

/** The moving picture alone, without controls. */
export function VideoScreen({ source, muted, startsAtOnce, fit, style, onChange, ref }: VideoScreenProps) {
  // This callback sets up a newly created player. A later change of `muted` doesn't pass through
  // it, which is why the effect below sets it again.
  const player = useVideoPlayer(source, created => {
    // In seconds, so `onChange` hears about the time some four times a second during play.
    created.timeUpdateEventInterval = 0.25;
    created.muted = muted;
    if (startsAtOnce) created.play();
  });
  useEffect(() => setMuted(player, muted), [player, muted]);

  const tell = () =>
    onChange({
      isPlaying: player.playing,
      isBuffering: player.status === 'loading',
      time: player.currentTime,
      duration: player.duration,
    });
  useEventListener(player, 'timeUpdate', tell);
  useEventListener(player, 'playingChange', tell);
  useEventListener(player, 'statusChange', tell);

  useImperativeHandle(ref, () => ({
    play: () => {
      // The last tenth of a second counts as the end: a video of 60 seconds has ended from 59.9
      // on. While the duration is still 0 nothing has ended.
      const hasEnded = player.duration > 0 && player.currentTime >= player.duration - 0.1;
      if (hasEnded) player.replay();
      else player.play();
    },
    pause: () => player.pause(),
    // `seekBy` takes a distance, not a place: to get from 40 to 30 seconds it is given -10.
    seek: seconds => player.seekBy(seconds - player.currentTime),
  }));

  return <VideoView player={player} nativeControls={false} contentFit={fit} style={style} />;
}

function setMuted(player: VideoPlayer, muted: boolean) {
  player.muted = muted;
}
