/*
 * Describes the two lists of the checklist and sorts milestones within them. regroup lays newer
 * answers over a loaded checklist without changing it: it returns new objects for what has moved
 * and the old ones for the rest, so callers can tell by identity what to draw again. The sum of
 * completed and pending stays the same, since a milestone only passes from one to the other.
 */
import { Enums } from '@/common/Enums';
import { isAchieved } from '@/components/milestone/answerMeanings';
import type { Answer } from '@/components/milestone/answers';
import { type AreaColors, getMilestoneTabColor, overdueColors } from '@/components/milestone/areas';
import type { MilestoneItem } from '@/components/milestone/types';

export type Counts = {
  total_milestones_count: number;
  completed_milestones_count: number;
  pending_milestones_count: number;
};

/** The milestones of one area. Only what a child shows frequently counts as achieved. */
export type ChecklistSection = Partial<Counts> & {
  /** `Enums.MilestoneUITabs` 1 to 4 */
  category: number;
  title?: string;
  data?: readonly MilestoneItem[];
  /**
   * The achieved ones. A milestone is either here or in data, and regroup relies on that.
   */
  checkedData?: readonly MilestoneItem[];
};

/** One age bracket. */
export type Checklist = {
  milestoneData: readonly ChecklistSection[];
  overall: {
    overall_total_milestones_count?: number;
    overall_completed_milestones_count?: number;
    overall_pending_milestones_count?: number;
  };
};

/** What is missing from earlier brackets. */
export type OverdueList = {
  milestoneData: readonly ChecklistSection[];
  overall: { overall_overdue_milestone_count?: number };
};

/**
 * True for no sections at all as well, since every holds for an empty array.
 */
export function checkEmptyArrays(sections: readonly ChecklistSection[]): boolean {
  return sections.every(({ data, checkedData }) => !data?.length && !checkedData?.length);
}

/** Moves milestones to where their new answers belong: the achieved ones down, the others back up. */
export function regroup(checklist: Checklist, answerTo: (milestone: MilestoneItem) => Answer | undefined): Checklist {
  // The sum of the steps of all areas: +1 in one and -1 in another leave the overall counts as
  // they were.
  let gain = 0;
  const milestoneData = checklist.milestoneData.map(section => {
    const { data = [], checkedData = [] } = section;
    const achieved = data.filter(one => isAchieved(answerTo(one)?.status));
    const takenBack = checkedData.filter(one => {
      // Without a new answer the milestone stays achieved. Left out, this check would take back
      // each one that answerTo knows nothing about.
      const answer = answerTo(one);
      return answer && !isAchieved(answer.status);
    });
    // Has to be the sum, not step: with one achieved and one taken back, step is 1 - 1 = 0, but 1
    // + 1 = 2 cards still have to move.
    if (achieved.length + takenBack.length === 0) return section;
    const step = achieved.length - takenBack.length;
    gain += step;
    return {
      ...section,
      data: [...data.filter(one => !achieved.includes(one)), ...takenBack],
      checkedData: [...checkedData.filter(one => !takenBack.includes(one)), ...achieved],
      completed_milestones_count: (section.completed_milestones_count ?? 0) + step,
      pending_milestones_count: (section.pending_milestones_count ?? 0) - step,
    };
  });
  // map has made a new array in any case, so the areas are compared one by one to hand back the
  // same checklist when nothing moved.
  if (milestoneData.every((section, index) => section === checklist.milestoneData[index])) return checklist;
  const { overall } = checklist;
  return {
    milestoneData,
    overall: {
      ...overall,
      overall_completed_milestones_count: (overall.overall_completed_milestones_count ?? 0) + gain,
      overall_pending_milestones_count: (overall.overall_pending_milestones_count ?? 0) - gain,
    },
  };
}

/** Red for what is late, otherwise the colours of the milestone's area. */
export function colorsOf({ overdueKind, overdue_kind, area }: MilestoneItem): AreaColors {
  // A 0 in the first field falls through to the second: 0 and 1 give 1, which is red. With neither
  // field kind is undefined, which isn't NOT_AVAILABLE, so that is red too.
  const kind = overdueKind || overdue_kind;
  return kind === Enums.BehaviourOverdueStatus.NOT_AVAILABLE ? getMilestoneTabColor(area) : overdueColors;
}
