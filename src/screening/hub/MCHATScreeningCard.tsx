/*
 * Turns an autism screening into the title, verdict and links of a result card. Once the interview
 * has a result, its risk level replaces that of the questionnaire, and the title changes with it.
 */
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { hasFollowupResult, NOT_AVAILABLE } from '@/common/utils/screening';
import { ResultCard } from '@/screening/hub/ResultCard';
import type { PastScreening } from '@/screening/hub/useScreenings';
import { Colors } from '@/theme/Colors';

const { CHOICES, LOW } = Enums.RiskLevel;

type Props = {
  assessment: PastScreening;
  isLatestCard: boolean;
  isRescreenAvailable: boolean;
  isMchatAvl: boolean;
  onStartScreening: () => void;
  navigation: Navigation<ScreeningRoutes>;
};

/** The result of an autism screening; that of its interview, once there is one. */
export function MCHATScreeningCard({
  assessment,
  isLatestCard,
  isRescreenAvailable,
  isMchatAvl,
  onStartScreening,
  navigation,
}: Props) {
  const { id, assessmentAgeGroup, followupRiskLevel, riskLevel } = assessment;
  const isFollowed = hasFollowupResult(assessment);
  // The two levels are not mixed: with a follow-up result the first level is ignored, even if it
  // was higher.
  const level = isFollowed ? followupRiskLevel : riskLevel;
  // Anything above or beside LOW is flagged. A missing level is caught apart from this, by a null
  // check that still lets a level of 0 through.
  const isWell = level === LOW;
  // The caller passes isMchatAvl as true while the availability is unknown, so the link waits
  // until a regular screening is known to be closed.
  const isRescreenOffered = isRescreenAvailable && isLatestCard && !isMchatAvl;

  return (
    <ResultCard
      assessment={assessment}
      title={`${isFollowed ? 'MCHAT-R/F' : 'MCHAT-R'}: ${assessmentAgeGroup || 'N/A'}`}
      verdict={
        level == null
          ? { text: NOT_AVAILABLE }
          : { isWell, text: `${CHOICES[level]} Risk of Autism`, textColor: isWell ? Colors.textPrimary : undefined }
      }
      links={[
        ...(isRescreenOffered ? [{ text: 'Rescreen', onPress: onStartScreening }] : []),
        { text: 'View Full Report', onPress: () => navigation.navigate('MCHATFullReport', { assessmentId: id }) },
      ]}
    />
  );
}
