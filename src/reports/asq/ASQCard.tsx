/*
 * Draws one past ASQ-3 screening as a card: age, result, date, who captured it, and a list of
 * areas that can be folded out. The result and the areas come from different data: asqPassOf reads
 * the stored failedAreas first, while the band of an area is worked out from the answers and the
 * age limit of the questionnaire. Pressing the link hands just the id to the ASQFullReport route,
 * so nothing else of the card travels there. The one piece of state is whether the areas are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import type { Child } from '@/common/types';
import { childAgeInMonths } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { chevronArrowStyles } from '@/components/navigation/chevronArrowStyles';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { asqPassOf, bandOf, bands, type Scored } from '@/reports/asq/asqScoreMetric';
import { PassResult } from '@/reports/pieces/PassResult';
import { ReportItem } from '@/reports/pieces/ReportItem';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { type Answered, capturedBy, dayOf } from '@/reports/pieces/reportTexts';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Picks the few fields of an assessment the card needs, so a list can pass less than a whole
 * Assessment. Answered serves capturedBy, and Scored brings the answers and the age limit that
 * bandOf needs.
 */
type Report = Pick<Assessment, 'id' | 'assessmentAgeGroup' | 'failedAreas' | 'createdAt'> & Answered & Scored;

type Props = { report: Report; child: Partial<Child>; navigation: Navigation<ScreeningRoutes> };

/** A past screening in a list, with its areas when it is unfolded. */
export function ASQCard({ report, child, navigation }: Props) {
  // Held per card, so several can be open at once, and gone when the card unmounts.
  const [isOpen, setOpen] = useState(false);
  // An age group of 12 gives 12. Null becomes 0 and undefined or other text becomes NaN; both are
  // falsy, so the date of birth decides instead.
  const age = Number(report.assessmentAgeGroup) || childAgeInMonths(child.dob);

  return (
    <View style={reportStyle.reportContainer}>
      <Touchable
        style={styles.full}
        reach={12}
        onPress={() => navigation.navigate('ASQFullReport', { assessmentId: report.id })}
      >
        <DefaultText color={Colors.themeGreen}>View Full Report</DefaultText>
        <Picture
          source={ImageIconFiles.BACK_BUTTON_ROUND}
          tintColor={Colors.themeGreen}
          style={chevronArrowStyles.chevronRight}
        />
      </Touchable>
      <View style={reportStyle.row}>
        <View style={reportStyle.wideColumn}>
          <DefaultText size={FONT_SIZE.LARGE} style={reportStyle.textCol}>{`ASQ 3 : ${age} Months`}</DefaultText>
          <DefaultText style={[reportStyle.innerTitle, styles.label]}>Result</DefaultText>
          <PassResult isPass={asqPassOf(report)} />
        </View>
        <View style={[reportStyle.column, styles.side]}>
          <DefaultText>{dayOf(report.createdAt)}</DefaultText>
          <ReportItem label="Captured by" value={capturedBy(report)} isSensitive />
        </View>
      </View>
      <Touchable
        style={styles.toggle}
        reach={12}
        accessibilityLabel="Follow-up Areas"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <ChevronIcon collapsed={!isOpen} />
      </Touchable>
      {isOpen && <Areas report={report} />}
    </View>
  );
}

/**
 * Mounted only while the card is open, so a folded card does not add up any scores for its areas.
 * Choices with a value of 0 or less are left out.
 */
function Areas({ report }: { report: Report }) {
  return (
    <View>
      <DefaultText style={reportStyle.innerTitle}>Follow-up Areas</DefaultText>
      {Enums.ASQArea.CHOICE_LIST.filter(({ value }) => value > 0).map(({ label, value }) => {
        // The lookup cannot miss: bandOf answers 'none' when a score or cutoff is lacking, and
        // bands has an entry for that too.
        const { text, color, background } = bands[bandOf(report, value).band];
        return (
          <View key={value} style={styles.area}>
            <DefaultText style={reportStyle.column}>{label}</DefaultText>
            <View style={[styles.chip, { backgroundColor: background }]}>
              <DefaultText color={color}>{text}</DefaultText>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The fixed width of the chip keeps the chips equally wide whatever their text.
 */
const styles = StyleSheet.create({
  full: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
  label: { marginTop: 12 },
  side: { gap: 12 },
  toggle: { alignSelf: 'center' },
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  chip: { width: 145, alignItems: 'center', borderRadius: 16, paddingVertical: 6 },
});
