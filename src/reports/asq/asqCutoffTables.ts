/*
 * Holds the numbers that area scores are compared with, as constants without logic. A position in
 * AGE_RANGE is a row: the same position in both lists of an area belongs to that age. The search
 * for a row takes the first bound that is not below the given days, so the ages have to rise. For
 * example, 100 days falls in the second row, where communication has 34.6 and 43.6. Adding an age
 * means adding a number to all ten lists.
 */
import { Enums } from '@/common/Enums';

/** The greatest age in days of each questionnaire, from the one for 2 months to the one for 60. */
export const AGE_RANGE = [
  91, 152, 213, 274, 335, 396, 457, 518, 579, 640, 701, 778, 869, 960, 1052, 1189, 1372, 1555, 1738, 2013,
] as const;

/**
 * Both lists need as many numbers as AGE_RANGE has, which the type does not enforce but a test
 * does.
 */
type Cutoffs = { readonly cutoffs: readonly number[]; readonly close_cutoffs: readonly number[] };

/**
 * Used as computed keys, so the map follows the enum values that callers pass as area.
 */
const { COMMUNICATION, GROSS_MOTOR, FINE_MOTOR, PROBLEM_SOLVING, PERSONAL_SOCIAL } = Enums.ASQArea;

/** By area of `Enums.ASQArea`, a number for each of these ages. Up to the second a score is close to the first. */
export const CUTOFF_MAP: Readonly<Record<number, Cutoffs | undefined>> = {
  [COMMUNICATION]: {
    cutoffs: [
      22.77, 34.6, 29.65, 33.06, 22.87, 15.64, 17.4, 16.81, 13.06, 20.5, 13.04, 25.17, 24.02, 33.3, 25.36, 30.99, 27.06,
      30.72, 31.85, 33.19,
    ],
    close_cutoffs: [
      34.6, 43.6, 39.6, 43.1, 35.8, 30, 32.4, 30.8, 30, 34.2, 30, 38.1, 37, 43.3, 37.3, 41.9, 38, 41.7, 42.8, 43.1,
    ],
  },
  [GROSS_MOTOR]: {
    cutoffs: [
      41.84, 38.41, 22.25, 30.61, 30.07, 21.49, 25.8, 37.91, 37.38, 39.89, 27.75, 38.07, 28.01, 36.14, 34.8, 36.99,
      36.27, 32.78, 35.18, 31.28,
    ],
    close_cutoffs: [
      48.5, 46.4, 34.2, 41.6, 41, 35.5, 39.4, 47.9, 46.3, 47.8, 39, 46.2, 39, 44.8, 43.8, 45.9, 45, 42.7, 44.5, 42.2,
    ],
  },
  [FINE_MOTOR]: {
    cutoffs: [
      30.16, 29.62, 25.14, 40.15, 37.97, 34.5, 23.06, 31.98, 34.32, 36.05, 29.61, 35.16, 18.42, 19.25, 12.28, 18.07,
      19.82, 15.81, 17.32, 26.54,
    ],
    close_cutoffs: [
      39.45, 40.6, 37.1, 48.1, 46.9, 42.5, 34.9, 41.9, 43.3, 44, 38.9, 43.1, 31.4, 32.5, 27.2, 33, 33.8, 30.8, 31.8,
      39.9,
    ],
  },
  [PROBLEM_SOLVING]: {
    cutoffs: [
      24.62, 34.98, 27.72, 36.17, 32.51, 27.32, 22.56, 30.51, 25.74, 28.84, 29.3, 29.78, 27.62, 27.08, 26.92, 30.29,
      28.11, 31.3, 28.12, 29.99,
    ],
    close_cutoffs: [
      35.6, 44.3, 38.7, 45.1, 42.5, 38.3, 34.8, 40.9, 35.9, 37.8, 39.1, 39.8, 38.6, 38, 37.9, 41.2, 39.9, 42.3, 39.8,
      41,
    ],
  },
  [PERSONAL_SOCIAL]: {
    cutoffs: [
      33.71, 33.16, 25.34, 35.84, 27.25, 21.73, 23.18, 26.43, 27.19, 33.36, 30.07, 31.54, 25.31, 32.01, 28.96, 35.33,
      31.12, 26.6, 32.33, 39.07,
    ],
    close_cutoffs: [
      42.7, 43.1, 37.34, 43.8, 38.2, 33.7, 35.6, 37.4, 37.1, 42.3, 40.3, 41.5, 36.3, 42, 39.9, 44, 41.1, 38.6, 42.5, 47,
    ],
  },
};
