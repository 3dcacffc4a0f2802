/*
 * Keeps a sheet mounted for as long as its way out takes. Opening mounts the panel, which measures
 * itself and slides in; when the parent turns `open` off, the panel gets `leaving`, slides back
 * and reports through `onGone`, and only then is it removed. Dragging, tapping and going back
 * merely call `onClose`, so the parent has to change `open` for anything to move.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { Layer } from '@/components/layer/Layer';
import { DragView } from '@/platform/DragView';
import { useWindowInsets } from '@/platform/edges';
import { movesNatively } from '@/platform/motion';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { Colors } from '@/theme/Colors';

type Props = { open: boolean; onClose: () => void; accessibilityLabel: string; children: ReactNode };

/** A sheet that slides down from the top edge. */
export function QMTopActionSheet({ open, ...panel }: Props) {
  // Outlasts `open` by the time of the slide out.
  const [isThere, setThere] = useState(open);
  // Setting state while rendering makes React render again at once, and the condition is false by
  // then, so it does not loop. If `onGone` arrives after the sheet was opened again, this puts the
  // panel back before it is lost.
  if (open && !isThere) setThere(true);
  return isThere ? <Panel {...panel} leaving={!open} onGone={() => setThere(false)} /> : null;
}

type PanelProps = Omit<Props, 'open'> & { leaving: boolean; onGone: () => void };

function Panel({ leaving, onClose, onGone, accessibilityLabel, children }: PanelProps) {
  const { top } = useWindowInsets();
  const { onLayout, panelStyle } = useSlide(leaving, onGone);
  // During the slide out further taps are ignored, so `onClose` is not called again.
  const close = () => !leaving && onClose();

  return (
    <Layer onBack={close} accessibilityLabel={accessibilityLabel}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.overlay} onStartShouldSetResponder={() => true} onResponderRelease={close} />
      <DragView
        way="up"
        onStart={close}
        tabIndex={-1}
        onLayout={onLayout}
        style={[styles.panel, { paddingTop: top }, panelStyle]}
      >
        <ScrollView style={styles.scroll}>{children}</ScrollView>
        <Touchable onPress={close} accessibilityLabel="Close" reach={20} style={styles.handle} />
      </DragView>
    </Layer>
  );
}

/** In from above once its height is known, and out again. */
function useSlide(leaving: boolean, onGone: () => void) {
  const isReduced = useReducedMotion();
  const [height, setHeight] = useState(0);
  // The initialiser runs once, so one animated value lasts for the panel's whole life.
  const [place] = useState(() => new Animated.Value(0));
  // The slide waits for both: without a height there is no distance to cover, and without the
  // motion setting the duration is unknown.
  const isReady = height > 0 && isReduced !== undefined;

  // Reads the latest `onGone` without making it a dependency. It is a new function on each render
  // of the parent, and as a dependency it would restart the slide.
  const slide = useEffectEvent(() => {
    const toValue = leaving ? 0 : 1;
    const duration = isReduced ? 0 : 500;
    // With reduced motion the duration is 0, but the callback still runs, so the panel is removed
    // in that case too.
    Animated.timing(place, { toValue, duration, useNativeDriver: movesNatively }).start(() => leaving && onGone());
  });
  useEffect(() => {
    if (isReady) slide();
  }, [isReady, leaving]);

  // A panel 300 high stands at -300 while `place` is 0, at -150 at 0.5 and at 0 once it is 1.
  return {
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    panelStyle: {
      // Until it is measured it must not be seen in its place.
      opacity: height > 0 ? 1 : 0,
      transform: [{ translateY: place.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] }) }],
    },
  };
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: Colors.semiTransparent },
  panel: { maxHeight: '92%', backgroundColor: Colors.flashMessageBg },
  scroll: { flexGrow: 0 },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 12,
    marginBottom: 8,
    borderRadius: 2,
    backgroundColor: Colors.dragger,
  },
});
