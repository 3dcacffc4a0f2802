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

const { OVERDUE_SOMETIMES, OVERDUE_UNCHECKED, OVERDUE_FREQUENTLY } = JourneyState;

export const isOverdue = (state: number) =>
  state === OVERDUE_SOMETIMES || state === OVERDUE_UNCHECKED || state === OVERDUE_FREQUENTLY;
