import { type ReactNode, use, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useKeyboardOverlap } from '@/components/sheet/useKeyboardOverlap';
import { BackArrow } from '@/milestones/detail/BackArrow';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { Colors } from '@/theme/Colors';

const TALL = 380;
const LOW = 100;
/** The scroll offset at which the header is low. */
const LOW_AT = 400;

type Props = {
  /** Draws the top of the page in a height that shrinks while the page is scrolled. */
  header?: (height: Animated.AnimatedInterpolation<number>) => ReactNode;
  /** Lies on the lower edge of the header, until text gets there; without a header, it begins the page. */
  chip?: ReactNode;
  isBusy: boolean;
  onBack: () => void;
  children?: ReactNode;
};

/** A long page below a picture, with the way back always at hand. */
export function DetailFrame({ header, chip, isBusy, onBack, children }: Props) {
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const tall = Math.min(TALL, useWindowDimensions().height * 0.45);
  const [offset] = useState(() => new Animated.Value(0));
  const scroller = useRef<{ view: ScrollView | null; offset: number }>({ view: null, offset: 0 });
  const overlap = useKeyboardOverlap(scroller);

  const between = (from: number, to: number, end = LOW_AT) =>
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
      {isBusy && (
        <View style={[styles.busy, { top: top + 12 }]}>
          <ActivityIndicator color={Colors.themeGreen} accessibilityLabel={detailTexts.loading} />
        </View>
      )}
    </View>
  );
}

// A browser scrolls to the field that gets the focus, and would leave it behind the header.
const clearOfHeader = { scrollPaddingTop: LOW + 16 } as ViewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  chipOnEdge: { position: 'absolute', bottom: -14, left: 0, right: 0, alignItems: 'center' },
  chipAtTop: { alignItems: 'center' },
  content: { gap: 32, paddingTop: 32, paddingBottom: 48 },
  busy: {
    position: 'absolute',
    right: 12,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: Colors.semiTransparentWhite1,
  },
});
