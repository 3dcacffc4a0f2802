import { Enums } from '@/common/Enums';
import { statusShown } from '@/components/milestone/answerMeanings';
import { answerStates, JourneyState, looks } from '@/milestones/journey/JourneyState';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

/** One milestone as the journey request answers it; all ages are in days. */
export type JourneyMilestone = {
  readonly ID: string;
  readonly text: string;
  /** It lies before the family joined. */
  readonly isPastChecked?: boolean;
  /** `Enums.BehaviourOverdueStatus` */
  readonly overdueKind?: number;
  /** `Enums.BehaviourStatus`; 0 while nobody has answered */
  readonly currentBehaviourStatus?: number;
  /** `Enums.BehaviourArea`, also as text */
  readonly category?: number | string;
  /** The bracket under which the milestone is drawn */
  readonly checkedAgeGroupAgeMin: number;
  readonly checkedAgeGroupAgeMax: number;
  /** The typical age */
  readonly scaleMin: number;
  readonly scaleMax: number;
  /** The child's age at the answer */
  readonly scaleMarked?: number | null;
  /** A picture of the family's own video */
  readonly videoUrl?: string | null;
  readonly isTop10?: boolean;
};

export type JourneyReply = {
  readonly pastCheckedMilestone: readonly JourneyMilestone[];
  /** The line at the child's age follows its last one. */
  readonly notUncheckedMilestone: readonly JourneyMilestone[];
  readonly uncheckedMilestones: readonly JourneyMilestone[];
};

export type JourneyRow = {
  id: string;
  name: string;
  state: JourneyState;
  category: number;
  /** The area of the next row; none after the last one */
  nextCategoryID: number | null;
  /** Months */
  barScaleAgeMin: number;
  barScaleAgeMax: number;
  ageStart: number;
  ageEnd: number;
  /** Days */
  actualAge?: number | null;
  videoUrl?: string | null;
  isTop10: boolean;
};

export type Journey = {
  rows: readonly JourneyRow[];
  /** How many rows lie before the line at the child's age */
  lineIndex: number;
  /** The first and the last row of the child's present bracket */
  present: { first: number; last: number } | null;
  /** The first row of each bracket */
  layoutIdxArr: readonly { mileIdx: number; ageGroupVal: string | null }[];
  hasOverDues: boolean;
};

const MONTH = 30;
const toMonths = (days: number) => Math.trunc(days / MONTH);

export function getMileStatus({ isPastChecked, overdueKind, currentBehaviourStatus }: JourneyMilestone): JourneyState {
  if (isPastChecked) return JourneyState.PAST_CHECKED;
  const { inTime, late } = answerStates[statusShown({ status: currentBehaviourStatus, overdueKind })];
  return overdueKind ? late : inTime;
}

/** The rows of the map, and what is drawn over them. */
export function buildJourney(reply: JourneyReply, brackets: readonly MilestoneAgeGroup[]): Journey {
  const behind = [...reply.pastCheckedMilestone, ...reply.notUncheckedMilestone];
  const all = [...behind, ...reply.uncheckedMilestones];
  const areaOf = (milestone: JourneyMilestone) => Math.trunc(Number(milestone.category));

  const rows = all.map((milestone, index) => ({
    id: milestone.ID,
    name: milestone.text,
    state: getMileStatus(milestone),
    category: areaOf(milestone),
    nextCategoryID: index + 1 < all.length ? areaOf(all[index + 1]) : null,
    barScaleAgeMin: toMonths(milestone.scaleMin),
    barScaleAgeMax: toMonths(milestone.scaleMax),
    ageStart: toMonths(milestone.checkedAgeGroupAgeMin),
    ageEnd: toMonths(milestone.checkedAgeGroupAgeMax),
    actualAge: milestone.scaleMarked,
    videoUrl: milestone.videoUrl,
    isTop10: milestone.isTop10 === true,
  }));

  const isIn = (bracket: MilestoneAgeGroup) => (milestone: JourneyMilestone) =>
    milestone.checkedAgeGroupAgeMin === bracket.ageMin;
  const presentBracket = brackets.find(({ chronology }) => Number(chronology) === Enums.AgeBracketChronology.PRESENT);
  const first = presentBracket ? all.findIndex(isIn(presentBracket)) : -1;

  return {
    rows,
    lineIndex: behind.length,
    present: presentBracket && first >= 0 ? { first, last: all.findLastIndex(isIn(presentBracket)) } : null,
    layoutIdxArr: brackets
      .map(bracket => ({ mileIdx: all.findIndex(isIn(bracket)), ageGroupVal: bracket.ageGroup }))
      .filter(({ mileIdx }) => mileIdx >= 0),
    hasOverDues: rows.some(({ state }) => looks[state].stage === 'missing'),
  };
}
