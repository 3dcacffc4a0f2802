import { daysOf } from '../ageBrackets';

/** The ages at which a screening can be taken, first and last day */
export interface Window {
  months: number;
  from: number;
  to: number;
}

export const autismWindows: Window[] = [
  { months: 18, from: 534, to: 716 },
  { months: 24, from: 717, to: 884 },
  { months: 30, from: 885, to: 945 },
];

const END_OF_LAST_FORM = 66;

/** Each form is taken from a month of age until the next form begins */
const forms = [
  [2, 1],
  [4, 4],
  [6, 6],
  [9, 9],
  [12, 12],
  [15, 15],
  [18, 18],
  [24, 23],
  [30, 29],
  [36, 35],
  [48, 47],
  [60, 59],
];

export const developmentWindows: Window[] = forms.map(([months, start], i) => ({
  months,
  from: daysOf(start),
  to: daysOf(forms[i + 1]?.[1] ?? END_OF_LAST_FORM) - 1,
}));
