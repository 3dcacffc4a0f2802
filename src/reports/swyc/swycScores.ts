/*
 * Turns the SWYC scores of an assessment into what a report shows: ordered sections, row titles, a
 * sentence for a result and the scale of the milestones. The functions share no state and accept
 * missing values, answering with an empty text, NOT_AVAILABLE or undefined instead of throwing. A
 * section number that is not handled here ends in an empty text.
 */
import { Enums } from '@/common/Enums';
import { getSortedScoresBySection, NOT_AVAILABLE } from '@/common/utils/screening';
import type { Answered } from '@/reports/pieces/reportTexts';
import type { Bracket } from '@/reports/pieces/scoreScale';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';

type Scores = NonNullable<NonNullable<Assessment['swycScores']>['edges']>;
export type SectionScore = NonNullable<NonNullable<Scores[number]>['node']>;

const { DEVELOPMENTAL, BPSC, PPSC, POSI, PARENTS, FAMILY, EMOTIONAL } = Enums.SWYCSection;
const { DAYCARE } = Enums.Relation;

export const meets = 'Appears to meet expectations';
const discuss = 'Discuss with pediatrician';

/** One score a section, in the order of the questionnaire. */
export const sectionsOf = ({ swycScores }: Pick<Assessment, 'swycScores'>): SectionScore[] =>
  getSortedScoresBySection(swycScores?.edges).flatMap(({ node }) => (node ? [node] : []));

/** These are scored, but the report has nothing to say of them by themselves. */
export const isWithoutRow = (section: number | null | undefined) =>
  section === BPSC || section === PPSC || section === POSI;

const titles: Readonly<Record<number, string | undefined>> = {
  [DEVELOPMENTAL]: 'Milestones',
  [PARENTS]: "Parent's Concerns",
  [FAMILY]: 'Family / Environment',
  [EMOTIONAL]: 'Emotional Changes',
};

/** The name of a section in a row; a daycare has concerns of its own. */
export function rowTitle(section: number | null | undefined, { villager }: Answered): string {
  if (section === PARENTS && villager?.relation === DAYCARE) return "Caregiver's Concerns";
  return titles[section ?? 0] ?? '';
}

export function resultTextBySection(
  section: number | null | undefined,
  needsReview: boolean | null | undefined,
  score: number | null | undefined,
): string {
  // The family section is judged by its score and the others by their flag, so this looks at the
  // value that the switch will use. For section 6 a true flag with score 0 meets expectations,
  // while a false flag with score 2 is to be discussed.
  if ((section === FAMILY ? score : needsReview) == null) return NOT_AVAILABLE;
  switch (section) {
    case DEVELOPMENTAL:
    case BPSC:
    case PPSC:
    case POSI:
      return needsReview ? discuss : meets;
    case PARENTS:
      return needsReview ? 'Consider bringing up your concerns with your physician' : meets;
    case FAMILY:
      return Number(score) > 0 ? discuss : meets;
    case EMOTIONAL: {
      if (!needsReview) return meets;
      // Reached with the flag set; the score just picks the wording. 10, 11 and 12 read as
      // possible, while 9, 13 or a missing score read as probable.
      return score != null && score >= 10 && score <= 12 ? 'Possible Depression' : 'Probable Depression';
    }
    default:
      return '';
  }
}

/** The scale of the milestones; the other sections have none. */
export function getProgressMeter({ swycSection, passValue, maxScore }: SectionScore): Bracket[] | undefined {
  // A passValue of 0 is accepted, but a maxScore of 0 is not: the scale would have no length.
  if (swycSection !== DEVELOPMENTAL || passValue == null || !maxScore) return undefined;
  return [
    { point: 0 },
    { point: passValue, color: Colors.themeRed, label: discuss },
    { point: maxScore, color: Colors.loaderBg, label: meets },
  ];
}
