import { nodesOf } from '@/common/utils/lists';
import { NOT_AVAILABLE } from '@/common/utils/screening';
import type { Verdict } from '@/screening/hub/ResultCard';
import type { PastScreening } from '@/screening/hub/useScreenings';

/** One score that the service hasn't judged counts as one to talk about. Where it has judged none, nothing is said. */
export function swycVerdict({ swycScores }: Pick<PastScreening, 'swycScores'>): Verdict {
  const scores = nodesOf(swycScores);
  if (scores.every(({ needsReview }) => needsReview == null)) return { text: NOT_AVAILABLE };
  const isWell = scores.every(({ needsReview }) => needsReview === false);
  return { isWell, text: isWell ? 'Appears to meet expectation' : 'Discuss with pediatrician' };
}
