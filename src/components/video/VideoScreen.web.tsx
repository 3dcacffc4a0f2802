/*
 * Plays a video in the browser's video element, with the same props and handle as the other
 * `VideoScreen`. The element itself holds the state: its events call `tell`, which reads that
 * state and hands it to `onChange`, while the handle acts on the element directly. Nothing happens
 * in either direction while the element isn't mounted.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoScreenProps, VideoSource } from '@/components/video/VideoScreen';

/** The browser's own player: it loads no more than the first picture before it is started. */
export function VideoScreen({ source, muted, startsAtOnce, fit, style, onChange, ref }: VideoScreenProps) {
  const video = useRef<HTMLVideoElement>(null);

  // Refused where the user hasn't touched the page yet; the play button stays.
  const play = () => void video.current?.play().catch(() => undefined);
  // Lets the effect that runs once call `play` without naming it as a dependency.
  const begin = useEffectEvent(play);

  // Stands before the effect that starts the video. Effects run in order, so the sound is already
  // off when a muted video begins, which browsers allow more readily.
  useEffect(() => {
    if (video.current) video.current.muted = muted;
  }, [muted]);
  useEffect(() => {
    if (startsAtOnce) begin();
  }, []);

  const tell = () => {
    const { current } = video;
    if (!current) return;
    // A paused or failed video doesn't count as buffering, however little of it is loaded. The
    // duration is NaN before the metadata arrives and infinite for a live stream; both are told as
    // 0.
    onChange({
      isPlaying: !current.paused && !current.ended,
      isBuffering: !current.paused && !current.error && current.readyState < 3,
      time: current.currentTime,
      duration: Number.isFinite(current.duration) ? current.duration : 0,
    });
  };

  useImperativeHandle(ref, () => ({
    play,
    pause: () => video.current?.pause(),
    seek: seconds => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  return (
    <video
      ref={video}
      src={addressOf(source)}
      preload="metadata"
      playsInline
      style={{ ...(StyleSheet.flatten(style) as object), objectFit: fit }}
      onLoadedMetadata={tell}
      onPlay={tell}
      onPlaying={tell}
      onPause={tell}
      onWaiting={tell}
      onTimeUpdate={tell}
      onError={tell}
    />
  );
}

const addressOf = (source: VideoSource) => (typeof source === 'object' ? source.uri : String(source));
