import { type ReactNode, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';

import { Layer } from '@/components/layer/Layer';
import { ContentAtTop } from '@/components/sheet/ContentAtTop';
import { useSheetMotion } from '@/components/sheet/useSheetMotion';
import { DragView, type DragViewProps } from '@/platform/DragView';
import { useWindowInsets } from '@/platform/edges';
import { Colors } from '@/theme/Colors';

type Props = {
  closable: boolean;
  draggable: boolean;
  leaving: boolean;
  close: () => void;
  onGone: () => void;
  colThemebg?: boolean;
  setHeight?: boolean;
  accessibilityLabel: string;
  children: (close: () => void) => ReactNode;
};

// Fixed once: turning the phone later leaves the height as it is.
const tallHeight = Dimensions.get('window').height * 0.9;

/** The dimmed page and the panel that slides over it. */
export function SheetPanel({ closable, draggable, leaving, close, onGone, ...look }: Props) {
  const motion = useSheetMotion({ leaving, close, onGone });
  const { bottom: paddingBottom } = useWindowInsets();
  const leave = () => closable && close();
  const background = look.colThemebg ? styles.green : styles.white;

  return (
    <Layer onBack={leave} accessibilityLabel={look.accessibilityLabel}>
      {/* No button: keyboards and screen readers have the close button and the back button. */}
      <Animated.View
        style={[styles.overlay, motion.overlayStyle]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={leave}
      />
      <View style={styles.room}>
        <PulledView
          enabled={draggable && closable && !leaving}
          onMove={motion.onMove}
          onEnd={motion.onEnd}
          // Takes the first focus, so that no field opens the keyboard by itself.
          tabIndex={-1}
          onLayout={motion.onLayout}
          style={[styles.slide, look.setHeight && { height: tallHeight }, motion.panelStyle]}
        >
          <View style={[styles.belowEdge, background]} />
          <View style={[styles.panel, look.setHeight && styles.fill, background, { paddingBottom }]}>
            {draggable && closable && (
              <View style={styles.grip}>
                <View style={styles.handle} />
              </View>
            )}
            {look.children(close)}
          </View>
        </PulledView>
      </View>
    </Layer>
  );
}

/** Can be pulled down while its content is scrolled to the top. */
function PulledView({ enabled, ...view }: Omit<DragViewProps, 'way'>) {
  const [isAtTop, setAtTop] = useState(true);
  return (
    <ContentAtTop value={setAtTop}>
      <DragView way="down" enabled={enabled && isAtTop} {...view} />
    </ContentAtTop>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  slide: { maxHeight: '92%' },
  panel: { flexShrink: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  /** Fills the gap below the panel while it bounces. */
  belowEdge: { position: 'absolute', top: '99%', left: 0, right: 0, height: 60 },
  white: { backgroundColor: Colors.white },
  green: { backgroundColor: Colors.themeGreenLight },
  grip: { height: 16, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: '#D2D2D2' },
});
