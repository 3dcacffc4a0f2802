import { Enums } from '@/common/Enums';
import { type AreaColors, getMilestoneTabColor, overdueColors } from '@/milestones/areas';
import type { MilestoneItem, MilestoneUpdate } from '@/milestones/types';

const { FREQUENTLY } = Enums.BehaviourStatus;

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

export function checkEmptyArrays(sections: readonly ChecklistSection[]): boolean {
  return sections.every(({ data, checkedData }) => !data?.length && !checkedData?.length);
}

/** Moves a milestone to where its new answer belongs, or leaves it in its place. */
export function regroup(checklist: Checklist, update: MilestoneUpdate): Checklist {
  const section = checklist.milestoneData.find(({ category }) => category === update.category);
  if (!section) return checklist;
  const { data = [], checkedData = [] } = section;
  const withSection = (changed: Partial<ChecklistSection>) =>
    checklist.milestoneData.map(one => (one === section ? { ...section, ...changed } : one));

  const isAchieved = update.updatedStatus === FREQUENTLY;
  const [from, to] = isAchieved ? [data, checkedData] : [checkedData, data];
  const milestone = from.find(({ ID }) => ID === update.behaviorId);
  if (!milestone) {
    const stays = answered(to, update);
    return { ...checklist, milestoneData: withSection(isAchieved ? { checkedData: stays } : { data: stays }) };
  }

  const left = from.filter(one => one !== milestone);
  const joined = [...to, ...answered([milestone], update)];
  const step = isAchieved ? 1 : -1;
  const { overall } = checklist;
  return {
    milestoneData: withSection({
      data: isAchieved ? left : joined,
      checkedData: isAchieved ? joined : left,
      completed_milestones_count: (section.completed_milestones_count ?? 0) + step,
      pending_milestones_count: (section.pending_milestones_count ?? 0) - step,
    }),
    overall: {
      ...overall,
      overall_completed_milestones_count: (overall.overall_completed_milestones_count ?? 0) + step,
      overall_pending_milestones_count: (overall.overall_pending_milestones_count ?? 0) - step,
    },
  };
}

/** An overdue milestone stays in its place, whatever its new answer. */
export function answerOverdue(overdue: OverdueList, update: MilestoneUpdate): OverdueList {
  const milestoneData = overdue.milestoneData.map(section =>
    section.category === update.category ? { ...section, data: answered(section.data ?? [], update) } : section,
  );
  return { ...overdue, milestoneData };
}

function answered(milestones: readonly MilestoneItem[], update: MilestoneUpdate): MilestoneItem[] {
  const { behaviorId, updatedStatus: status, checkedDate } = update;
  return milestones.map(one => (one.ID === behaviorId ? { ...one, status, checkedDate } : one));
}

/** Red for what is late, otherwise the colours of the milestone's area. */
export function colorsOf({ overdueKind, overdue_kind, area }: MilestoneItem): AreaColors {
  const kind = overdueKind || overdue_kind;
  return kind === Enums.BehaviourOverdueStatus.NOT_AVAILABLE ? getMilestoneTabColor(area) : overdueColors;
}
