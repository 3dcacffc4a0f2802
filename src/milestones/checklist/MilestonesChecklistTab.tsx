/*
 * Lets the parent pick an age bracket and shows its milestones in one flat list. The pick goes
 * through onSelectAgeGroup into choice, useChecklist loads both lists for it, presentRows and
 * overdueRows turn them into rows, and drawRow gives a row its component. HoldCards passes
 * holdCards down, so that what a card opens can keep the list from sorting meanwhile. Without a
 * checklist the page tests in this order: the child fits no bracket, the picker found none without
 * failing, and otherwise it waits or shows the failure.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { isPastAnswers } from '@/common/utils/childAge';
import { defaultAgeGroup } from '@/components/ageGroups/ageGroupTag';
import { SelectAgeGroupBar } from '@/components/ageGroups/SelectAgeGroupBar';
import type { Missing } from '@/components/ageGroups/useAgeGroups';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { overdueColors } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { AreaHeader } from '@/milestones/checklist/AreaHeader';
import { colorsOf } from '@/milestones/checklist/checklist';
import { ChecklistOverview } from '@/milestones/checklist/ChecklistOverview';
import { type ChecklistRow, overdueRows, presentRows } from '@/milestones/checklist/checklistRows';
import { CompletedMilestone } from '@/milestones/checklist/CompletedMilestone';
import { MilestoneCard } from '@/milestones/checklist/MilestoneCard';
import { HoldCards } from '@/milestones/checklist/settling';
import { useChecklist } from '@/milestones/checklist/useChecklist';
import { useChecklistAlerts } from '@/milestones/checklist/useChecklistAlerts';
import { type ChecklistProps, useChecklistScroll } from '@/milestones/checklist/useChecklistScroll';
import { milestoneTexts } from '@/milestones/milestoneTexts';
import { steadyRows } from '@/platform/longLists';
import { useTouchPause } from '@/platform/useTouchPause';
import { analyticsClient } from '@/services/analyticsClient';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Shared for the start and for each reset: setting the same array again is no change for React.
 */
const none: readonly number[] = [];

// After an answer, only the cards that it changes are drawn again.
const Card = memo(MilestoneCard);

/** The milestones of one age bracket by area, and the overdue ones of earlier brackets. */
export function MilestonesChecklistTab(screen: ChecklistProps) {
  // Guards the tracking below, as the tab can stay mounted while another screen is in front.
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const brackets = useStoreState(state => state.milestoneAgeGroup);
  // The pick together with the birth it was made for. An undefined bracket inside it means that
  // the picker reported none.
  const [choice, setChoice] = useState<{ birth: string; bracket?: MilestoneAgeGroup }>();
  // With a failure inside, the page offers a retry; without one, it says that there is nothing at
  // this age.
  const [missing, setMissing] = useState<Missing>();
  const [openAreas, setOpenAreas] = useState(none);
  // Serves as the key of the picker: raising it mounts a new picker, which starts from the
  // beginning.
  const [attempt, setAttempt] = useState(0);

  // Chosen for another child, or before the birth was corrected, it would be the wrong age.
  const birth = [child.id, child.dob, child.isBirthPremature, child.birthPrematureWeek].join();
  // Compared while rendering, so a stale pick is dropped at once and not one render later. If
  // isBirthPremature goes from false to true, the joined text differs, bracket becomes undefined
  // and nothing is shown for the old age until the picker reports again.
  const bracket = choice && choice.birth === birth ? choice.bracket : undefined;
  // list is the answer as it was loaded, checklist the same one regrouped by the settled answers.
  // Alerts therefore go by list, rows by checklist. What remains in past is overdueFailure and
  // reloadOverdue.
  const { list, checklist, overdue, failure, reload, holdCards, ...past } = useChecklist(bracket);
  const age = list?.age;
  // Two lists: when one changes, the rows of the other are the same and aren't drawn again.
  const present = presentRows(checklist?.milestoneData, openAreas);
  const late = overdueRows(overdue?.milestoneData);
  // Overdue milestones wait for the bracket's own list, even if they arrive first. They come last,
  // so their heading's index depends on how many rows the areas above have unfolded.
  const rows = checklist ? [...present, ...late] : [];
  const { list: flatList, listProps, onOverdueSection } = useChecklistScroll(screen, rows);
  useChecklistAlerts(list);
  useTouchPause(list !== undefined);
  // Sends a view when the tab gets the focus, and again when the child or the bracket changes
  // while it has it. Losing the focus runs this too, but sends nothing.
  useEffect(() => {
    if (isFocused) analyticsClient.track('Milestone Checklist Tab', { type: 'View' });
  }, [isFocused, child.id, bracket?.id]);

  const onSelectAgeGroup = (group?: MilestoneAgeGroup, cause?: 'click') => {
    // Pressing the bracket that is already shown changes no id that useChecklist loads by, so it
    // has to ask for a reload itself. Reports without a click don't.
    if (cause === 'click' && group?.id === bracket?.id) reload();
    setChoice({ birth, bracket: group });
    setOpenAreas(none);
  };
  // Adds or removes one area in a new array: with [2] open, 4 gives [2, 4] and 2 gives []. It
  // starts from the latest state, so two quick presses both count.
  const toggle = (area: number) =>
    setOpenAreas(open => (open.includes(area) ? open.filter(one => one !== area) : [...open, area]));

  // Has a case for each kind in ChecklistRow. A new kind needs one here too, or its row stays an
  // empty box.
  const drawRow = (row: ChecklistRow) => {
    switch (row.kind) {
      case 'area':
        return <AreaHeader section={row.section} hasProgress />;
      case 'milestone':
        return <Card data={row.milestone} color={colorsOf(row.milestone)} ageGroup={age} />;
      case 'achieved': {
        const { category } = row.section;
        return <CompletedMilestone category={category} isOpen={row.isOpen} onPress={() => toggle(category)} />;
      }
      case 'overdue':
        return (
          <DefaultText size={FONT_SIZE.X_LARGE} color={Colors.mileOverdueLabelColor} style={styles.overdue}>
            {milestoneTexts.overdueHeading}
          </DefaultText>
        );
      case 'overdueArea':
        return <AreaHeader section={row.section} />;
      case 'overdueMilestone':
        // Takes overdueColors without asking colorsOf: being in the overdue list settles it,
        // whatever kind the milestone itself carries.
        return <Card data={row.milestone} color={overdueColors} ageGroup={age} />;
    }
  };

  // The wrapper puts 10 above each row. The overdue heading brings another 32 of its own, which
  // sets it 42 below the last area.
  const renderItem = ({ item }: { item: ChecklistRow }) => <View style={styles.row}>{drawRow(item)}</View>;

  return (
    <View style={styles.page}>
      <View style={styles.picker}>
        <SelectAgeGroupBar
          key={attempt}
          tag="milestone"
          onSelectAgeGroup={onSelectAgeGroup}
          onMissing={setMissing}
          follows={birth}
        />
      </View>
      {checklist && age ? (
        <HoldCards value={holdCards}>
          <FlatList
            ref={flatList}
            {...listProps}
            {...steadyRows}
            initialNumToRender={5}
            data={rows}
            keyExtractor={row => row.key}
            renderItem={renderItem}
            contentContainerStyle={styles.list}
            ListEmptyComponent={
              failure ? null : <DefaultText style={styles.empty}>{milestoneTexts.noneAtThisAge}</DefaultText>
            }
            ListFooterComponent={
              past.overdueFailure ? (
                <LoadFailed
                  what="overdue milestones from earlier ages"
                  failure={past.overdueFailure}
                  onRetry={past.reloadOverdue}
                />
              ) : null
            }
            ListHeaderComponent={
              <>
                {failure && <LoadFailed what="the milestones" failure={failure} onRetry={reload} />}
                <ChecklistOverview
                  ageGroup={age}
                  checklist={checklist}
                  overdueCount={overdue?.overall.overall_overdue_milestone_count ?? 0}
                  onOverdueSection={onOverdueSection}
                  isOver={isPastAnswers(child)}
                />
              </>
            }
          />
        </HoldCards>
      ) : isOfNoBracket(brackets) && !bracket ? (
        <DefaultText style={styles.noBracket}>{milestoneTexts.noBracket}</DefaultText>
      ) : missing && !missing.failure && !bracket ? (
        <DefaultText style={styles.noBracket}>{milestoneTexts.noneAtThisAge}</DefaultText>
      ) : (
        <View style={styles.page}>
          <LoadWaiting
            key={`${child.id} ${bracket?.id}`}
            what="the milestones"
            failure={bracket ? failure : missing?.failure}
            // Without a bracket it is the picker that has to ask again.
            onRetry={bracket ? reload : () => setAttempt(attempt + 1)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * An empty store gives false: brackets that haven't arrived don't prove that the child fits none,
 * so the page goes on waiting. As a const it may stand below the component, which calls it only
 * when drawn.
 */
const isOfNoBracket = (brackets: readonly MilestoneAgeGroup[]) =>
  brackets.length > 0 && !defaultAgeGroup('milestone', brackets, false);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picker: { paddingHorizontal: 16, paddingVertical: 12 },
  list: { paddingHorizontal: 16, paddingBottom: 32 },
  row: { paddingTop: 10 },
  empty: { paddingTop: 32, textAlign: 'center' },
  noBracket: { padding: 32, textAlign: 'center', lineHeight: 20 },
  overdue: { paddingTop: 32 },
});
