/*
 * Gives out addresses for report files and turns such an address back into the lines of the file.
 * Nothing is stored in between: `reportPath` puts a signature over kind and id into the address,
 * and `reportAt` computes it again and compares. The lines are made from the state at that moment,
 * so the same address shows newer results later on.
 */
import { createHmac, randomBytes } from 'node:crypto';
import { AssessmentKind, RiskLevel, type Assessment } from '../../records/screenings';
import type { State } from '../../records/state';
import { asqFailedAreas } from './asq';
import { autismResult, developmentScores, interviewResult } from './scores';
import { completedInterview } from './standing';

type Kind = 'screening' | 'history';

/**
 * Made anew whenever the module is loaded, so addresses from before a restart no longer open.
 */
const secret = randomBytes(32);
/**
 * The kind is signed along with the id, so a signature for a screening doesn't fit a history.
 */
const sign = (kind: string, id: string) => createHmac('sha256', secret).update(`${kind} ${id}`).digest('hex');

/** An address that nobody can guess: whoever opens the file sends no token along */
export const reportPath = (kind: Kind, id: string) => `/reports/${kind}/${id}/${sign(kind, id)}.pdf`;

/** The lines of the file at an address, or nothing where there is none */
export function reportAt(path: string, state: State): string[] | undefined {
  // A path of another form leaves `id` undefined and ends on the next line.
  const [, kind, id, signature] = /^\/reports\/(\w+)\/([\w-]+)\/(\w+)\.pdf$/.exec(path) ?? [];
  if (!id || signature !== sign(kind, id)) return undefined;
  // A history takes all assessments of the child, a screening just the one with this id.
  const assessments = state.assessments.filter(one => (kind === 'history' ? one.childId : one.id) === id);
  // A history needs no assessment to find its child. For a screening whose assessment is gone
  // there is no child id to look for, and the answer is undefined.
  const child = state.children.find(one => one.id === (kind === 'history' ? id : assessments[0]?.childId));
  if (!child) return undefined;
  return [
    `${child.firstName} ${child.lastName}, born ${child.dob}`,
    '',
    ...assessments.flatMap(one => [...linesOf(one, state), '']),
    'The questions and results in this file are made up. This is not a real screening.',
  ];
}

const names: Record<number, string> = {
  [AssessmentKind.autism]: 'M-CHAT-R',
  [AssessmentKind.asq]: 'ASQ-3',
  [AssessmentKind.development]: 'SWYC',
};
const levels: Record<number, string> = {
  [RiskLevel.low]: 'low risk',
  [RiskLevel.medium]: 'medium risk',
  [RiskLevel.high]: 'high risk',
};

function linesOf(assessment: Assessment, state: State): string[] {
  const title = `${names[assessment.kind]} for ${assessment.months} months, ${assessment.createdAt.slice(0, 10)}`;
  const line = ({ score, level }: { score: number; level: number }) => `${score} points, ${levels[level]}`;
  switch (assessment.kind) {
    case AssessmentKind.autism: {
      // The first result stays in the file; the one after the interview is added below it once
      // that is completed.
      const interview = completedInterview(assessment, state);
      const followup = interview ? [`After the follow-up interview: ${line(interviewResult(interview))}`] : [];
      return [title, line(autismResult(assessment)), ...followup];
    }
    case AssessmentKind.development:
      return [
        title,
        ...developmentScores(assessment).map(
          ({ section, score, maxScore, needsReview }) =>
            `Section ${section}: ${score} of ${maxScore}${needsReview ? ', to discuss with the pediatrician' : ''}`,
        ),
      ];
    default:
      return [title, `${asqFailedAreas(assessment).length} of 5 areas to discuss with the pediatrician`];
  }
}
