import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Drawn } from '@/components/sheet/Drawn';
import { SheetScroll } from '@/components/sheet/SheetScroll';
import { useWindowInsets } from '@/platform/edges';

export type SheetBodyProps = {
  children?: ReactNode;
  /** Lets the content reach the sides, and the footer stand lower. */
  noSpace?: boolean;
  /** False: the content neither scrolls nor makes way for the keyboard. */
  scrollEnabled?: boolean;
  /** Drawn over the bottom of the sheet. */
  RenderFooter?: () => ReactNode;
};

type Props = SheetBodyProps & { keyboardOffset?: number; fills?: boolean };

/** The content of a sheet below its header, and the footer over its lower end. */
export function SheetBody({ children, noSpace, scrollEnabled = true, RenderFooter, keyboardOffset, fills }: Props) {
  const shape = [!noSpace && styles.inset, !scrollEnabled && styles.shrinks, fills && styles.fill];
  const { bottom } = useWindowInsets();
  const content = <View style={shape}>{children}</View>;
  return (
    <>
      {scrollEnabled ? <SheetScroll keyboardOffset={keyboardOffset}>{content}</SheetScroll> : content}
      {RenderFooter && (
        <View style={[styles.footer, { bottom: Math.max(noSpace ? 36 : 55, bottom + 8) }]}>
          <Drawn draw={RenderFooter} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  /** So that a list of its own has an end to scroll to. */
  shrinks: { flexShrink: 1 },
  fill: { flex: 1 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
