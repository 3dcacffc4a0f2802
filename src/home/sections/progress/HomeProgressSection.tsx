/*
 * Puts the child's progress on the home, with a picker for the age bracket and a switch between
 * two views. The chosen view is local state, while the bracket belongs to the parent: a pick is
 * reported upwards and comes back as selectedAge with new data. Milestones combine the trend with
 * the overview or its placeholder; screenings list a card per report. Title, picker and switch
 * stay visible without a child, and only the card below them waits for one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { AgeSelection } from '@/components/ageGroups/AgeSelection';
import { Touchable } from '@/components/button/Touchable';
import { DarkChevronIcon } from '@/components/icon/DarkChevronIcon';
import type { ScreeningReport } from '@/components/screening/screeningWindow';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { HomeSectionsTitle } from '@/home/sections/HomeSectionsTitle';
import { DevelopmentTrend } from '@/home/sections/progress/DevelopmentTrend';
import { HomeMileProgress } from '@/home/sections/progress/HomeMileProgress';
import type { MilestoneOverview, TrendEntry } from '@/home/sections/progress/progressTypes';
import { SwycAndAutismReports } from '@/home/sections/progress/SwycAndAutismReports';
import { analyticsClient } from '@/services/analyticsClient';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The keys are the codes held in state, the values are the labels. Their order is the order of the
 * options on screen.
 */
const views = { HomeProgMilestone: 'Milestones', HomeProgScreenings: 'Screenings' } as const;
type ViewCode = keyof typeof views;

type Props = {
  ageGroupsList: readonly MilestoneAgeGroup[];
  /** Called with the label of the bracket that the parent has picked. */
  selectedAgeGroup: (ageGroup: string) => void;
  /**
   * May be empty; the picker then shows no text and tells screen readers that none is selected.
   */
  selectedAge: string;
  /** Empty while none is selected. */
  currentChild: Partial<Child>;
  trendReport: readonly ScreeningReport[];
  /**
   * This flag and the next go unchanged to every report; they don't filter the list here.
   */
  isSwycAvl: boolean;
  isMchatAvl: boolean;
  navigation: Navigation;
  showEmptyState: boolean;
  trendPillData: readonly TrendEntry[];
  /**
   * When empty, the overview is left out, or replaced by its placeholder if isOverviewAwaited is
   * set. That flag has no effect once there is data.
   */
  milestoneOverviewData: MilestoneOverview;
  /** Keeps the place of the overview while it is on its way. */
  isOverviewAwaited?: boolean;
};

/** How the child develops: by milestones for one age bracket, or by screenings. */
export function HomeProgressSection({
  ageGroupsList,
  selectedAgeGroup,
  selectedAge,
  currentChild,
  trendReport,
  isSwycAvl,
  isMchatAvl,
  navigation,
  showEmptyState,
  trendPillData,
  milestoneOverviewData,
  isOverviewAwaited = false,
}: Props) {
  // Kept apart from the age bracket, so picking another bracket doesn't switch the view back.
  const [view, setView] = useState<ViewCode>('HomeProgMilestone');

  // Also runs when the option already chosen is pressed again: the event is then tracked once
  // more, though the view stays the same.
  const choose = (code: ViewCode) => {
    analyticsClient.track(`HomeScreen > Progress : Toggle ${views[code].toLowerCase()}`, { type: 'Click' });
    setView(code);
  };

  // Both views are prepared as elements on each render, but only the chosen one is mounted.
  // Switching therefore drops the local state of the other, such as an open info sheet in the
  // trend.
  const milestones = (
    <>
      <DevelopmentTrend
        child={currentChild}
        navigation={navigation}
        showEmptyState={showEmptyState}
        trendPillData={trendPillData}
      />
      {!isEmpty(milestoneOverviewData) ? (
        <HomeMileProgress milestoneOverviewData={milestoneOverviewData} navigation={navigation} />
      ) : (
        isOverviewAwaited && <OverviewPlace navigation={navigation} />
      )}
    </>
  );
  const screenings = trendReport.map((report, index) => (
    <SwycAndAutismReports
      key={index}
      reportData={report}
      isSwycAvl={isSwycAvl}
      isMchatAvl={isMchatAvl}
      navigation={navigation}
      childData={currentChild}
    />
  ));

  // The options act as a radio group for assistive technology, with aria-checked following the
  // view. Object.keys is typed as plain strings, hence the cast back to the codes.
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <HomeSectionsTitle sectionTitle="Progress" style={styles.title} />
        <AgePicker ageGroupsList={ageGroupsList} selectedAge={selectedAge} onPick={selectedAgeGroup} />
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel="Progress" style={styles.toggle}>
        {(Object.keys(views) as ViewCode[]).map(code => (
          <Touchable
            key={code}
            onPress={() => choose(code)}
            accessibilityRole="radio"
            aria-checked={view === code}
            style={[styles.option, view === code && styles.selected]}
          >
            <DefaultText color={view === code ? Colors.white : Colors.black}>{views[code]}</DefaultText>
          </Touchable>
        ))}
      </View>
      {!isEmpty(currentChild) && (
        <View style={styles.card}>{view === 'HomeProgMilestone' ? milestones : screenings}</View>
      )}
    </View>
  );
}

type PickerProps = Pick<Props, 'ageGroupsList' | 'selectedAge'> & { onPick: (ageGroup: string) => void };

/**
 * Holds nothing but whether the sheet is open. The label picked goes straight to onPick, and the
 * sheet closes when AgeSelection calls onClose. A group without a label is listed as an empty
 * string.
 */
function AgePicker({ ageGroupsList, selectedAge, onPick }: PickerProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable
        onPress={() => setOpen(true)}
        accessibilityLabel={`Age: ${selectedAge || 'none selected'}`}
        aria-expanded={isOpen}
        reach={14}
        style={styles.picker}
      >
        <DefaultText color={Colors.themeGreen1}>{selectedAge}</DefaultText>
        <DarkChevronIcon collapsed styles={styles.chevron} />
      </Touchable>
      <QMActionSheet open={isOpen} onClose={() => setOpen(false)} accessibilityLabel="Select Age Bracket">
        <AgeSelection
          ageList={ageGroupsList.map(({ ageGroup }) => ageGroup ?? '')}
          selectedAgeGroup={onPick}
          onClose={() => setOpen(false)}
        />
      </QMActionSheet>
    </>
  );
}

/**
 * Zero of zero is a valid input for HomeMileProgress, which turns it into 0 per cent.
 */
const unknown = { checked: 0, total: 0 };
/**
 * Four areas, because the number of bars sets the height: at a minimum of 44 each they take at
 * least 176. The relevance merely picks a bar colour that nobody gets to see.
 */
const unknownOverview: MilestoneOverview = {
  overall_data: unknown,
  overview_data: [1, 2, 3, 4].map(area => ({ area, ...unknown, percentage_relevance: 2 })),
};

/** As high as the overview that will stand here, so that nothing below it moves. */
function OverviewPlace({ navigation }: Pick<Props, 'navigation'>) {
  // Rendering the real component keeps the heights alike when its layout changes, and its button
  // follows the same age rule. Being drawn for real, it has to be hidden from screen readers here
  // and from eyes and fingers by the style.
  return (
    <View aria-hidden style={styles.unseen}>
      <HomeMileProgress milestoneOverviewData={unknownOverview} navigation={navigation} />
    </View>
  );
}

/**
 * For the unseen placeholder, opacity 0 keeps the space that not drawing it would give up, and
 * pointerEvents stops presses on its invisible button and bars.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: FONT_SIZE.LARGE },
  picker: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chevron: { marginRight: 0 },
  toggle: { flexDirection: 'row', borderWidth: 1, borderRadius: 30, borderColor: Colors.themeGreen1 },
  option: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 30 },
  selected: { backgroundColor: Colors.themeGreen1 },
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 12px ${Colors.lightGrayBorder}`,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
