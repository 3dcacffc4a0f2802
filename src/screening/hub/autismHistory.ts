import { Enums } from '@/common/Enums';
import type { PastScreening } from '@/screening/hub/useScreenings';

type Known = Pick<PastScreening, 'assessmentAgeGroup' | 'createdAt' | 'followupAssessments2'>;

/** From the past screenings, newest first: what the rules for the next step ask about. */
export function autismHistory<Past extends Known>(past: readonly Past[]) {
  const [latest] = past;
  const group = past.filter(({ assessmentAgeGroup }) => assessmentAgeGroup === latest?.assessmentAgeGroup);
  const interviews = latest?.followupAssessments2?.edges?.flatMap(edge => edge?.node ?? []) ?? [];
  return {
    latest,
    firstOfGroup: group.at(-1)?.createdAt,
    isFollowupPending:
      interviews.length > 0 && interviews.every(({ status }) => status !== Enums.AssessmentStatus.COMPLETED),
  };
}
