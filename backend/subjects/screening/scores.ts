/*
 * Turns answers into points and points into a risk level or a need for review. The autism
 * screening and its interview share `riskLevel` but enter medium at different scores, and both
 * count a list of item ids: first the risky ones, then those the interview has left. The
 * development form is scored by section, and by parts where a section has them. Nothing is stored
 * here, so results follow the answers when these change.
 */
import { autismItems } from '../../content/screenings/autism';
import { questionsOf, Section, sectionsOf, type FormQuestion } from '../../content/screenings/development';
import { RiskLevel, type Assessment, type Interview } from '../../records/screenings';

export interface Result {
  score: number;
  level: number;
}

const HIGH_FROM = 8;

/** One point for each answer that speaks for a risk */
export function autismResult({ answers }: Pick<Assessment, 'answers'>): Result {
  const score = riskyItems({ answers }).length;
  return { score, level: riskLevel(score, 3) };
}

/** One point for each item that the interview hasn't cleared; two of them count already */
export function interviewResult({ failedItems }: Pick<Interview, 'failedItems'>): Result {
  return { score: failedItems.length, level: riskLevel(failedItems.length, 2) };
}

/**
 * Two points are low after the screening, where medium starts at 3, but medium after the
 * interview, where it starts at 2. From 8 on both are high.
 */
function riskLevel(score: number, mediumFrom: number): number {
  if (score >= HIGH_FROM) return RiskLevel.high;
  return score >= mediumFrom ? RiskLevel.medium : RiskLevel.low;
}

/**
 * An item without an answer is not risky, so an unfinished assessment scores only what was
 * answered. The ids keep the order of `autismItems`, which is also the order of the interview.
 */
export function riskyItems({ answers }: Pick<Assessment, 'answers'>): string[] {
  return autismItems
    .filter(({ id, risk }) => answers.find(({ questionId }) => questionId === id)?.option === risk)
    .map(({ id }) => id);
}

export interface SectionScore {
  section: number;
  score: number;
  maxScore: number;
  /** from here on the result is the other one */
  passValue: number;
  needsReview: boolean;
  parts: (Omit<SectionScore, 'parts' | 'section'> & { subSection: number })[];
}

/** In the milestones section many points are good, in all others few are */
const passValues: Record<number, number> = {
  [Section.milestones]: 12,
  [Section.preschoolBehaviour]: 6,
  [Section.social]: 2,
  [Section.concerns]: 1,
  [Section.family]: 1,
  [Section.newBaby]: 10,
};
const PART_PASS_VALUE = 3;

export function developmentScores({ months, answers }: Pick<Assessment, 'months' | 'answers'>): SectionScore[] {
  const add = (questions: FormQuestion[]) => {
    // A question without an answer counts 0 points.
    const given = questions.map(({ id }) => answers.find(({ questionId }) => questionId === id)?.option ?? 0);
    const best = questions.map(({ options }) => Math.max(...options.map(({ value }) => value)));
    return { score: sum(given), maxScore: sum(best) };
  };
  return sectionsOf(months).map(section => {
    const questions = questionsOf(months, section);
    // Questions without a subsection form no part; they still count in the section's total.
    const subSections = [...new Set(questions.map(({ subSection }) => subSection))].filter(Boolean);
    const parts = subSections.map(subSection => {
      const total = add(questions.filter(question => question.subSection === subSection));
      return { subSection, ...total, passValue: PART_PASS_VALUE, needsReview: total.score >= PART_PASS_VALUE };
    });
    const total = add(questions);
    const passValue = passValues[section] ?? PART_PASS_VALUE;
    const isReached = total.score >= passValue;
    // Where there are parts, they alone decide: two parts with 2 points each make 4 in total, but
    // neither reaches 3, so there is nothing to review. Without parts the total decides, and
    // milestones turn it round: 11 points need a review, 12 don't, while a single point is enough
    // in the concerns section.
    const needsReview =
      parts.length > 0 ? parts.some(part => part.needsReview) : section === Section.milestones ? !isReached : isReached;
    return { section, ...total, passValue, needsReview, parts };
  });
}

function sum(numbers: number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}
