/*
 * Draws the heading of one checklist section and, on request, a bar with the achieved count beside
 * it. The category of the section picks the colours, and its own counts give the length of the
 * bar, so nothing is counted here.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { getMilestoneTabColor } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import type { ChecklistSection } from '@/milestones/checklist/checklist';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { section: ChecklistSection; hasProgress?: boolean };

/** The name of an area over its milestones, and how many of them are achieved. */
export function AreaHeader({ section, hasProgress = false }: Props) {
  // Absent counts become 0, so such a section reads "0/0" over an empty bar.
  const { category, title, completed_milestones_count: completed = 0, total_milestones_count: total = 0 } = section;
  const { bgColor, selectedBgCol } = getMilestoneTabColor(category);
  // Between 0 and 1: 3 of 12 gives 0.25, a width of 25%. A total of 0 would otherwise divide by
  // zero, and the cap keeps 13 of 12 at a full bar.
  const share = total > 0 ? Math.min(completed / total, 1) : 0;

  // The bar and its figures are one element to a screen reader, which hears "3 of 12 achieved"
  // instead of "3/12".
  return (
    <View style={styles.header}>
      <DefaultText size={FONT_SIZE.X_LARGE} accessibilityRole="header">
        {category === Enums.MilestoneUITabs.SOCIAL ? 'Social/Emotional' : title}
      </DefaultText>
      {hasProgress && (
        <View accessible accessibilityLabel={`${completed} of ${total} achieved`} style={styles.progress}>
          <View style={[styles.track, { backgroundColor: bgColor }]}>
            <View style={[styles.filled, { width: `${share * 100}%`, backgroundColor: selectedBgCol }]} />
          </View>
          <DefaultText size={FONT_SIZE.SMALL} type={FONT_TYPE.MEDIUM}>{`${completed}/${total}`}</DefaultText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingTop: 20, paddingBottom: 4 },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  track: { width: '88%', height: 8, borderRadius: 4, overflow: 'hidden' },
  filled: { height: '100%', borderRadius: 4 },
});
