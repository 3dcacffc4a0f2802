/*
 * Draws a short label on a rounded fill, with both colours taken from one colour set so that they
 * belong together. The pill is as wide as its text, and shrinks to one cut-off line where a row is
 * tight.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import type { ColorSet } from '@/theme/areaColors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { label: string; color: Pick<ColorSet, 'selectedBgCol' | 'onFill'> };

/** What an article or an activity is about. */
export function CategoryPill({ label, color }: Props) {
  // Without this an empty label would leave a small coloured blob of padding.
  if (!label) return null;
  return (
    <View style={[styles.pill, { backgroundColor: color.selectedBgCol }]}>
      <DefaultText type={FONT_TYPE.MEDIUM} size={FONT_SIZE.EXTRA_SMALL} color={color.onFill} lines={1}>
        {label}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 22,
  },
});
