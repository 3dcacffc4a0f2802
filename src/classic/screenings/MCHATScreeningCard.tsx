/*
 * Draws the result card of one autism screening and also decides, for other modules, whether a
 * result counts as a pass. A completed follow-up puts its own result above the initial one. Both
 * go through Risk, which handles a missing level, and then Level, which picks the wording and
 * colour.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { ReportLinks } from '@/classic/screenings/ReportLinks';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { hasFollowupResult, NOT_AVAILABLE } from '@/common/utils/screening';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { ResultMark } from '@/components/screening/ResultMark';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { CHOICES, LOW } = Enums.RiskLevel;

/**
 * A follow-up result replaces the initial one entirely. If the first risk level was not LOW but
 * the follow-up came out LOW, this is a pass; the reverse is not. A missing level is never equal
 * to LOW, so it does not pass.
 */
export const isMchatPass = (result: Screening) =>
  (hasFollowupResult(result) ? result.followupRiskLevel : result.riskLevel) === LOW;

type Props = { assessment: Screening; navigation: Navigation<ScreeningRoutes> };

/** The result of an autism screening, under that of its interview. */
export function MCHATScreeningCard({ assessment, navigation }: Props) {
  const { id, assessmentAgeGroup, createdAt, riskScore, riskLevel, followupRiskScore, followupRiskLevel } = assessment;
  // The status decides which rows and labels appear, while hasFollowupResult decides whether the
  // initial result is toned down. A follow-up marked completed but without a level shows the
  // not-available text in its row.
  const isFollowupDone = assessment.followupStatus === Enums.AssessmentStatus.COMPLETED;

  return (
    <View style={styles.card}>
      <ReportLinks assessmentId={id} onOpen={() => navigation.navigate('MCHATFullReport', { assessmentId: id })} />
      <View style={ClinicalStyles.flexRow}>
        <DefaultText lines={1} size={FONT_SIZE.LARGE} style={styles.title}>
          {`${isFollowupDone ? 'MCHAT-R/F' : 'MCHAT-R'}: ${assessmentAgeGroup || 'N/A'}`}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR}>{dayjs(createdAt).format('DD MMM YYYY')}</DefaultText>
      </View>
      {isFollowupDone && <Risk label="Follow up Result" score={followupRiskScore} level={followupRiskLevel} />}
      <Risk
        label={isFollowupDone ? 'Initial MCHAT-R Result' : 'Result'}
        score={riskScore}
        level={riskLevel}
        isOutdated={hasFollowupResult(assessment)}
      />
    </View>
  );
}

/**
 * Score and level may be missing independently: without a level nothing is rated, without a score
 * the words stand alone.
 */
type RiskProps = { label: string; score?: number | null; level?: number | null; isOutdated?: boolean };

/**
 * An outdated result swaps the red warning for the secondary text colour, so that the follow-up
 * result stands out. The loose null test catches undefined too, yet lets a level of 0 through.
 */
function Risk({ label, score, level, isOutdated = false }: RiskProps) {
  return (
    <View style={styles.risk}>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        {label}
      </DefaultText>
      {level == null ? (
        <DefaultText size={FONT_SIZE.LARGE}>{NOT_AVAILABLE}</DefaultText>
      ) : (
        <Level level={level} score={score} warning={isOutdated ? Colors.textSecondary : Colors.themeRed} />
      )}
    </View>
  );
}

/**
 * The warning colour matters only when the level is not LOW. A score of 0 is still printed before
 * the words, because the test is for null and not for a falsy value.
 */
function Level({ level, score, warning }: { level: number; score?: number | null; warning: string }) {
  const isLow = level === LOW;
  const words = `${CHOICES[level]} Risk of Autism`;

  return (
    <View style={styles.result}>
      <ResultMark isFlagged={!isLow} color={isLow ? undefined : warning} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} color={isLow ? Colors.textPrimary : warning}>
        {score == null ? words : `${score} - ${words}`}
      </DefaultText>
    </View>
  );
}

/**
 * The bottom corners stay square so that AfterMchat can join below.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginTop: 15,
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.themeGreenLight,
  },
  title: { flexShrink: 1 },
  risk: { gap: 8 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
