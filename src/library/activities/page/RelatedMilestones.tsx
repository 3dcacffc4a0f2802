/*
 * Lists the milestones that belong to an activity as cards, each in a color chosen from its state.
 * The card comes from the milestones screens, which are loaded when first needed.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { getMilestoneTabColor } from '@/components/milestone/areas';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import type { RelatedMilestone } from '@/library/activities/types';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The dynamic import keeps those screens out of this module's own imports. Until they are there, a
 * grey box 96 points high holds each card's place.
 */
const MilestoneCard = lazyScreen(
  () => import('@/milestones/screens').then(m => m.MilestoneCard),
  () => <View style={styles.waiting} />,
);

const { BehaviourOverdueStatus, MilestoneUITabs } = Enums;

/**
 * NOT_AVAILABLE means the color of the milestone's area; any other kind gets the overdue color,
 * whatever the area.
 */
const colorsOf = ({ overdueKind, area }: RelatedMilestone) =>
  getMilestoneTabColor(overdueKind === BehaviourOverdueStatus.NOT_AVAILABLE ? area : MilestoneUITabs.OVERDUE);

/** What the child practices with an activity; the parent can answer right here. */
export function RelatedMilestones({ milestones }: { milestones: readonly RelatedMilestone[] }) {
  // Returns before the heading, so an activity without milestones leaves no empty section.
  if (milestones.length === 0) return null;
  return (
    <View style={styles.section}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE}>
        Related milestones
      </DefaultText>
      {milestones.map(milestone => (
        <MilestoneCard
          key={milestone.id}
          data={milestone}
          ageGroup={milestone.ageGroup ?? undefined}
          color={colorsOf(milestone)}
          mixpanelText="Activities: Related Milestones"
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16 },
  waiting: { height: 96, borderRadius: 8, backgroundColor: Colors.inputBackground },
});
