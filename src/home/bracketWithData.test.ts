/*
 * Pins down which milestone bracket an age leads to: its own, the one before it for the oldest
 * age, and undefined when the oldest stands alone in the list.
 */
import { expect, test } from 'vitest';

import { bracketWithData } from '@/home/bracketWithData';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

const brackets = ['48-54 Months', '54-60 Months', '5+ Years'].map(ageGroup => ({ ageGroup }) as MilestoneAgeGroup);

test.each([
  ['48-54 Months', brackets, '48-54 Months'],
  ['5+ Years', brackets, '54-60 Months'],
  ['5+ Years', brackets.slice(-1), undefined],
])('%s shows the milestones of their bracket', (age, list, shown) => {
  expect(bracketWithData(list, age)?.ageGroup).toBe(shown);
});
