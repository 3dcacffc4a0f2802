/*
 * Offers screenings, starts them and presents them with their results. A screening begins in
 * createAssessment if a window is open at the child's age, and is then filled in elsewhere. Most
 * result fields are worked out from the stored answers and interviews whenever they are read, so a
 * corrected answer shows up in them at once. Lists mix the stored screenings with the missed ones.
 */
import type { Child, Day } from '../../records/children';
import { AssessmentKind, AssessmentStatus, type Assessment } from '../../records/screenings';
import type { State } from '../../records/state';
import { dayOfAge } from '../ages';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { maySeeScreenings, ownAssessment, screenedChild } from './access';
import { asqFailedAreas } from './asq';
import { connection } from './connection';
import { newAssessment } from './newAssessment';
import { currentItem, currentSection } from './progress';
import { questionRecord } from './questions';
import { reportPath } from './reportFiles';
import { autismResult, developmentScores, interviewResult, type Result, type SectionScore } from './scores';
import {
  completedInterview,
  interviewsOf,
  isAvailable,
  isConcern,
  missedScreenings,
  openWindow,
  windowsOf,
} from './standing';

const { autism, asq, development } = AssessmentKind;

/**
 * The position is the section number that scoreRecord looks up, so the order must stay; the empty
 * first entry lets section 1 find its label at 1.
 */
const sectionLabels = [
  '',
  'Developmental Milestones',
  'Baby Pediatric Symptom Checklist',
  'Preschool Pediatric Symptom Checklist',
  "Parent's Observations of Social Interactions",
  "Parent's Concerns",
  'Family Questions',
  'Emotional Changes with a New Baby',
];
/**
 * Works the same way by subsection number: 2 is 'Irritability'.
 */
const subSectionLabels = ['', 'Inflexibility', 'Irritability', 'Routine'];

export const assessments: Resolvers = {
  Query: {
    showAssessmentButtons(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      const isOpen = (kind: number) => maySeeScreenings(childId, context) && isAvailable(kind, child, context);
      return { data: { is_mchat_available: isOpen(autism), is_swyc_available: isOpen(development) } };
    },

    assessment: (_, { id }: { id: string }, context) => ownAssessment(id, context),

    /** The developmental screenings come with the results that a clinic has sent */
    getChildAssessment(_, { childId, kind }: { childId: string; kind: number }, context) {
      const child = ownChild(childId, context);
      // Without access the list is empty, whereas asking for a single assessment throws.
      if (!maySeeScreenings(childId, context)) return [];
      return screeningsOf(child, kind === development ? [development, asq] : [kind], context);
    },
  },

  Mutation: {
    /** Who has begun a screening goes on with it */
    createAssessment(_, { input }: { input: { childId?: string; kind?: number } }, context) {
      const child = screenedChild(input.childId ?? '', context);
      const kind = input.kind ?? 0;
      const window = openWindow(kind, child, context.now());
      if (!window) throw new Error(`This screening isn’t available at ${child.firstName}’s age.`);
      const user = signedInUser(context);
      // Only the user's own unfinished screening for the same window is taken up again. Another
      // caregiver's doesn't count, nor does a completed one, nor one begun for 18 months once the
      // open window is that of 24.
      const begun = context.state.assessments.find(
        assessment =>
          assessment.childId === child.id &&
          assessment.kind === kind &&
          assessment.months === window.months &&
          assessment.userId === user.id &&
          assessment.status === AssessmentStatus.inProgress,
      );
      const createdAt = context.now().toISOString();
      const given = { childId: child.id, userId: user.id, kind, months: window.months, createdAt };
      return { assessment: begun ?? newAssessment(context.state, given) };
    },
  },

  ChildType: {
    assessments: (child: Child, _, context) =>
      connection(maySeeScreenings(child.id, context) ? screeningsOf(child, [autism, development, asq], context) : []),
  },

  AssessmentType: {
    child: ({ childId }: Assessment, _, { state }) => state.children.find(({ id }) => id === childId),
    villager: ({ childId, userId }: Assessment, _, { state }) =>
      state.ties.find(tie => tie.childId === childId && tie.userId === userId),
    assessmentForm: ({ months }: Assessment) => months,
    assessmentAgeGroup: ({ kind, months }: Assessment) => (kind === autism ? `${months} Month` : `${months}`),
    // Null until an autism screening is completed, and for the other kinds as well.
    riskScore: (assessment: Assessment) => firstResult(assessment)?.score ?? null,
    riskLevel: (assessment: Assessment) => firstResult(assessment)?.level ?? null,
    reportUrl: ({ id, status }: Assessment, _, { address }) =>
      status === AssessmentStatus.completed ? address + reportPath('screening', id) : null,
    // The last interview in the list counts; with none the field is null.
    followupStatus: (assessment: Assessment, _, { state }) => interviewsOf(assessment, state).at(-1)?.status ?? null,
    followupRiskScore: (assessment: Assessment, _, { state }) => secondResult(assessment, state)?.score ?? null,
    followupRiskLevel: (assessment: Assessment, _, { state }) => secondResult(assessment, state)?.level ?? null,
    hasFailed: (assessment: Assessment, _, { state }) => isConcern(assessment, state),
    // The numbers of the areas with 35 points or fewer: 30, 40, 35, 50 and 60 points for areas 1
    // to 5 give '1,3'.
    failedAreas: (assessment: Assessment) => (assessment.kind === asq ? asqFailedAreas(assessment).join(',') : ''),
    nextScreeningDate: (assessment: Assessment, _, { state }) => nextWindow(assessment, state)?.start ?? null,
    nextScreeningEndDate: (assessment: Assessment, _, { state }) => nextWindow(assessment, state)?.end ?? null,
    swycSection: (assessment: Assessment) => (assessment.kind === development ? currentSection(assessment) : null),
    question: (assessment: Assessment) => {
      if (assessment.kind === autism) return questionRecord(currentItem(assessment).id);
      // A clinic's result is shown by the question of its first answer, so it must have one. A
      // development form goes by sections and gives null.
      return assessment.kind === asq ? questionRecord(assessment.answers[0].questionId) : null;
    },
    responses: ({ answers }: Assessment) => connection(answers),
    swycScores: (assessment: Assessment) =>
      connection(
        isCompleted(assessment, development)
          ? developmentScores(assessment).map(score => scoreRecord(assessment, score))
          : [],
      ),
    // Stays empty; the interviews are listed under followupAssessments2.
    followupAssessments: () => connection([]),
    followupAssessments2: (assessment: Assessment, _, { state }) => connection(interviewsOf(assessment, state)),
    overallResponses: () => connection([]),
  },
};

/** The newest come last */
function screeningsOf(child: Child, kinds: number[], context: Context): Assessment[] {
  const taken = context.state.assessments.filter(({ childId, kind }) => childId === child.id && kinds.includes(kind));
  const missed = kinds.flatMap(kind => missedScreenings(kind, child, context));
  // Spreading both lists into a new array keeps the sort from reordering the state. The times are
  // compared as text, which fits the ISO form that createAssessment writes.
  return [...taken, ...missed].sort((a, b) => a.createdAt.localeCompare(b.createdAt));
}

function isCompleted({ kind, status }: Assessment, wanted: number): boolean {
  return kind === wanted && status === AssessmentStatus.completed;
}

function firstResult(assessment: Assessment): Result | null {
  return isCompleted(assessment, autism) ? autismResult(assessment) : null;
}

/**
 * Stays null until an interview about this assessment is completed, whatever the first result was.
 */
function secondResult(assessment: Assessment, state: State): Result | null {
  const interview = completedInterview(assessment, state);
  return interview ? interviewResult(interview) : null;
}

/**
 * Takes the first window with more months than this one, which relies on windowsOf listing them in
 * ascending order: with windows at 18, 24 and 30, a screening for 18 leads to 24 and one for 30 to
 * null. The child must still be in the state.
 */
function nextWindow({ childId, kind, months }: Assessment, state: State): { start: Day; end: Day } | null {
  const child = state.children.find(({ id }) => id === childId)!;
  const next = windowsOf(kind).find(window => window.months > months);
  return next ? { start: dayOfAge(child, next.from), end: dayOfAge(child, next.to) } : null;
}

/**
 * Ids are built from the assessment's id and the section, so they stay the same between reads:
 * section 3 of assessment A7 becomes 'SwycScoreType-A7-3'. The id of a part leaves its section
 * out, so subsection numbers have to differ across the whole form.
 */
function scoreRecord({ id }: Assessment, { section, parts, ...score }: SectionScore) {
  return {
    ...score,
    id: `SwycScoreType-${id}-${section}`,
    swycSection: section,
    label: sectionLabels[section],
    swycSubScore: parts.map(({ subSection, ...part }) => ({
      ...part,
      id: `SwycSubScoreType-${id}-${subSection}`,
      swycSubSection: subSection,
      label: subSectionLabels[subSection],
    })),
  };
}
