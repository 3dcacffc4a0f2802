const DAYS_A_MONTH = 30.5;

export interface AgeBracket {
  id: string;
  label: string;
  /** first and last day of age */
  ageMin: number;
  ageMax: number;
}

const bounds = [1, 2, 4, 6, 9, 12, 15, 18, 24, 30, 36, 42, 48, 54, 60, 72];

/** The last one, "5+ Years", has no milestones: by then a child has left them behind */
export const ageBrackets: AgeBracket[] = bounds.slice(0, -1).map((from, i) => ({
  id: `BehaviourAgeBracketType-${from}`,
  label: from < 60 ? `${from}-${bounds[i + 1]} Months` : '5+ Years',
  ageMin: daysOf(from),
  ageMax: daysOf(bounds[i + 1]) - 1,
}));

export const lastBracket = ageBrackets[ageBrackets.length - 1];

export function daysOf(months: number): number {
  return Math.floor(months * DAYS_A_MONTH);
}

/** Whether what is written for children of some months suits some days of age */
export function suitsAge([from, to]: [number, number], ageMin: number, ageMax: number): boolean {
  return daysOf(from) <= ageMax && daysOf(to) > ageMin;
}
