import { autismItems } from '../content/screenings/autism';
import { questionsOf, Section, sectionsOf } from '../content/screenings/development';
import type { Child } from '../records/children';
import { AssessmentKind, YesNo, type Assessment } from '../records/screenings';
import { newId, type State } from '../records/state';
import { dayOfAge } from '../subjects/ages';
import { answerItem, answerSection } from '../subjects/screening/answers';
import { asqQuestionId } from '../subjects/screening/asq';
import { answerLevel, findLevel } from '../subjects/screening/interview';
import { newAssessment } from '../subjects/screening/newAssessment';
import { windowsOf } from '../subjects/screening/standing';

/** Days between the first day on which a screening can be taken and the one on which the family took it */
const DAYS_TAKEN = 6;

interface Taken {
  child: Child;
  userId: string;
  months: number;
}

/** An autism screening with so many answers that speak for a risk; `upTo` leaves the rest unanswered */
export function takeAutism(state: State, taken: Taken, risks: number, upTo = autismItems.length): Assessment {
  const { assessment, clock } = begin(state, AssessmentKind.autism, taken);
  for (const [i, { id, risk }] of autismItems.slice(0, upTo).entries()) {
    const harmless = risk === YesNo.yes ? YesNo.no : YesNo.yes;
    answerItem(assessment, id, i < risks ? risk : harmless, clock);
  }
  return assessment;
}

/** The interview after it, in which the family could clear up every item or none */
export function takeInterview(state: State, { id, createdAt }: Assessment, isCleared: boolean): void {
  const interview = state.interviews.find(({ assessmentId }) => assessmentId === id)!;
  for (let level = findLevel(interview.levelId); level; level = findLevel(interview.levelId)) {
    const { minYesCount, questions } = level;
    const answers = questions.map((question, i) => ({
      followupQuestionId: question.id,
      isYes: i === (isCleared ? 0 : questions.length - 1) && (isCleared || minYesCount > 0),
    }));
    answerLevel(interview, level, answers, { state, now: () => new Date(createdAt) });
  }
}

/** A developmental form; `concerns` are the sections to discuss, `upTo` is how many sections were answered */
export function takeDevelopment(state: State, taken: Taken, concerns: number[] = [], upTo = 5): Assessment {
  const { assessment, clock } = begin(state, AssessmentKind.development, taken);
  for (const section of sectionsOf(taken.months).slice(0, upTo)) {
    const isHighWanted = concerns.includes(section) !== (section === Section.milestones);
    const inputs = questionsOf(taken.months, section).map(({ id, options }) => {
      const sorted = options.toSorted((a, b) => a.value - b.value);
      const { id: optionId } = isHighWanted ? sorted[sorted.length - 1] : sorted[0];
      const isNoted = section === Section.concerns && isHighWanted;
      return {
        questionId: id,
        optionIds: [optionId],
        tellUsMore: isNoted ? 'Grandma noticed it, too, when she was here in spring.' : '',
      };
    });
    answerSection(assessment, section, inputs, clock);
  }
  return assessment;
}

/** What a clinic has sent: the points in each of the five areas */
export function receiveAsq(state: State, taken: Taken, points: number[]): void {
  const { assessment } = begin(state, AssessmentKind.asq, taken);
  assessment.status = 2;
  assessment.answers = points.map((option, i) => ({
    id: newId(state, 'ResponseType'),
    questionId: asqQuestionId(taken.months, i + 1),
    option,
    optionIds: [],
    note: '',
  }));
}

function begin(state: State, kind: number, { child, userId, months }: Taken) {
  const from = windowsOf(kind).find(window => window.months === months)?.from ?? months * 30.5;
  const at = new Date(`${dayOfAge(child, from + DAYS_TAKEN)}T17:20:00.000Z`);
  const given = { childId: child.id, userId, kind, months, createdAt: at.toISOString() };
  return { assessment: newAssessment(state, given), clock: { state, now: () => at } };
}
