/*
 * Turns a developmental screening into a result card that opens the full report and, under
 * conditions, lets the answers be revised. The verdict is worked out elsewhere and decides here
 * whether it can be pressed.
 */
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import type { Child } from '@/common/types';
import { childAgeInMonths } from '@/common/utils/dates';
import { inMonths } from '@/common/utils/screening';
import { ResultCard } from '@/screening/hub/ResultCard';
import { swycVerdict } from '@/screening/hub/swycVerdict';
import type { PastScreening } from '@/screening/hub/useScreenings';

/** In months: from then on the answers stay as they are. */
const END_OF_CHANGES = 66;

type Props = {
  assessment: PastScreening;
  child: Partial<Child>;
  isSwycAvl: boolean;
  isLatestCard: boolean;
  /**
   * Gets the id of the screening on this card, which the hub takes as the earlier one to revise.
   */
  modifyResponse: (assessmentId: string) => void;
  navigation: Navigation<ScreeningRoutes>;
};

/** The result of a developmental screening; the answers of the newest one can be revised. */
export function SwycScreeningCard({ assessment, child, isSwycAvl, isLatestCard, modifyResponse, navigation }: Props) {
  const { id, kind, assessmentAgeGroup } = assessment;
  const verdict = swycVerdict(assessment);
  const openReport = () => navigation.navigate('SWYCFullReport', { assessmentId: id });
  // All three must hold. For the latest card with no new form available, a child of 65 months
  // still gets the link and one of 66 doesn't. While the availability is unknown the hub passes
  // true, so the link is held back.
  const mayChange = childAgeInMonths(child.dob) < END_OF_CHANGES && isLatestCard && !isSwycAvl;

  // The verdict leads to the report just when isWell is exactly false. An undefined one, for a
  // result without scores, stays plain text, and the link below opens the report in any case.
  return (
    <ResultCard
      assessment={assessment}
      title={`${Enums.AssessmentKind.CHOICES[kind ?? 0]}: ${inMonths(assessmentAgeGroup)}`}
      verdict={verdict}
      onPressVerdict={verdict.isWell === false ? openReport : undefined}
      links={[
        ...(mayChange ? [{ text: 'Modify Responses', onPress: () => modifyResponse(id) }] : []),
        { text: 'View Full Report', onPress: openReport },
      ]}
    />
  );
}
