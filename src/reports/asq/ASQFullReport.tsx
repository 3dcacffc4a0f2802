/*
 * Shows one ASQ-3 screening in full: child, result, advice, a scale for the areas with a score,
 * and an explanation per area. The screen takes an id from the route, ReportFrame turns it into an
 * assessment, and AsqReport draws that. Two sources feed the page: the result and the advice start
 * from failedAreas, while scales and area rows use bandOf, which adds up the answers. The lists
 * for the areas are matched by position, so their order has to agree throughout.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { asqScore, QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { fullName } from '@/common/utils/childNames';
import { childAgeInMonths } from '@/common/utils/dates';
import { IconComponent } from '@/components/icon/IconComponent';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { asqPassOf, type Band, bandOf, bands, failedAreasOf } from '@/reports/asq/asqScoreMetric';
import { VerticalScale } from '@/reports/asq/VerticalScale';
import { PassResult } from '@/reports/pieces/PassResult';
import { ReportButtons } from '@/reports/pieces/ReportButtons';
import { ReportFrame } from '@/reports/pieces/ReportFrame';
import { ReportItem } from '@/reports/pieces/ReportItem';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { capturedBy, dayOf, prematureText, relationOf } from '@/reports/pieces/reportTexts';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

/**
 * Serves both as the last bracket and as the maximum of a scale. The two have to be equal for the
 * coloured parts to fill the bar exactly.
 */
const MOST_POINTS = 60;

/** The report of a screening that someone else than the app has taken. */
export function ASQFullReport({ route }: ScreenProps<ScreeningRoutes, 'ASQFullReport'>) {
  const { assessmentId } = route.params;

  // Runs on mount and again when another id arrives, not on other renders, so a view is tracked
  // once per report shown.
  useEffect(() => {
    nameScreen('Detailed ASQ-3 Report');
    analyticsClient.track('Reports: ASQ', { type: 'View' });
  }, [assessmentId]);

  // The children are a function, so AsqReport is created only once ReportFrame has an assessment
  // to pass and needs no loading state of its own.
  return (
    <View style={styles.page}>
      <ReportFrame assessmentId={assessmentId}>{assessment => <AsqReport assessment={assessment} />}</ReportFrame>
    </View>
  );
}

/**
 * Takes a loaded assessment and no route, so it can be drawn outside the screen as well.
 */
export function AsqReport({ assessment }: { assessment: Assessment }) {
  const { child, assessmentAgeGroup, assessmentForm } = assessment;
  // Has three states: false when areas have failed, true when none has, and undefined when there
  // are neither failed areas nor answers to judge by. Keep undefined apart from false when passing
  // it on.
  const isPass = asqPassOf(assessment);
  // Counts the entries of the comma-separated list, blank ones left out: '1,3' gives 2.
  const failedCount = failedAreasOf(assessment).length;
  // Falls back to the date of birth when the age group is missing, zero or not a number. The child
  // may be missing too, hence the optional access.
  const age = Number(assessmentAgeGroup) || childAgeInMonths(child?.dob);

  // The heading shows the age with its fallback, but the screening type names months only if the
  // age group itself is a number other than zero. Trimming removes the space left over when there
  // is no text on prematurity. The sentence with the count appears from one failed area on;
  // otherwise the text just leads to the next steps.
  return (
    <ScrollView contentContainerStyle={reportStyle.container}>
      <View style={reportStyle.reportContainer}>
        <View>
          <DefaultText isSensitive accessibilityRole="header" style={reportStyle.nameAgeTitle}>
            {fullName(child)}
          </DefaultText>
          <DefaultText>{`${age} Months ${prematureText(child)}`.trim()}</DefaultText>
        </View>
        <View style={reportStyle.row}>
          <ReportItem
            label="Screening Type"
            value={`ASQ-3 ${assessmentForm ?? ''}${Number(assessmentAgeGroup) ? `: ${assessmentAgeGroup}  Months` : ''}`}
            style={reportStyle.wideColumn}
          />
          <ReportItem label="Date" value={dayOf(assessment.createdAt)} />
        </View>
        <View>
          <DefaultText style={reportStyle.innerTitle}>Result</DefaultText>
          <PassResult isPass={isPass} />
        </View>
        <View style={reportStyle.row}>
          <ReportItem label="Captured by" value={capturedBy(assessment)} isSensitive style={reportStyle.wideColumn} />
          <ReportItem label="Relationship" value={relationOf(assessment)} />
        </View>
        <View style={reportStyle.whatTodoNext}>
          <DefaultText style={reportStyle.nameAgeTitle}>What should I do next?</DefaultText>
          <DefaultText style={reportStyle.whatShouldDoText}>
            {failedCount > 0
              ? `Your child was close to or below the cutoff in ${failedCount} of 5 areas at the end of the screening window. You should now take this concern more seriously. See next steps below:`
              : 'See next steps below:'}
          </DefaultText>
        </View>
        <ReportButtons nextSteps="Next Steps" result={assessment} type={Enums.AssessmentKind.ASQ} isPass={isPass} />
      </View>
      <Areas assessment={assessment} />
      <Disclaimer />
    </ScrollView>
  );
}

const { communication, grossMotor, fineMotor, problemSolving, personalSocial } = QMSTATICTEXTS.asqReport;
/**
 * Has to stay in the order of the areas below, since a row picks its explanation by index. A
 * swapped entry would open the wrong text without any type error.
 */
const explanations = [communication, grossMotor, fineMotor, problemSolving, personalSocial];
/**
 * Filtered once when the module loads. Its positions also index the results, the explanations and
 * the labels in asqScore, so a new choice needs an entry in those lists as well.
 */
const areas = Enums.ASQArea.CHOICE_LIST.filter(({ value }) => value > 0);

/**
 * Explains the colours of the bars from the bottom up. The text doubles as the React key, so it
 * has to be unique.
 */
const legend = [
  ['Below\nCutoff', Colors.themeRed],
  ['Close to\nCutoff', Colors.themeGreen],
  ['Above\nCutoff', Colors.loaderBg],
] as const;

/**
 * The name goes into the comments on the areas; without a first name they speak of 'your child'.
 */
function Areas({ assessment }: { assessment: Assessment }) {
  const name = assessment.child?.firstName ?? 'your child';
  // Worked out once per render and shared by the scales and the rows, so both show the same band
  // for an area.
  const results = areas.map(({ value }) => bandOf(assessment, value));

  // The checks compare with undefined because a score of 0 is valid and still needs its scale. For
  // communication with an age limit of 396 days the brackets are 0, 15.64, 30 and 60. An area
  // lacking a score or cutoffs gets no scale but keeps its row, marked as not available.
  return (
    <View style={reportStyle.reportContainer}>
      <View style={styles.scales}>
        {results.map(
          ({ score, cutoff, closeCutoff }, index) =>
            score !== undefined &&
            cutoff !== undefined &&
            closeCutoff !== undefined && (
              <VerticalScale
                key={areas[index].value}
                result={score}
                brackets={[0, cutoff, closeCutoff, MOST_POINTS]}
                max={MOST_POINTS}
                label={asqScore[index].graphLabel}
              />
            ),
        )}
      </View>
      <View style={styles.scales}>
        {legend.map(([text, color]) => (
          <View key={text} style={styles.step}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <DefaultText style={reportStyle.subtitles}>{text}</DefaultText>
          </View>
        ))}
      </View>
      {areas.map(({ label, value }, index) => {
        // Safe by index, because results was mapped from the same areas without dropping any.
        const { band } = results[index];
        const { heading, body, buttonText } = explanations[index];
        return (
          <View key={value} style={reportStyle.row}>
            <IconComponent type={IconType.MaterialIcons} size={24} {...marks[band]} />
            <View style={reportStyle.column}>
              <DefaultText color={Colors.themeGreen} style={styles.line}>{`${label}: ${bands[band].text}`}</DefaultText>
              {comments[band] && <DefaultText style={styles.comment}>{comments[band](name)}</DefaultText>}
            </View>
            <ImageIcon
              source={ImageIconFiles.INFO}
              accessibilityLabel={`About ${label}`}
              onPress={() => showAlert(heading, body, [{ text: buttonText }])}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The satisfies clause demands a mark for each band, so a new band does not compile until it has
 * one, while the icon names keep their literal types.
 */
const marks = {
  below: { name: 'error', color: Colors.themeRed },
  close: { name: 'error', color: Colors.passwordFair },
  above: { name: 'check-circle', color: Colors.themeGreen },
  none: { name: 'help', color: Colors.textCol },
} as const satisfies Record<Band, object>;

/**
 * Partial because 'none' has no entry: with no band there is nothing to advise, and the row leaves
 * the sentence out. They are functions so that the name can be put in.
 */
const comments: Partial<Record<Band, (name: string) => string>> = {
  below: name => `Further assessment with ${name}'s pediatrician may be needed`,
  close: name => `Provide learning activities for ${name} and monitor`,
  above: name => `${name}'s development appears to be in-schedule`,
};

/**
 * The top margin of the dot lowers it towards the middle of the first line, as the legend texts
 * run over two lines.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  scales: { flexDirection: 'row', justifyContent: 'space-around', gap: 8 },
  step: { flexDirection: 'row', gap: 6 },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: 3 },
  line: { lineHeight: 20 },
  comment: { marginTop: 2, lineHeight: 20, color: Colors.labelGray },
});
