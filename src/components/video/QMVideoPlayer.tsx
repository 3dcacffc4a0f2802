/*
 * Plays one video, inline or full screen, with a still, a play mark, controls and a loader around
 * it. Commands go to the VideoScreen through a ref, and what it reports comes back through
 * `onChange` into `state`, from which the play mark, the controls and the toggle follow. With a
 * still, the VideoScreen isn't mounted until the first start. Two hooks at the end time the loader
 * and the hiding of the controls.
 */
import { use, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { IsRecordCovered } from '@/components/layer/Covers';
import { becomeOnlyPlayer } from '@/components/video/onlyPlayer';
import { PlayerControls } from '@/components/video/PlayerControls';
import { type VideoHandle, VideoScreen, type VideoSource, type VideoState } from '@/components/video/VideoScreen';
import { Picture } from '@/platform/Picture';
import { OBJECT_FIT } from '@/platform/pictureStyle';
import { Colors } from '@/theme/Colors';

type Props = {
  /** An address; with `local`, a video packaged with the app. */
  url?: VideoSource | null;
  local?: boolean;
  /** A still that shows until the video is started. */
  thumbnailUrl?: string | null;
  showLoader?: boolean;
  /**
   * Full screen also fixes the fit to "contain" and the control colour to green, whatever
   * `resizeMode` and `bgColor` say.
   */
  isFullScreen?: boolean;
  /** Full screen only. */
  autoplay?: boolean;
  /** Counts only together with `isPaused`. */
  muted?: boolean;
  /**
   * True unless given, so `muted` alone silences the video and false lets the sound through.
   */
  isPaused?: boolean;
  videoStyles?: StyleProp<ViewStyle>;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  bgColor?: string;
  /** Raises the controls, for players whose lower end lies behind something. */
  hideControlButton?: boolean;
};

const atRest: VideoState = { isPlaying: false, isBuffering: false, time: 0, duration: 0 };

export function QMVideoPlayer({
  url,
  thumbnailUrl,
  showLoader = true,
  isFullScreen = false,
  autoplay = false,
  muted = false,
  isPaused = true,
  videoStyles,
  resizeMode = 'contain',
  bgColor = Colors.themeGreen,
  hideControlButton = false,
}: Props) {
  const { height: windowHeight } = useWindowDimensions();
  const video = useRef<VideoHandle>(null);
  const [state, setState] = useState(atRest);
  // Read at the first render only; a later change of `autoplay` starts nothing. Starting at once
  // also skips the still.
  const [isStarted, setStarted] = useState(isFullScreen && autoplay);
  const isSettling = useFirstSecond(url);
  const controls = useHiding(isFullScreen && state.isPlaying);

  // Nobody should hear the family behind the lock.
  const isCovered = use(IsRecordCovered);
  // Lifting the cover doesn't resume the video; the parent has to press play.
  useEffect(() => {
    if (isCovered) video.current?.pause();
  }, [isCovered]);

  // Until it is started, a video with a still costs nothing but the still.
  const isLoaded = isStarted || !thumbnailUrl;
  // On the first press over a still there is no VideoScreen yet, so the ref is empty and the call
  // does nothing. Being started then mounts it, and `startsAtOnce` does the playing. Otherwise the
  // call itself does.
  const play = () => {
    setStarted(true);
    video.current?.play();
  };
  const onChange = (next: VideoState) => {
    // Only the step from rest to playing claims the sound, not each report of the time that
    // follows.
    if (next.isPlaying && !state.isPlaying) becomeOnlyPlayer(video);
    setState(next);
  };
  const toggle = () => (state.isPlaying ? video.current?.pause() : play());
  // In full screen, a tap while the controls are hidden only brings them back; the next one
  // pauses.
  const onPressPicture = () => (isFullScreen && isStarted && !controls.areShown ? controls.show() : toggle());
  // Full screen shows the loader only in the first second of a video, inline also whenever it
  // buffers.
  const isBusy = showLoader && (isSettling || (!isFullScreen && state.isBuffering));
  // At a width of 375 the portrait box would be about 703 high; in a window of 800 it is held to
  // 656.
  const size = isFullScreen ? [styles.portrait, { maxHeight: windowHeight * 0.82 }] : styles.inline;

  return (
    <View style={[styles.box, size, videoStyles]}>
      {url && isLoaded ? (
        <VideoScreen
          ref={video}
          source={url}
          muted={muted && isPaused}
          startsAtOnce={isStarted}
          fit={OBJECT_FIT[isFullScreen ? 'contain' : resizeMode]}
          style={styles.fill}
          onChange={onChange}
        />
      ) : null}
      <Touchable
        onPress={onPressPicture}
        accessibilityLabel={state.isPlaying ? 'Pause video' : 'Play video'}
        style={styles.picture}
      >
        {!isStarted && thumbnailUrl ? (
          <Picture
            source={{ uri: thumbnailUrl }}
            resizeMode={isFullScreen ? 'contain' : resizeMode}
            style={styles.fill}
          />
        ) : null}
        {!state.isPlaying && !isBusy && (
          <Picture source={ImagesFile.Milestone.VIDEO_PLAY} resizeMode="contain" style={styles.playMark} />
        )}
      </Touchable>
      {controls.areShown && (
        <PlayerControls
          state={state}
          color={isFullScreen ? Colors.themeGreen : bgColor}
          trackColor={hideControlButton ? bgColor : Colors.semiTransparentWhite1}
          bottom={hideControlButton ? 125 : 0}
          onToggle={toggle}
          onSeek={seconds => video.current?.seek(seconds)}
        />
      )}
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />
        </View>
      )}
    </View>
  );
}

/** True for a second after each new video. */
function useFirstSecond(url: unknown) {
  // Holds the last video whose second is over. Comparing it with the current one makes the result
  // true in the very render that brings a new video, before an effect has run.
  const [settled, setSettled] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(url), 1000);
    // Without this, the timer of a video that was replaced could still store its address.
    return () => clearTimeout(timer);
  }, [url]);
  return settled !== url;
}

/** Controls that go away by themselves while `hides` holds, until the picture is touched. */
function useHiding(hides: boolean) {
  const [areShown, setShown] = useState(true);
  useEffect(() => {
    // No timer runs while the controls must stay or are already gone. Showing them again starts a
    // new three seconds.
    if (!hides || !areShown) return undefined;
    const timer = setTimeout(() => setShown(false), 3000);
    return () => clearTimeout(timer);
  }, [hides, areShown]);
  // When `hides` ends, as on a pause, the controls are back at once, whatever the stored flag
  // says. Inline it never holds, so they stay.
  return { areShown: areShown || !hides, show: () => setShown(true) };
}

/**
 * The picture lies over the whole video and takes its touches. The loader lies above both but lets
 * touches through, so a tap still works while it turns.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Colors.black },
  inline: { width: '100%', aspectRatio: 16 / 9 },
  /** The proportions of a video of 1600 by 3000. */
  portrait: { width: '100%', aspectRatio: 1600 / 3000 },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  playMark: { width: 56, height: 56 },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
