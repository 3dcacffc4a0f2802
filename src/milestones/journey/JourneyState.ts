import { Enums } from '@/common/Enums';
import type { MilestoneStatus } from '@/components/milestone/answerMeanings';
import { Colors } from '@/theme/Colors';

/** Where a child stands with a milestone of the map. */
export const JourneyState = {
  NOTYET: 1,
  SOMETIMES: 2,
  FREQUENTLY: 3,
  OVERDUE_SOMETIMES: 4,
  OVERDUE_UNCHECKED: 5,
  OVERDUE_FREQUENTLY: 6,
  PAST_CHECKED: 7,
} as const;
export type JourneyState = (typeof JourneyState)[keyof typeof JourneyState];

type Look = {
  /** What the colours say */
  text: string;
  /** Of the badge, and of the child's own age below */
  color: string;
  /** What is missing is red all over, down to the way to the next milestone. */
  stage: 'ahead' | 'missing' | 'reached';
  /** On a red disc, with a red halo */
  isLate?: true;
  /** The family has answered: the child's age then is shown, and its own video */
  isRecorded?: true;
};

/** All that differs on the map by state. */
export const looks: Readonly<Record<JourneyState, Look>> = {
  [JourneyState.NOTYET]: { text: 'Not yet', color: Colors.dangerBg, stage: 'ahead' },
  [JourneyState.SOMETIMES]: {
    text: 'Sometimes',
    color: Colors.journeyStateOrange,
    stage: 'reached',
    isRecorded: true,
  },
  [JourneyState.FREQUENTLY]: { text: 'Frequently', color: Colors.themeGreen1, stage: 'reached', isRecorded: true },
  [JourneyState.OVERDUE_SOMETIMES]: {
    text: 'Overdue, sometimes',
    color: Colors.journeyStateOrange,
    stage: 'reached',
    isLate: true,
    isRecorded: true,
  },
  [JourneyState.OVERDUE_UNCHECKED]: {
    text: 'Overdue',
    color: Colors.mileOverdueLabelColor,
    stage: 'missing',
    isLate: true,
  },
  [JourneyState.OVERDUE_FREQUENTLY]: {
    text: 'Frequently, reached late',
    color: Colors.mileOverdueLabelColor,
    stage: 'reached',
    isLate: true,
    isRecorded: true,
  },
  [JourneyState.PAST_CHECKED]: { text: 'Reached', color: Colors.gray, stage: 'reached' },
};

const { NOT_YET, SOMETIMES, FREQUENTLY } = Enums.BehaviourStatus;

/** As what the map shows an answer, by whether the milestone is late. */
export const answerStates: Readonly<Record<MilestoneStatus, { inTime: JourneyState; late: JourneyState }>> = {
  [NOT_YET]: { inTime: JourneyState.NOTYET, late: JourneyState.OVERDUE_UNCHECKED },
  [SOMETIMES]: { inTime: JourneyState.SOMETIMES, late: JourneyState.OVERDUE_SOMETIMES },
  [FREQUENTLY]: { inTime: JourneyState.FREQUENTLY, late: JourneyState.OVERDUE_FREQUENTLY },
};
