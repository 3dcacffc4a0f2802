/*
 * Draws a one-line label on a rounded ground of the given colour, with dark words if that colour
 * string exactly equals one of two pale theme colours and white words otherwise.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Grounds on which white words can't be read. */
const pale: readonly string[] = [Colors.mileCognitiveLabelColor, Colors.graphLightPurple];

/** What an article or an activity is about. */
export function CategoryPill({ label, color }: { label: string; color: string }) {
  // An empty label draws nothing, so a caller may pass '' for an unknown category without leaving
  // a blank coloured spot.
  if (!label) return null;
  return (
    <View style={[styles.pill, { backgroundColor: color }]}>
      <DefaultText
        type={FONT_TYPE.MEDIUM}
        size={FONT_SIZE.EXTRA_SMALL}
        color={pale.includes(color) ? Colors.textPrimary : Colors.white}
        lines={1}
      >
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
