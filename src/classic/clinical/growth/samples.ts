export type Measure = 'height' | 'weight';

/** Invented values: nothing of the service takes or gives a child's measurements. */
export type Sample = {
  ages: readonly string[];
  measures: readonly number[];
  percentiles: readonly number[];
  /** Above it, the callout stands under its point: by measure and by percentile */
  threshold: readonly [number, number];
  /** Without it, the increase is that of the measures. */
  increase?: string;
};

const ages = ['00 d', '3-5 d', '1 mo', '2 mo', '4 mo', '6 mo'];
const percentiles = [20, 30, 40, 50, 75, 80];

export const cardSamples: Readonly<Record<Measure, Sample>> = {
  height: { ages, measures: [5, 15, 18, 20, 22, 32], percentiles, threshold: [25, 75] },
  weight: { ages, measures: [5, 15, 18, 25, 30, 32], percentiles, threshold: [27, 75], increase: '+3' },
};

export const fullSample: Sample = {
  ages: ['00 d', '3-5 d', '01mo', '02mo', '04mo', '06mo', '08mo', '14mo', '16mo'],
  measures: [5, 15, 18, 20, 22, 27, 30, 32, 20],
  percentiles: [...percentiles, 50, 75, 86],
  threshold: [25, 75],
  increase: '+12',
};

export const units = { height: ['in', 'cm'], weight: ['lbs', 'kg'] } as const;
