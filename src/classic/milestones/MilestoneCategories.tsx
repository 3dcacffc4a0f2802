/*
 * Loads the milestones of one age bracket and shows a progress card above tabs that list them. The
 * card's counts come from the loaded data and not from the route, so they follow each reload. Two
 * questions, one for unchecking and one for the time frame, share a single sheet, and a handler
 * made by `open` picks which one it shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AgeCardItem } from '@/classic/milestones/AgeCardItem';
import { MilestoneCategoriesTabs } from '@/classic/milestones/MilestoneCategoriesTabs';
import { TimeframeModal } from '@/classic/milestones/TimeframeModal';
import type { Milestone } from '@/classic/milestones/types';
import { UncheckReasonModal } from '@/classic/milestones/UncheckReasonModal';
import { useCategories } from '@/classic/milestones/useCategories';
import { Enums } from '@/common/Enums';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { ChildRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { useWayBack } from '@/components/navigation/useWayBack';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { nameScreen } from '@/platform/sessionRecording';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';

/**
 * `ask` is the component itself, so both candidates must accept the same three props. It has to
 * sit inside an object, because a state setter would call a bare function as an updater.
 */
type Question = { milestone: Milestone; ask: typeof UncheckReasonModal | typeof TimeframeModal };

/** The milestones of one age bracket, by area. */
export function MilestoneCategories({ navigation, route }: ScreenProps<ChildRoutes, 'MileStoneCategories'>) {
  const { item, fromClinical = false, initialRoute } = route.params;
  const child = useSelectedChild();
  const { data, failure, reload } = useCategories(item);
  const [question, setQuestion] = useState<Question>();
  // Kept apart from `question`, so the sheet still has its content after it is told to close.
  const [isOpen, setOpen] = useState(false);
  useWayBack(fromClinical ? undefined : () => navigateToMilestones(navigation));
  useOnFocus(() => nameScreen('Milestone Categories'));

  // Called with a component, it returns the handler for the tabs, which then supplies the
  // milestone.
  const open = (ask: Question['ask']) => (milestone: Milestone) => {
    setQuestion({ milestone, ask });
    setOpen(true);
  };
  // The sheet doesn't say whether the question was answered, so closing it this way reloads in
  // either case.
  const close = () => {
    setOpen(false);
    reload();
  };

  // Age essentials don't count towards progress: of 12 behaviours with 2 essentials and 5 of the
  // others checked, the card shows 5/10.
  const counted = data?.behaviours.filter(({ area }) => area !== Enums.BehaviourArea.AGE_ESSENTIALS) ?? [];
  // The keys match those of the route's item, so spreading them after it overrides its older
  // numbers.
  const counts = {
    checked_milestones: counted.filter(({ isChecked }) => isChecked).length,
    total_milestones: counted.length,
  };

  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!data) return <LoadWaiting what="the milestones" failure={failure} onRetry={reload} />;
  return (
    <View style={styles.page}>
      {child && (
        <>
          <View style={styles.card}>
            <AgeCardItem item={{ ...item, ...counts }} index={0} />
          </View>
          <MilestoneCategoriesTabs
            {...data}
            currentChild={child}
            initialRouteName={initialRoute}
            refreshData={reload}
            handleUncheck={open(UncheckReasonModal)}
            handleUpdateTimeFrame={open(TimeframeModal)}
          />
          <QMActionSheet open={isOpen} onClose={close} accessibilityLabel="Milestone">
            {question && (
              <question.ask behaviour={question.milestone} childId={child.id} onClose={() => setOpen(false)} />
            )}
          </QMActionSheet>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white }, card: { padding: 16 } });
