/*
 * Builds the top of the checklist page: the progress in the chosen bracket, then a card taken from
 * context. The progress has three outcomes: a text for a child who has outgrown the milestones,
 * nothing when the checklist has no sections, and otherwise the totals with a ring for each
 * section. The totals come from `overall` and the rings from the sections' own counts; neither is
 * worked out from the other. A press on the totals hands control back to the owner through
 * `onOverdueSection`.
 */
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isInSmartDetectionAge } from '@/common/utils/childAge';
import { Touchable } from '@/components/button/Touchable';
import { getMilestoneTabColor } from '@/components/milestone/areas';
import { ChecklistCard } from '@/components/milestone/checklistCard';
import type { MilestoneBracket } from '@/components/milestone/types';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { AreaRing } from '@/milestones/checklist/AreaRing';
import type { Checklist } from '@/milestones/checklist/checklist';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  ageGroup: MilestoneBracket;
  checklist: Checklist;
  /**
   * Comes from the owner, apart from the counts in `checklist`; at 0 the totals can't be pressed.
   */
  overdueCount: number;
  onOverdueSection: () => void;
  /** The child has outgrown the milestones. */
  isOver: boolean;
};

/** The beginning of the page: how far the child is, and a card on what else there is to find out. */
export function ChecklistOverview(props: Props) {
  const card = use(ChecklistCard);
  // The age decides together with the context: for an older child neither the card nor the room
  // kept for it is rendered.
  const isYoung = useStoreState(state => isInSmartDetectionAge(state.child));
  return (
    <>
      <Progress {...props} />
      {card && isYoung && <View style={styles.place}>{card}</View>}
    </>
  );
}

/** How far the child is in the chosen bracket. */
function Progress({ ageGroup, checklist, overdueCount, onOverdueSection, isOver }: Props) {
  // Tested before the sections, so a child who has outgrown the milestones sees this text even if
  // the checklist still holds some.
  if (isOver) return <DefaultText style={styles.over}>{TextConstant.Milestone.OverviewEmptyStateText}</DefaultText>;

  const { milestoneData, overall } = checklist;
  const completed = overall.overall_completed_milestones_count ?? 0;
  const total = overall.overall_total_milestones_count ?? 0;
  // The empty string serves as "none": it disables the press, hides the red part and adds nothing
  // to the label. With 5 of 20 achieved and 2 overdue the label is "5 of 20 achieved, 2 Overdue";
  // without overdue ones it ends after "achieved".
  const overdue = overdueCount > 0 ? `${overdueCount} Overdue` : '';
  // Without sections there would be no rings to show, so the whole card is left out.
  if (milestoneData.length === 0) return null;

  // Each ring is keyed by its category, so two sections of one checklist must not share one.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <DefaultText size={FONT_SIZE.LARGE} lines={1} style={styles.bracket}>
          {ageGroup.ageGroup}
        </DefaultText>
        <Touchable
          onPress={onOverdueSection}
          disabled={!overdue}
          reach={14}
          accessibilityLabel={`${completed} of ${total} achieved${overdue && `, ${overdue}`}`}
          style={styles.line}
        >
          <DefaultText type={FONT_TYPE.MEDIUM}>{`${completed}/${total}`}</DefaultText>
          {!!overdue && (
            <>
              <DefaultText type={FONT_TYPE.MEDIUM}>{' | '}</DefaultText>
              <DefaultText type={FONT_TYPE.MEDIUM} color="#F6656D">
                {overdue}
              </DefaultText>
            </>
          )}
        </Touchable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rings}>
        {milestoneData.map(({ category, completed_milestones_count, total_milestones_count }) => (
          <AreaRing
            key={category}
            color={getMilestoneTabColor(category)}
            completed={completed_milestones_count ?? 0}
            total={total_milestones_count ?? 0}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` lets the row of rings fill the card, so that `space-between` can spread them; when
 * they need more room than that, the row scrolls sideways.
 */
const styles = StyleSheet.create({
  over: { lineHeight: 20, marginBottom: 16 },
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.cyanPrimary },
  line: { flexDirection: 'row', alignItems: 'center' },
  bracket: { flex: 1 },
  /** Kept while the card loads, so that no answer below moves from under a finger. */
  place: { minHeight: 312, marginTop: 40, marginBottom: 20 },
  rings: { flexGrow: 1, justifyContent: 'space-between', gap: 12 },
});
