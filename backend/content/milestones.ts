/*
 * Joins the milestones of six age groups into a single list.
 */
import { fifthYear } from './milestones/fifthYear';
import { firstHalfYear } from './milestones/firstHalfYear';
import { fourthYear } from './milestones/fourthYear';
import { secondHalfYear } from './milestones/secondHalfYear';
import { secondYear } from './milestones/secondYear';
import { thirdYear } from './milestones/thirdYear';
import type { Milestone } from './milestones/types';

/**
 * Youngest group first, unlike the alphabetical imports. The entries are shared with the six
 * lists, not copied.
 */
export const milestones: Milestone[] = [
  ...firstHalfYear,
  ...secondHalfYear,
  ...secondYear,
  ...thirdYear,
  ...fourthYear,
  ...fifthYear,
];
