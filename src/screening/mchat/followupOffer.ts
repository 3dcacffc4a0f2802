/*
 * Decides from the risk score whether an autism screening goes on to the interview, and words the
 * offer. Scores from 3 to 7 lead to it, both ends included: 2 and 8 don't, nor does a missing
 * score. useMchat asks the first before it shows the second.
 */
import { Enums } from '@/common/Enums';
import type { APIsReportAssessmentQuery } from '@/screening/operations/__generated__/APIsReportAssessmentQuery.graphql';

export type Result = NonNullable<APIsReportAssessmentQuery['response']['assessment']>;

/** Between "nothing to worry about" and "see a doctor", more questions tell more. */
export const needsFollowup = ({ riskScore }: Pick<Result, 'riskScore'>) =>
  typeof riskScore === 'number' && riskScore >= 3 && riskScore <= 7;

/** What the parent reads before the interview. */
export function followupOffer({ child, kind, riskScore, riskLevel }: Result): string {
  // Any gender but female, a missing one too, reads as "he".
  const isFemale = child?.gender === Enums.Gender.FEMALE;
  const [they, them] = isFemale ? ['she', 'her'] : ['he', 'him'];
  // Keeps what stands before the first bracket of the kind's name.
  const test = Enums.AssessmentKind.CHOICES[kind ?? 0]?.split('(')[0];
  const risk = Enums.RiskLevel.CHOICES[riskLevel ?? 0];
  return (
    `Based on your answers, ${child?.firstName} has scored ${riskScore} on the ${test} test. ` +
    `This puts ${them} at ${risk} risk for Autism. ` +
    `Please remember, these results do not mean ${they} has Autism, they are just an early indicator of risk. ` +
    `The best thing to do is to collect more information about ${them}.\n\n` +
    `We recommend you to conduct a follow-up screening (${test} /F). ` +
    'So we can get additional information about at-risk responses.'
  );
}
