import { type ReactNode, use, useRef, useState } from 'react';
import { ActivityIndicator, Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BackArrow } from '@/components/detail/BackArrow';
import { useKeyboardOverlap } from '@/components/sheet/useKeyboardOverlap';
import { clearOfTop } from '@/platform/gestureStyles';
import { Colors } from '@/theme/Colors';

const LOW = 100;

type Props = {
  /** Draws the top of the page in a height that shrinks while the page is scrolled. */
  header?: (height: Animated.AnimatedInterpolation<number>) => ReactNode;
  /** Of the header before the page is scrolled, where the screen is high enough. */
  headerHeight?: number;
  /** The scroll offset at which the header is low. */
  lowAt?: number;
  /** Lies on the lower edge of the header, until text gets there; without a header, it begins the page. */
  chip?: ReactNode;
  /** In the upper corner, across from the way back. */
  actions?: ReactNode;
  isBusy: boolean;
  onBack: () => void;
  children?: ReactNode;
};

/** A long page below a picture, with the way back always at hand. */
export function DetailFrame({
  header,
  headerHeight = 380,
  lowAt = 400,
  chip,
  actions,
  isBusy,
  onBack,
  children,
}: Props) {
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const tall = Math.min(headerHeight, useWindowDimensions().height * 0.45);
  const [offset] = useState(() => new Animated.Value(0));
  const scroller = useRef<{ view: ScrollView | null; offset: number }>({ view: null, offset: 0 });
  const overlap = useKeyboardOverlap(scroller);

  const between = (from: number, to: number, end = lowAt) =>
    offset.interpolate({ inputRange: [0, end], outputRange: [from, to], extrapolate: 'clamp' });

  return (
    <View style={[styles.page, { paddingBottom: overlap }]}>
      <BackArrow onPress={onBack} isOverMedia={!!header} />
      <ScrollView
        ref={view => {
          scroller.current.view = view;
        }}
        stickyHeaderIndices={header ? [0] : undefined}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        style={clearOfHeader}
        onScroll={({ nativeEvent }) => {
          scroller.current.offset = nativeEvent.contentOffset.y;
          offset.setValue(nativeEvent.contentOffset.y);
        }}
      >
        {header && (
          <View>
            {header(between(tall, LOW))}
            <Animated.View style={[styles.chipOnEdge, { opacity: between(1, 0, 100) }]}>{chip}</Animated.View>
          </View>
        )}
        {/* Gives back what the header loses, so that the page doesn't jump. */}
        {header && <Animated.View style={{ height: between(0, tall - LOW) }} />}
        {!header && <View style={[styles.chipAtTop, { paddingTop: top + 64 }]}>{chip}</View>}
        <View style={styles.content}>{children}</View>
      </ScrollView>
      <View style={[styles.corner, { top: top + 12 }]}>
        {isBusy && (
          <View style={styles.busy}>
            <ActivityIndicator color={Colors.themeGreen} accessibilityLabel="Loading" />
          </View>
        )}
        {actions}
      </View>
    </View>
  );
}

// A browser scrolls to the field that gets the focus, and would leave it behind the header.
const clearOfHeader = clearOfTop(LOW + 16);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  chipOnEdge: { position: 'absolute', bottom: -14, left: 0, right: 0, alignItems: 'center' },
  chipAtTop: { alignItems: 'center' },
  content: { gap: 32, paddingTop: 32, paddingBottom: 48 },
  corner: { position: 'absolute', right: 12, flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  busy: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: Colors.semiTransparentWhite1,
  },
});
