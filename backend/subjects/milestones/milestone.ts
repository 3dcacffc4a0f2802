import { areas } from '../../content/areas';
import type { Milestone } from '../../content/milestones/types';
import { scenePath } from '../../content/scenes';
import type { Child, Day } from '../../records/children';
import { DetectionMethod, MilestoneStatus, type MilestoneAnswer } from '../../records/milestones';
import { newId, type State } from '../../records/state';
import { FileKind } from '../../records/uploads';
import { DAY_MS } from '../ages';
import { ownChild, type Context } from '../context';
import { storedMedia } from '../uploads';
import { milestonesOf, standingWith, type Standing } from './standings';

/** Two types show the same milestone, each under an id of its own. */
export const idPrefixes = { full: 'BehaviourType-', short: 'BehaviourChecklistPageType-' } as const;

export function findMilestone(id: string, { state }: Pick<Context, 'state'>): Milestone | undefined {
  const prefix = Object.values(idPrefixes).find(start => id.startsWith(start)) ?? '';
  return milestonesOf(state).find(milestone => milestone.id === id.slice(prefix.length));
}

export function knownMilestone(id: string | undefined, context: Context): Milestone {
  const milestone = findMilestone(id ?? '', context);
  if (!milestone) throw new Error('We couldn’t find this milestone.');
  return milestone;
}

/** Says nothing yet but for what is given */
export function newAnswer(
  state: State,
  given: Partial<MilestoneAnswer> & Pick<MilestoneAnswer, 'childId' | 'milestoneId' | 'userId' | 'updatedAt'>,
): MilestoneAnswer {
  const answer: MilestoneAnswer = {
    id: newId(state, 'BehaviourDetailType'),
    status: MilestoneStatus.none,
    checkedDate: null,
    checkedAt: null,
    detectionMethod: DetectionMethod.none,
    note: '',
    unchecking: null,
    ...given,
  };
  state.milestoneAnswers.push(answer);
  return answer;
}

/** For a resolver that is asked about one child; refused for a child of somebody else */
export function standingFor(milestone: Milestone, childId: string, context: Context): Standing {
  return standingWith(milestone, ownChild(childId, context), context);
}

export function referencePicture({ area, picture }: Milestone, context: Context) {
  return { fileKind: FileKind.picture, fileUrl: context.address + scenePath(area, ...picture) };
}

export function areaNumber({ area }: Milestone): number {
  return areas[area].milestone;
}

/** What the family has uploaded for a milestone */
export function mediaOf(answer: MilestoneAnswer | undefined, context: Context) {
  return answer ? storedMedia(answer.id, context) : [];
}

/** The day on which the milestone was answered, as the calendar of a time zone has it */
export function checkedDay(answer: MilestoneAnswer | undefined, timezone?: string | null): Day | null {
  if (!answer?.checkedAt || !timezone) return answer?.checkedDate ?? null;
  return dayIn(timezone, new Date(answer.checkedAt)) ?? answer.checkedDate;
}

/** Counted from the birth itself, also for a child born early */
export function ageWhenChecked(
  child: Child,
  answer: MilestoneAnswer | undefined,
  timezone?: string | null,
): number | null {
  const day = checkedDay(answer, timezone);
  return day ? (Date.parse(day) - Date.parse(child.dob)) / DAY_MS : null;
}

function dayIn(timezone: string, instant: Date): Day | null {
  try {
    // Swedish writes a date as YYYY-MM-DD
    return new Intl.DateTimeFormat('sv-SE', { timeZone: timezone }).format(instant);
  } catch {
    return null;
  }
}
