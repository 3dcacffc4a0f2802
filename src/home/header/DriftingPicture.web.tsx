/*
 * Moves the picture with CSS keyframes instead of a running script. The outer layer drifts and the
 * inner one swells, because both animate `transform` and on a single element one would replace the
 * other. While anything in the document scrolls, a hook pauses both and lets them go on shortly
 * after.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { DriftingPictureProps } from '@/home/header/DriftingPicture';
import { Picture } from '@/platform/Picture';

/** The browser moves the picture by itself; the app's own animations would take a part of every frame. */
export function DriftingPicture({ uri, width, isMoving, onLoad }: DriftingPictureProps) {
  const layer = useRef<View>(null);
  useRestWhileScrolling(layer, isMoving);

  return (
    <View ref={layer} style={[styles.layer, { width }, isMoving && styles.drifting]}>
      <View style={[styles.picture, isMoving && styles.swelling]}>
        <Picture source={{ uri }} style={styles.picture} onLoad={onLoad} />
      </View>
    </View>
  );
}

/** Not every computer can move a picture and the page at once. */
function useRestWhileScrolling(layer: RefObject<View | null>, isMoving: boolean) {
  useEffect(() => {
    if (!isMoving) return undefined;
    // On the web the ref holds a DOM element, which the React Native type doesn't tell.
    const element = layer.current as unknown as HTMLElement;
    let end: ReturnType<typeof setTimeout> | undefined;
    // The swelling runs on a child of the layer, so without `subtree` only the drift would pause.
    const all = (act: 'pause' | 'play') => element.getAnimations({ subtree: true }).forEach(one => one[act]());
    const onScroll = () => {
      // A pending timer means the pause is already on. Each further event only puts off the end:
      // scrolling at 0, 100 and 150 ms resumes at 350 ms.
      if (end === undefined) all('pause');
      clearTimeout(end);
      end = setTimeout(() => {
        end = undefined;
        all('play');
      }, 200);
    };
    // Scroll events of inner elements don't bubble, so only the capture phase hears them here.
    document.addEventListener('scroll', onScroll, { capture: true, passive: true });
    return () => {
      clearTimeout(end);
      document.removeEventListener('scroll', onScroll, { capture: true });
    };
  }, [layer, isMoving]);
}

/**
 * Without linear timing the browser would ease in and out between every two keyframes.
 */
const endless = { animationTimingFunction: 'linear', animationIterationCount: 'infinite' };

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, transform: [{ translateX: -200 }] },
  picture: { width: '100%', height: '100%' },
  drifting: {
    ...endless,
    animationDuration: '56s',
    animationKeyframes: {
      '0%': { transform: 'translateX(-200px)' },
      '50%': { transform: 'translateX(0)' },
      '100%': { transform: 'translateX(-200px)' },
    },
  } as ViewStyle,
  swelling: {
    ...endless,
    animationDuration: '84s',
    animationKeyframes: {
      '0%': { transform: 'scale(1)' },
      '33.3%': { transform: 'scale(1.3)' },
      '66.7%': { transform: 'scale(1)' },
      '100%': { transform: 'scale(1.3)' },
    },
  } as ViewStyle,
});
