import { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';
import { Colors } from '@/theme/Colors';

const { CHOICE_LIST, NOT_YET, SOMETIMES, FREQUENTLY } = Enums.BehaviourStatus;
const { NOT_AVAILABLE, OVERDUE_SOMETIMES, OVERDUE_UNCHECKED, OVERDUE_CHECKED_OFF } = Enums.BehaviourOverdueStatus;

/** How often a child shows a milestone. */
export type MilestoneStatus = ValueOf<typeof Enums.BehaviourStatus>;

type Meaning = {
  /**
   * How much of the milestone the child shows; the buttons stand in this order. Above 0, the answer has a day, confirms
   * what was seen in a video, and is taken back only with a reason. At 1, the milestone is achieved.
   */
  shown: number;
  /** Of its mark, and of the child's age in small print: it has to be readable on white. */
  color: string;
  hasHearts: boolean;
  /** What stands before its day, and before a day that came late */
  since: string;
  sinceLate: string;
  /** What the service calls a late milestone with this answer; several may share one, as `statusShown` knows. */
  overdueKind: ValueOf<typeof Enums.BehaviourOverdueStatus>;
};

/** All that differs by the answer on a milestone. */
const meanings: Readonly<Record<MilestoneStatus, Meaning>> = {
  [NOT_YET]: {
    shown: 0,
    color: Colors.borderColor3,
    hasHearts: false,
    since: 'Achieved on ',
    sinceLate: 'Achieved late on ',
    overdueKind: OVERDUE_UNCHECKED,
  },
  [SOMETIMES]: {
    shown: 0.5,
    color: Colors.journeyStateOrange,
    hasHearts: true,
    since: 'Partially achieved on ',
    sinceLate: 'Partially achieved late on ',
    overdueKind: OVERDUE_SOMETIMES,
  },
  [FREQUENTLY]: {
    shown: 1,
    color: Colors.themeGreen1,
    hasHearts: true,
    since: 'Achieved on ',
    sinceLate: 'Achieved late on ',
    overdueKind: OVERDUE_CHECKED_OFF,
  },
};

type Given = number | null | undefined;

/** No answer, or one that this app doesn't know, counts as "Not yet". */
export const statusOf = (given: Given): MilestoneStatus =>
  CHOICE_LIST.find(({ value }) => value === given)?.value ?? NOT_YET;

export const meaningOf = (given: Given): Meaning => meanings[statusOf(given)];
export const isShown = (given: Given): boolean => meaningOf(given).shown > 0;
export const isAchieved = (given: Given): boolean => meaningOf(given).shown === 1;

/** The answers in the order of their buttons. */
export const answerChoices = [...CHOICE_LIST].sort(
  (one, other) => meanings[one.value].shown - meanings[other.value].shown,
);
/** Those that confirm what was seen in a video. */
export const confirmingChoices = answerChoices.filter(({ value }) => isShown(value));

/** For a text that names them: “Not yet,” “Sometimes” or “Frequently” */
export function inWords(choices: typeof answerChoices): string {
  const labels = choices.map(({ label }) => label);
  return `“${labels.slice(0, -1).join(',” “')}” or “${labels.at(-1)}”`;
}

/** A milestone that is late stays so, whatever the parent answers; only the way in which it is late changes. */
export const overdueKindAfter = (status: Given, former: Given): number =>
  former ? meaningOf(status).overdueKind : NOT_AVAILABLE;

/** The answer as which a milestone is shown: one that is late, as the service says that it is late. */
export function statusShown({ status, overdueKind }: { status?: Given; overdueKind?: Given }): MilestoneStatus {
  const answer = statusOf(status);
  if (!overdueKind || meanings[answer].overdueKind === overdueKind) return answer;
  return CHOICE_LIST.find(({ value }) => meanings[value].overdueKind === overdueKind)?.value ?? answer;
}
