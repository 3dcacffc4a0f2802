/*
 * Works out where a child stands with each kind of screening from the child's age, the fixed age
 * windows and the stored assessments. A window is open, missed or done depending on today's age
 * and on whether newestResult finds a completed assessment for it. Missed windows are turned into
 * placeholder assessments that are computed afresh on each call. Once there is a result, isConcern
 * reduces it to yes or no through the scoring functions. Nothing here writes to the state.
 */
import { autismWindows, developmentWindows, type Window } from '../../content/screenings/windows';
import type { Child } from '../../records/children';
import { AssessmentKind, AssessmentStatus, RiskLevel, type Assessment, type Interview } from '../../records/screenings';
import type { State } from '../../records/state';
import { ageInDays, dayOfAge } from '../ages';
import type { Context } from '../context';
import { asqFailedAreas } from './asq';
import { autismResult, developmentScores, interviewResult } from './scores';

type Clock = Pick<Context, 'state' | 'now'>;

/**
 * Kinds other than autism and development get an empty list, so for them no window opens and none
 * counts as missed.
 */
export function windowsOf(kind: number): Window[] {
  if (kind === AssessmentKind.autism) return autismWindows;
  return kind === AssessmentKind.development ? developmentWindows : [];
}

export function openWindow(kind: number, child: Child, now: Date): Window | undefined {
  // Both bounds belong to the window, so it is still open on day `to`; isMissed starts one day
  // later.
  const age = ageInDays(child, now);
  return windowsOf(kind).find(({ from, to }) => from <= age && age <= to);
}

export function isAvailable(kind: number, child: Child, { state, now }: Clock): boolean {
  const window = openWindow(kind, child, now());
  return window !== undefined && !newestResult(kind, child, window, state);
}

/** The last completed screening of a window; there are several when it was taken again */
export function newestResult(kind: number, child: Child, { months }: Window, state: State): Assessment | undefined {
  // Takes the last match in array order and compares no dates, so assessments must be stored
  // oldest first.
  return state.assessments.findLast(
    assessment =>
      assessment.childId === child.id &&
      assessment.kind === kind &&
      assessment.months === months &&
      assessment.status === AssessmentStatus.completed,
  );
}

/** Whether a window has opened and closed without a result since the family joined */
export function isMissed(kind: number, child: Child, window: Window, { state, now }: Clock): boolean {
  // With `to` at 500, day 500 is still open and day 501 is missed. The two dates are compared as
  // text, which works because both are written year first. A family that joined after the opening
  // day is not told it missed the window.
  return (
    ageInDays(child, now()) > window.to &&
    child.createdAt.slice(0, 10) <= dayOfAge(child, window.from) &&
    !newestResult(kind, child, window, state)
  );
}

/** What stands for a missed window in the lists of screenings; nothing is remembered of it */
export function missedScreenings(kind: number, child: Child, clock: Clock): Assessment[] {
  return windowsOf(kind)
    .filter(window => isMissed(kind, child, window, clock))
    .map(({ months, to }) => {
      const at = `${dayOfAge(child, to)}T12:00:00.000Z`;
      // The id is built from child, kind and months, so the same missed window has the same id on
      // each call.
      return {
        id: `AssessmentType-missed-${child.id}-${kind}-${months}`,
        childId: child.id,
        userId: '',
        kind,
        status: AssessmentStatus.missed,
        months,
        answers: [],
        createdAt: at,
        updatedAt: at,
      };
    });
}

export function interviewsOf({ id }: Assessment, state: State): Interview[] {
  return state.interviews.filter(({ assessmentId }) => assessmentId === id);
}

export function completedInterview(assessment: Assessment, state: State): Interview | undefined {
  return interviewsOf(assessment, state).find(({ status }) => status === AssessmentStatus.completed);
}

/** Whether a result is one to talk about with a doctor; null while there is none */
export function isConcern(assessment: Assessment, state: State): boolean | null {
  if (assessment.status !== AssessmentStatus.completed) return null;
  if (assessment.kind === AssessmentKind.asq) return asqFailedAreas(assessment).length > 0;
  if (assessment.kind === AssessmentKind.development) {
    return developmentScores(assessment).some(({ needsReview }) => needsReview);
  }
  // A completed interview replaces the result of the questionnaire it belongs to; an unfinished
  // one is ignored.
  const interview = completedInterview(assessment, state);
  const { level } = interview ? interviewResult(interview) : autismResult(assessment);
  return level !== RiskLevel.low;
}
