import { Enums } from '@/common/Enums';
import { NOT_AVAILABLE } from '@/common/utils/screening';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';

const { HIGH, MODERATE, LOW } = Enums.RiskLevel;

type Scores = Pick<
  Assessment,
  'riskScore' | 'riskLevel' | 'followupStatus' | 'followupRiskScore' | 'followupRiskLevel'
>;

/** Missing where the service could name none */
export type Risk = { level?: number | null; score?: number | null };

/**
 * What the questionnaire has found, what the follow-up interview has found once it is complete, and which counts. An
 * interview without a result leaves the first one standing.
 */
export function risksOf(result: Scores) {
  const first: Risk = { level: result.riskLevel, score: result.riskScore };
  const isFollowed = result.followupStatus === Enums.AssessmentStatus.COMPLETED;
  const followup: Risk | undefined = isFollowed
    ? { level: result.followupRiskLevel, score: result.followupRiskScore }
    : undefined;
  const counting = followup?.level == null ? first : followup;
  return { first, followup, counting, isPass: counting.level == null ? undefined : isLow(counting) };
}

export const isAtRisk = ({ level }: Risk) => level === HIGH || level === MODERATE;
export const isLow = ({ level }: Risk) => level === LOW;

export function riskText({ level, score }: Risk): string {
  if (level == null) return NOT_AVAILABLE;
  return `${score == null ? '' : `${score} - `}${Enums.RiskLevel.CHOICES[level]} Risk of Autism`;
}

/** The bands of the scale from 0 to 20, and their names under it. After the follow-up interview the first is shorter. */
export const bandsOf = (isFollowup: boolean) => ({
  brackets: [
    { point: 0 },
    { point: isFollowup ? 2 : 3, color: Colors.themeGreen },
    { point: 8, color: Colors.moderateBarColor },
    { point: 20, color: Colors.themeRed },
  ],
  names: [
    ['Low', isFollowup ? '0-1' : '0-2'],
    ['Medium', isFollowup ? '2-7' : '3-7'],
    ['High', '8-20'],
  ],
});

const rescreen =
  'If child is younger than 24 months, screen again after second birthday. Continue surveillance at all subsequent Well-Child visits.';
const takeSeriously =
  'for Autism in their last screening. You should take this concern seriously. See next steps below:';

type Advice = { risk: string; color: string; rest: string };

/** "Your child displayed" comes before it. Nothing where the service could name no level. */
export const adviceFor: Readonly<Record<number, Advice | undefined>> = {
  [HIGH]: { risk: 'High Risk', color: Colors.themeRed, rest: takeSeriously },
  [MODERATE]: { risk: 'Medium Risk', color: Colors.themeRed, rest: takeSeriously },
  [LOW]: { risk: 'Low Risk', color: Colors.themeGreen, rest: `for Autism in their last screening. ${rescreen}` },
};

/** What a score means, in words; empty where the service could name no level. */
export function explainRisk({ level, score }: Risk, isFollowup: boolean): string {
  const shows = (range: string, risk: string) =>
    `Children with a total score of ${range} demonstrate ${risk} Risk for ASD (Autism Spectrum Disorder).`;
  const dontWorry =
    `Don’t be alarmed, this result${score == null ? '' : ` of ${score}`} does not necessarily indicate that your child has Autism. ` +
    'We recommend consulting with your physician about these results. In the meantime, continue surveillance through journaling and tracking milestones.';
  switch (level) {
    case HIGH:
      return `${shows('8-20', 'High')} ${dontWorry}`;
    case MODERATE:
      return `${shows(isFollowup ? '2-7' : '3-7', 'Medium')} ${dontWorry}`;
    case LOW:
      return `${shows(isFollowup ? '0-1' : '0-2', 'Low')} ${rescreen}`;
    default:
      return '';
  }
}

export const whyTwoScores = {
  title: 'Why are there two scores?',
  paragraphs: [
    'The M-CHAT-R/F (Modified Checklist for Autism in Toddlers, Revised with Follow-Up; Robins, Fein and Barton, 2009) is a screening in two stages in which parents report what they see. It assesses the risk of Autism Spectrum Disorder.',
    'The first stage, the M-CHAT-R, is built to miss as few children as possible. It therefore also flags many children who do not have autism. The follow-up questions were added to sort these out. A child who still screens positive after them is at high risk for other developmental disorders or delays too, so an evaluation is warranted for every child who screens positive.',
  ],
};
