import { type ReactNode, use, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { ContentAtTop } from '@/components/sheet/ContentAtTop';
import { useKeyboardOverlap } from '@/components/sheet/useKeyboardOverlap';
import { keepsToItself } from '@/platform/gestureStyles';

type Props = {
  /** How much less than the keyboard's height the content makes way; the rest can be scrolled to. */
  keyboardOffset?: number;
  children: ReactNode;
};

/** A sheet's content: scrolls when it is taller than the sheet, and keeps the focused field above the keyboard. */
export function SheetScroll({ keyboardOffset = 0, children }: Props) {
  const scroller = useRef<{ view: ScrollView | null; offset: number }>({ view: null, offset: 0 });
  const overlap = useKeyboardOverlap(scroller);
  const tellAtTop = use(ContentAtTop);
  const stillCovered = Math.min(overlap, keyboardOffset);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroller.current.offset = nativeEvent.contentOffset.y;
    tellAtTop(nativeEvent.contentOffset.y <= 0);
  };

  return (
    <View style={[styles.area, { paddingBottom: overlap - stillCovered }]}>
      <ScrollView
        ref={view => {
          scroller.current.view = view;
        }}
        nestedScrollEnabled
        overScrollMode="never"
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={keepsToItself}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: stillCovered }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
});
