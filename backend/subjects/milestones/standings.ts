import { ageBrackets, daysOf, lastBracket, type AgeBracket } from '../../content/ageBrackets';
import { milestones } from '../../content/milestones';
import type { Milestone } from '../../content/milestones/types';
import type { Child } from '../../records/children';
import {
  BracketCategory,
  BracketChronology,
  isAchieved,
  answerMeanings,
  MilestoneStatus,
  OverdueKind,
  type MilestoneAnswer,
} from '../../records/milestones';
import type { State } from '../../records/state';
import { ageInDays, dayOfAge } from '../ages';
import type { Context } from '../context';

type Clock = Pick<Context, 'state' | 'now'>;

/** Where a child stands with a milestone today */
export interface Standing {
  milestone: Milestone;
  bracket: AgeBracket;
  answer: MilestoneAnswer | undefined;
  status: MilestoneStatus;
  overdueKind: number;
  /** It lies before the family joined, and nobody has said that it is still missing */
  isPastChecked: boolean;
}

export function standingsOf(child: Child, clock: Clock): Standing[] {
  return milestonesOf(clock.state).map(milestone => standingWith(milestone, child, clock));
}

export function standingWith(milestone: Milestone, child: Child, { state, now }: Clock): Standing {
  const answer = state.milestoneAnswers.find(
    ({ childId, milestoneId }) => childId === child.id && milestoneId === milestone.id,
  );
  const bracket = bracketOf(milestone);
  const isBeforeJoining = bracket.ageMax < bracketAtJoining(child).ageMin;
  const status = answer?.status || (isBeforeJoining ? MilestoneStatus.frequently : MilestoneStatus.none);
  return {
    milestone,
    bracket,
    answer,
    status,
    overdueKind: overdueKind(status, answer, bracket, child, now()),
    isPastChecked: isBeforeJoining && isAchieved({ status }),
  };
}

/** A milestone is due while its age bracket lasts. One that is shown only now and then isn't reached yet. */
function overdueKind(
  status: MilestoneStatus,
  answer: MilestoneAnswer | undefined,
  bracket: AgeBracket,
  child: Child,
  now: Date,
): number {
  if (ageInDays(child, now) <= bracket.ageMax) return OverdueKind.none;
  const wasInTime = !answer?.checkedDate || answer.checkedDate <= dayOfAge(child, bracket.ageMax);
  return isAchieved({ status }) && wasInTime ? OverdueKind.none : answerMeanings[status].overdueKind;
}

/** A newborn has the first bracket already, a child past the last one keeps it */
export function bracketAt(age: number): AgeBracket {
  return ageBrackets.find(({ ageMax }) => age <= ageMax) ?? lastBracket;
}

export function bracketOf(milestone: Milestone): AgeBracket {
  return bracketAt(daysOf(milestone.typical[1]));
}

export function presentBracket(child: Child, now: Date): AgeBracket {
  return bracketAt(ageInDays(child, now));
}

/** The record of such a child is only looked at */
export function isPastMilestones(child: Child, now: Date): boolean {
  return ageInDays(child, now) > lastBracket.ageMax;
}

function bracketAtJoining(child: Child): AgeBracket {
  return bracketAt(ageInDays(child, new Date(child.createdAt)));
}

export function chronologyOf(bracket: AgeBracket, child: Child, now: Date): number {
  const distance = bracket.ageMin - presentBracket(child, now).ageMin;
  if (distance === 0) return BracketChronology.present;
  return distance < 0 ? BracketChronology.past : BracketChronology.future;
}

export function categoryOf(bracket: AgeBracket, child: Child, now: Date): number {
  if (isPastMilestones(child, now)) return BracketCategory.blocked;
  const joined = ageBrackets.indexOf(bracketAtJoining(child));
  const place = ageBrackets.indexOf(bracket);
  if (place === joined - 1) return BracketCategory.previous;
  return place < joined ? BracketCategory.blocked : chronologyOf(bracket, child, now);
}

export function milestonesOf({ milestoneCount }: Pick<State, 'milestoneCount'>): Milestone[] {
  return milestoneCount === null ? milestones : repeated(milestoneCount);
}

let lastRepeated: Milestone[] = [];

/** The same milestones again and again, each with an id of its own */
function repeated(count: number): Milestone[] {
  if (lastRepeated.length !== count) {
    lastRepeated = Array.from({ length: count }, (_, i) => {
      const milestone = milestones[i % milestones.length];
      const round = Math.floor(i / milestones.length);
      return round === 0 ? milestone : { ...milestone, id: `${milestone.id}.${round + 1}` };
    });
  }
  return lastRepeated;
}
