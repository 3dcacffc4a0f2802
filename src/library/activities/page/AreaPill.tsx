/*
 * Draws a label in a pill whose background and text colors both come from the category, so that
 * the two match. The label is the caller's to choose.
 */
import { StyleSheet, View } from 'react-native';

import { getActivityTabColor } from '@/common/activityColors';
import { DefaultText } from '@/components/text/DefaultText';

type Props = { category?: number | null; label?: string | null };

/** The area of development that an activity is for, large. */
export function AreaPill({ category, label }: Props) {
  // The category may be missing; it is passed on as it is, and getActivityTabColor settles the
  // colors.
  const { labelColor, onFill } = getActivityTabColor(category);
  return (
    <View style={[styles.pill, { backgroundColor: labelColor }]}>
      <DefaultText color={onFill}>{label}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', paddingVertical: 7, paddingHorizontal: 18, borderRadius: 20 },
});
