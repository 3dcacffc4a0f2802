/*
 * Shows one section as a card: title, score and result, a scale where the section has one, and the
 * flagged answers if it needs review. What appears depends on the section, on its score and on
 * whether the form is for too young an age. The answers are loaded by their own component, which
 * is mounted only when they are to be shown, so other cards request none.
 */
import { View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { getSwycSectionInfo } from '@/common/utils/screening';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { ProgressBar } from '@/reports/pieces/ProgressBar';
import { ReportItem } from '@/reports/pieces/ReportItem';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { SectionAnswers } from '@/reports/swyc/SectionAnswers';
import { getProgressMeter, resultTextBySection, type SectionScore } from '@/reports/swyc/swycScores';
import { Colors } from '@/theme/Colors';

const { DEVELOPMENTAL, PARENTS, FAMILY } = Enums.SWYCSection;

/**
 * The caller works out the age flag: it is set for the developmental section when the form is for
 * 2 months or less, and a form without an age doesn't count as young.
 */
type Props = {
  assessmentId: string;
  score: SectionScore;
  /** The form is for an age at which milestones say nothing yet. */
  hideUnderAgeData: boolean;
};

/** One section of the questionnaire: its score, what it means, and the answers to talk about. */
export function SWYCCard({ assessmentId, score: section, hideUnderAgeData }: Props) {
  const { swycSection, score, maxScore, needsReview } = section;
  // A section without a number is looked up as 0, and a number without a name gives an empty
  // title.
  const label = Enums.SWYCSection.CHOICES[swycSection ?? 0] ?? '';
  const isDevelopmental = swycSection === DEVELOPMENTAL;
  // False for too young a form, in which case the scale isn't even worked out; the scale box below
  // is drawn only for a truthy value.
  const scale = !hideUnderAgeData && getProgressMeter(section);
  // A score of 0 counts as none here, just like null, so no score item is drawn for it. The family
  // section doesn't show its score at all.
  const hasScore = Boolean(score) && swycSection !== FAMILY;

  // On a form for too young an age the developmental card keeps its title and a score above 0, but
  // loses the result, the scale and the answers. Without such a score the whole row is left out,
  // so that no empty gap remains.
  return (
    <View style={reportStyle.reportContainer}>
      <View style={reportStyle.row}>
        <DefaultText accessibilityRole="header" style={[reportStyle.nameAgeTitle, reportStyle.column]}>
          {label}
        </DefaultText>
        {swycSection !== PARENTS && (
          <ImageIcon
            source={ImageIconFiles.INFO}
            accessibilityLabel={`About ${label}`}
            onPress={() => showAlert(label, getSwycSectionInfo(swycSection ?? 0))}
          />
        )}
      </View>
      {(hasScore || !hideUnderAgeData) && (
        <View style={reportStyle.row}>
          {hasScore && <ReportItem label="Score" value={score ?? 0} isResult needsReview={needsReview} />}
          {!hideUnderAgeData && (
            <ReportItem
              label="Result"
              value={resultTextBySection(swycSection, needsReview, score)}
              isResult
              needsReview={needsReview}
              style={reportStyle.wideColumn}
            />
          )}
        </View>
      )}
      {scale && (
        <View style={reportStyle.whatTodoNext}>
          <ProgressBar maxValue={maxScore ?? 0} brackets={scale} score={score} showLabels />
          <DefaultText color={Colors.themeGreen} style={reportStyle.whatShouldDoText}>
            <DefaultText color={Colors.themeGreen}>Higher</DefaultText> scores are better in this category
          </DefaultText>
        </View>
      )}
      {needsReview && !(isDevelopmental && hideUnderAgeData) && (
        <SectionAnswers assessmentId={assessmentId} section={swycSection ?? 0} />
      )}
    </View>
  );
}
