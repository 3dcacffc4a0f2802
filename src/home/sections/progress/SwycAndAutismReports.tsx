/*
 * Shows the screening results of one report, which is either about development or about autism.
 * The report type is turned into one flag, and that flag picks the titles, the rows, the report
 * screen a row opens and the screening the button starts. reportRows chooses the rows from the
 * data and the folded state, ResultRow draws them, and a pressed row sends its assessment id back
 * here for navigation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { reportRows } from '@/components/screening/reportRows';
import type { ScreeningReport } from '@/components/screening/screeningWindow';
import { verdictText } from '@/components/screening/verdictText';
import { DefaultText } from '@/components/text/DefaultText';
import { isSwycSec, onBeginScreening } from '@/home/sections/progress/homeProgressHelpers';
import { ProgressSectionTitle } from '@/home/sections/progress/ProgressSectionTitle';
import { ResultRow } from '@/home/sections/progress/ResultRow';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = {
  reportData: ScreeningReport;
  /**
   * Whether the start button is shown under a development report; it has no effect on an autism
   * report.
   */
  isSwycAvl?: boolean;
  /**
   * The same for an autism report.
   */
  isMchatAvl?: boolean;
  navigation: Navigation;
  childData: Partial<Child>;
};

/** What the screenings of one kind have found, age by age, and the way to the next one. */
export function SwycAndAutismReports({
  reportData,
  isSwycAvl = false,
  isMchatAvl = false,
  navigation,
  childData,
}: Props) {
  // Folded at first. The state only goes into reportRows and the button's text, so unfolding
  // fetches nothing here.
  const [isCollapsed, setCollapsed] = useState(true);
  // isSwycSec gives undefined for an empty report type. The comparison turns that into false, so
  // such a report is treated as one about autism.
  const isSwyc = isSwycSec(reportData.reportType) === true;
  // Missing data counts as an empty list. A row can be empty too, and is then skipped when the
  // list is drawn.
  const { rows, canUnfold } = reportRows(reportData.data ?? [], isSwyc, isCollapsed);
  // The button below takes both its handler and its disabled state from this one object, so the
  // two belong together.
  const start = usePress(() => onBeginScreening(isSwyc, navigation, childData), { loader: 'progress' });

  // Both screens take the same params, so only the screen's name depends on the kind of report.
  const navigateToDetailReport = (assessmentId: string) =>
    navigation.navigate('ScreeningsNavigation', {
      screen: isSwyc ? 'SWYCFullReport' : 'MCHATFullReport',
      params: { assessmentId, fromClinical: true },
    });

  // Rows are keyed by their place, so after folding or unfolding a key may stand for another
  // result. That does no harm as long as ResultRow keeps no state of its own.
  return (
    <View style={styles.block}>
      <ProgressSectionTitle sectionTitle={isSwyc ? 'Development Screening Trend' : 'Autism Screening Trend'} />
      <View style={styles.header}>
        <DefaultText type={FONT_TYPE.MEDIUM}>{isSwyc ? 'SWYC Form' : 'MCHAT-R; R/F'}</DefaultText>
        <DefaultText type={FONT_TYPE.MEDIUM}>Result</DefaultText>
      </View>
      {rows.map((result, index) => result && <ResultRow key={index} result={result} onOpen={navigateToDetailReport} />)}
      {canUnfold && (
        <Touchable onPress={() => setCollapsed(!isCollapsed)} reach={6} style={styles.more}>
          <DefaultText type={FONT_TYPE.MEDIUM} color={Colors.themeGreen1}>
            {isCollapsed ? 'See more' : 'See less'}
          </DefaultText>
        </Touchable>
      )}
      <Legend />
      {(isSwyc ? isSwycAvl : isMchatAvl) && (
        <PillButtonPrimary
          text="Start Screening"
          bgColor={Colors.themeGreen1}
          onPress={start.press}
          disabled={start.busy}
        />
      )}
    </View>
  );
}

/**
 * Explains the two icons that ResultRow draws. The words come from the same verdictText as a row's
 * spoken label, but icons and colours are written out in both places and have to be changed
 * together.
 */
function Legend() {
  return (
    <View style={styles.legend}>
      <View style={styles.meaning}>
        <View style={styles.icon}>
          <IconComponent
            type={IconType.MaterialIcons}
            name="error"
            size={FONT_SIZE.LARGE}
            color={Colors.mileOverdueLabelColor}
          />
        </View>
        <DefaultText type={FONT_TYPE.REGULAR}>{verdictText(false)}</DefaultText>
      </View>
      <View style={styles.meaning}>
        <View style={styles.icon}>
          <IconComponent type={IconType.Octicons} name="check-circle-fill" color={Colors.themeGreen} />
        </View>
        <DefaultText type={FONT_TYPE.REGULAR}>{verdictText(true)}</DefaultText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingTop: 12, paddingBottom: 16, borderBottomWidth: 1, borderColor: Colors.borderColor },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingHorizontal: 12 },
  more: {
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.themeGreen1,
  },
  legend: { gap: 6, paddingVertical: 6 },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** One is drawn larger than the other. */
  icon: { width: FONT_SIZE.LARGE, alignItems: 'center' },
});
