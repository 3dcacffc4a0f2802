import type { Verdict } from '@/screening/hub/ResultCard';
import type { PastScreening } from '@/screening/hub/useScreenings';

/** A score that the service hasn't judged counts as one to talk about. Without any score nothing is said. */
export function swycVerdict({ swycScores }: Pick<PastScreening, 'swycScores'>): Verdict {
  const scores = swycScores?.edges?.flatMap(edge => edge?.node ?? []) ?? [];
  if (scores.length === 0) return { text: 'Not available' };
  const isWell = scores.every(({ needsReview }) => needsReview === false);
  return { isWell, text: isWell ? 'Appears to meet expectation' : 'Discuss with pediatrician' };
}
