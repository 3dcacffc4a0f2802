/*
 * Shows a progress bar with its percentage in words below it, and below that whatever the caller
 * passes as children. One number, `percent`, feeds the bar's width, the value for assistive
 * technology and the text, so the three agree.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * From 0 to 100, and not clamped here: 25 fills a quarter of the track and reads "25%
   * Completed".
   */
  percent: number;
  isSaving?: boolean;
  /** A word on the page, which then stands out. */
  children?: ReactNode;
};

/** How far the parent has come. */
export function Completed({ percent, isSaving = false, children }: Props) {
  // The tint goes by whether `children` is truthy, so a condition that yields false leaves the
  // view untinted.
  return (
    <View style={children ? styles.tinted : undefined}>
      <View
        role="progressbar"
        aria-label="Completed"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        style={styles.track}
      >
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
      <View style={styles.line}>
        {isSaving && <ActivityIndicator size="small" color={Colors.themeGreen} accessibilityLabel="Saving" />}
        <DefaultText size={FONT_SIZE.SMALL} color={Colors.textCol}>{`${percent}% Completed`}</DefaultText>
      </View>
      {children}
    </View>
  );
}

/**
 * The line has a fixed height, so the spinner that comes and goes doesn't move what stands below.
 */
const styles = StyleSheet.create({
  tinted: { backgroundColor: Colors.themeRedLight },
  track: { height: 6, backgroundColor: Colors.weekDayButtonBackcground },
  bar: { height: 6, backgroundColor: Colors.themeRed },
  line: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingRight: 16,
  },
});
