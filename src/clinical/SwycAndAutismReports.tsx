/*
 * Renders one screening section, development or autism, from a single report: a header, a card for
 * the screening that can be taken now, and a table of results by age. The report's type picks one
 * of two constant records, and titles, lookup keys and the names of the target screens are then
 * read from that record. Pressing a row opens its full report, while the card's button starts a
 * screening through the mutation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReportRow, ResultLegend } from '@/clinical/ReportRow';
import { SectionHeader, Sections } from '@/clinical/SectionHeader';
import { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { JustAppeared } from '@/components/screening/JustAppeared';
import { isCompleted, reportRows } from '@/components/screening/reportRows';
import { onStartScreening, type ScreeningAvailability } from '@/components/screening/screeningStartHelpers';
import { firstWindow, openItem, type ReportItem, type ScreeningReport } from '@/components/screening/screeningWindow';
import { SwycAndAutismCtaCard } from '@/components/screening/SwycAndAutismCtaCard';
import { DefaultText } from '@/components/text/DefaultText';
import createScreeningMutation from '@/screening/operations/__generated__/APIsCreateScreeningMutation.graphql';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

const { SWYC, MCHAT } = Enums.AssessmentKind;

/**
 * `development` and `autism` must keep the same keys, because the component reads either of them
 * through the one variable `section`. `as const` keeps the strings as literal types, so that
 * `availability` can index `ScreeningAvailability` and `report` is checked as the name of a
 * screen.
 */
const development = {
  secName: 'Development Screening',
  sectionIdx: Sections.DEVELOPMENT,
  columnTitle: 'SWYC Form',
  tool: 'swyc',
  availability: 'isSwycAvl',
  kind: SWYC,
  questions: 'SWYCQuestions',
  report: 'SWYCFullReport',
} as const;
const autism = {
  secName: 'Autism Screening',
  sectionIdx: Sections.AUTISM,
  columnTitle: 'MCHAT-R; R/F',
  tool: 'mchat',
  availability: 'isMchatAvl',
  kind: MCHAT,
  questions: 'MchatQuestion',
  report: 'MCHATFullReport',
} as const;

type Props = {
  reportData: ScreeningReport;
  /** Undefined until it is known */
  available?: ScreeningAvailability;
  navigation: Navigation;
  childData: Partial<Child>;
};

/** What one of the two screenings has found at each age, and the one that can be taken now. */
export function SwycAndAutismReports({ reportData, available, navigation, childData }: Props) {
  // `CHOICES` turns the number of the report type into the form that `reportType` is compared
  // with. Any other type of report is treated as autism.
  const isSwycSec = reportData.reportType === Enums.ReportType.CHOICES[Enums.ReportType.SCREENING_REPORT];
  const section = isSwycSec ? development : autism;
  // A report without data counts as an empty list. No item is completed then, so the header hides
  // "View All".
  const items = reportData.data ?? [];
  // The list starts folded. `reportRows` gets this state and answers with the rows to draw and
  // whether "See More" is needed at all.
  const [isCollapsed, setCollapsed] = useState(true);
  const { rows, canUnfold } = reportRows(items, isSwycSec, isCollapsed);

  // One handler serves both sections, since the questions and the kind of assessment come from
  // `section`.
  const { press: onBeginScreening } = usePress(
    () => onStartScreening(section.questions, section.kind, navigation, childData, createScreeningMutation),
    { loader: 'progress' },
  );

  // A row without an assessment id has no report to open, so its press does nothing. Otherwise
  // `section.report` names the screen: `SWYCFullReport` for development, `MCHATFullReport` for
  // autism.
  const navigateToDetailReport = ({ assessment_id: assessmentId }: ReportItem) => {
    if (!assessmentId) return;
    const params = { assessmentId, fromClinical: true };
    navigation.navigate('ScreeningsNavigation', { screen: section.report, params });
  };

  // The card waits for `available`, so past results can stand alone until it is known. Once known,
  // a tool without an entry counts as not available. The rows are keyed by `age_bracket`, which
  // therefore has to be unique within one report.
  return (
    <View>
      <SectionHeader
        secName={section.secName}
        sectionIdx={section.sectionIdx}
        hasInfo
        hideViewAll={!items.some(isCompleted)}
        navigation={navigation}
      />
      {available && (
        <>
          <JustAppeared />
          <SwycAndAutismCtaCard
            currentScreeningData={openItem(reportData)}
            {...firstWindow(childData, section.tool)}
            isSwycSec={isSwycSec}
            isScreeningAvl={available[section.availability] ?? false}
            onBeginScreening={onBeginScreening}
          />
        </>
      )}
      <View style={styles.box}>
        <View style={[ClinicalStyles.flexRow, styles.titles]}>
          <DefaultText>{section.columnTitle}</DefaultText>
          <DefaultText>Result</DefaultText>
        </View>
        {rows.map(item => (
          <ReportRow key={item.age_bracket} item={item} onPress={() => navigateToDetailReport(item)} />
        ))}
        {canUnfold && (
          <DefaultText color={Colors.themeGreen} style={styles.more} onPress={() => setCollapsed(!isCollapsed)}>
            {isCollapsed ? 'See More' : 'See Less'}
          </DefaultText>
        )}
        <View style={styles.line} />
        <ResultLegend />
      </View>
    </View>
  );
}

/**
 * The padding of 14 gives "See More" a larger area to touch. Its negative margin takes 4 back
 * above and below, which leaves 4 of the box's gap of 8 on either side.
 */
const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 8 },
  titles: { paddingHorizontal: 12 },
  more: { alignSelf: 'center', padding: 14, marginVertical: -4 },
  line: { height: 1, backgroundColor: Colors.borderColor },
});
