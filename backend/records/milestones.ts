import type { Enums } from '../../src/common/Enums';
import type { ValueOf } from '../../src/common/enums/choices';
import type { Day } from './children';

export const MilestoneStatus = { none: 0, notYet: 1, sometimes: 2, frequently: 3 } as const;
/** None, or one of the answers that the app gives */
export type MilestoneStatus = typeof MilestoneStatus.none | ValueOf<typeof Enums.BehaviourStatus>;

/** `checkedOff` was reached, but late */
export const OverdueKind = { none: 0, sometimes: 1, unchecked: 2, checkedOff: 3 } as const;

interface Meaning {
  /** how much of the milestone the child shows; at 1 it is achieved */
  shown: number;
  /** what a late milestone with this answer is */
  overdueKind: number;
}

export const answerMeanings: Readonly<Record<MilestoneStatus, Meaning>> = {
  [MilestoneStatus.none]: { shown: 0, overdueKind: OverdueKind.unchecked },
  [MilestoneStatus.notYet]: { shown: 0, overdueKind: OverdueKind.unchecked },
  [MilestoneStatus.sometimes]: { shown: 0.5, overdueKind: OverdueKind.sometimes },
  [MilestoneStatus.frequently]: { shown: 1, overdueKind: OverdueKind.checkedOff },
};

interface Answered {
  status: MilestoneStatus;
}

export const isShown = ({ status }: Answered): boolean => answerMeanings[status].shown > 0;
export const isAchieved = ({ status }: Answered): boolean => answerMeanings[status].shown === 1;

export const DetectionMethod = { none: 0, manual: 1, video: 2 } as const;

export const BracketChronology = { past: 1, present: 2, future: 3 } as const;

/** `blocked` can be looked at but not answered, `previous` is the last one before the family joined */
export const BracketCategory = { ...BracketChronology, blocked: 4, previous: 5 } as const;

export const TimeframeWindow = { early: 1, inWindow: 2, delayed: 3 } as const;

/** What a family recorded about one milestone of one child */
export interface MilestoneAnswer {
  id: string;
  childId: string;
  /** as content/milestones.ts names it */
  milestoneId: string;
  userId: string;
  /** 0 while there is only a note or a file */
  status: MilestoneStatus;
  checkedDate: Day | null;
  /** set when it was answered on the day itself: which day that was depends on the time zone */
  checkedAt: string | null;
  /** how it was noticed: by the family, or in one of its videos */
  detectionMethod: number;
  note: string;
  /** why the milestone was taken back to "Not yet" */
  unchecking: { text: string; isMistake: boolean } | null;
  updatedAt: string;
}
