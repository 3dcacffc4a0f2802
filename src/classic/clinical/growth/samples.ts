export type Measure = 'height' | 'weight';

export const units = { height: ['in', 'cm'], weight: ['lbs', 'kg'] } as const;

/** Invented: nothing of the service takes or gives a child's measurements. */
export type Sample = {
  ages: readonly string[];
  measures: readonly number[];
  percentiles: readonly number[];
  /** The values above which a callout stands under its point */
  threshold: { measures: number; percentiles: number };
  /** Stands beside every callout; without it, what has been added since the point before. */
  increase?: string;
};

const few = {
  ages: ['00 d', '3-5 d', '1 mo', '2 mo', '4 mo', '6 mo'],
  percentiles: [20, 30, 40, 50, 75, 80],
};

export const cardSamples: Record<Measure, Sample> = {
  height: { ...few, measures: [5, 15, 18, 20, 22, 32], threshold: { measures: 25, percentiles: 75 } },
  weight: { ...few, measures: [5, 15, 18, 25, 30, 32], threshold: { measures: 27, percentiles: 75 }, increase: '+3' },
};

export const fullViewSample: Sample = {
  ages: ['00 d', '3-5 d', '01mo', '02mo', '04mo', '06mo', '08mo', '14mo', '16mo'],
  measures: [5, 15, 18, 20, 22, 27, 30, 32, 20],
  percentiles: [20, 30, 40, 50, 75, 80, 50, 75, 86],
  threshold: { measures: 25, percentiles: 75 },
  increase: '+12',
};
