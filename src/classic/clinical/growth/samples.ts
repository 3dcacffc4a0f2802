export type Measure = 'height' | 'weight';

export const units = { height: ['in', 'cm'], weight: ['lbs', 'kg'] } as const;

/** Invented: nothing of the service takes or gives a child's measurements. */
export const sample = {
  ages: ['00 d', '3-5 d', '01mo', '02mo', '04mo', '06mo', '08mo', '14mo', '16mo'],
  measures: [5, 15, 18, 20, 22, 27, 30, 32, 20],
  percentiles: [20, 30, 40, 50, 75, 80, 50, 75, 86],
  increase: '+12',
} as const;

/** The value above which a callout stands under its point */
export const threshold = { measures: 25, percentiles: 75 } as const;
