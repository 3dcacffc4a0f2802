/*
 * Decides who may reach a child's screenings, and finds assessments and interviews under that same
 * rule, with maySeeScreenings answering yes or no and the other functions throwing.
 */
import { CaregiverKind } from '../../records/caregivers';
import type { Child } from '../../records/children';
import type { Assessment, Interview } from '../../records/screenings';
import { ownChild, ownTie, type Context } from '../context';

/** Parents do, others while a parent allows it */
export function maySeeScreenings(childId: string, context: Context): boolean {
  const tie = ownTie(childId, context);
  // Without a tie the answer is no; a parent's own isScreeningAllowed doesn't count.
  return tie !== undefined && (tie.kind === CaregiverKind.parent || tie.isScreeningAllowed);
}

/** A child whose screenings the user may see and take; refused for all others */
export function screenedChild(childId: string, context: Context): Child {
  const child = ownChild(childId, context);
  if (!maySeeScreenings(childId, context)) throw new Error('This child’s screenings aren’t shared with you.');
  return child;
}

export function ownAssessment(id: string | undefined, context: Context): Assessment {
  const assessment = context.state.assessments.find(other => other.id === id);
  if (!assessment) throw new Error('We couldn’t find this screening.');
  // Called for its error alone: the record is returned only once its child has passed the check.
  // The lookup has to come first, since it supplies the childId.
  screenedChild(assessment.childId, context);
  return assessment;
}

export function ownInterview(id: string | undefined, context: Context): Interview {
  const interview = context.state.interviews.find(other => other.id === id);
  if (!interview) throw new Error('We couldn’t find this interview.');
  screenedChild(interview.childId, context);
  return interview;
}
