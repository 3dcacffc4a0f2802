/*
 * Checks how a milestone's fields become a map state, and how the three lists of a reply become
 * rows, an age line and bracket positions. Small builders supply complete records, so that each
 * case names just the fields it is about.
 */
import { expect, test } from 'vitest';

import { getMileStatus, type JourneyMilestone, buildJourney } from '@/milestones/journey/buildJourney';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

/**
 * Neither an answer nor an overdue kind is set, so a bare milestone counts as not yet reached.
 */
const milestone = (given: Partial<JourneyMilestone>): JourneyMilestone => ({
  ID: 'm',
  text: 'Waves',
  category: 1,
  checkedAgeGroupAgeMin: 0,
  checkedAgeGroupAgeMax: 60,
  scaleMin: 61,
  scaleMax: 183,
  ...given,
});

const bracket = (ageGroup: string, ageMin: number, chronology: string) =>
  ({ id: ageGroup, ageGroup, ageMin, ageMax: ageMin + 59, chronology }) as MilestoneAgeGroup;

// A past milestone wins over its overdue kind, kind 0 counts as in time, and kind 3 yields 6
// although the status is 1. An unknown status such as 99 falls back to 1.
test.each([
  [{ isPastChecked: true, overdueKind: 2, currentBehaviourStatus: 1 }, 7],
  [{ overdueKind: 1, currentBehaviourStatus: 2 }, 4],
  [{ overdueKind: 2, currentBehaviourStatus: 0 }, 5],
  [{ overdueKind: 3, currentBehaviourStatus: 1 }, 6],
  [{ overdueKind: 0, currentBehaviourStatus: 3 }, 3],
  [{ overdueKind: 0, currentBehaviourStatus: 0 }, 1],
  [{ overdueKind: 0, currentBehaviourStatus: 99 }, 1],
  [{}, 1],
])('the state of %o is %i', (given, state) => {
  expect(getMileStatus(milestone(given))).toBe(state);
});

test('the three lists become one way with its present bracket and the first row of every bracket', () => {
  // Milestone 'e' starts at 777, which no bracket does; it still becomes a row but belongs to no
  // bracket.
  const reply = {
    pastCheckedMilestone: [milestone({ ID: 'a', isPastChecked: true })],
    notUncheckedMilestone: [
      milestone({ ID: 'b', category: '2', overdueKind: 2 }),
      milestone({ ID: 'c', checkedAgeGroupAgeMin: 60, currentBehaviourStatus: 3 }),
    ],
    uncheckedMilestones: [
      milestone({ ID: 'd', checkedAgeGroupAgeMin: 60, category: 4 }),
      milestone({ ID: 'e', checkedAgeGroupAgeMin: 777 }),
    ],
  };
  const brackets = [bracket('0-2', 0, '1'), bracket('2-4', 60, '2'), bracket('4-6', 120, '3')];

  const journey = buildJourney(reply, brackets);
  // The category given as the text '2' must come out as a number, both in its own row and as the
  // next area of the row before.
  expect(journey.rows.map(({ id, category, nextCategoryID }) => [id, category, nextCategoryID])).toEqual([
    ['a', 1, 2],
    ['b', 2, 1],
    ['c', 1, 4],
    ['d', 4, 1],
    ['e', 1, null],
  ]);
  // Days are divided by 30 and cut off: 61 gives 2, 183 gives 6 and 60 gives 2.
  expect(journey.rows[0]).toMatchObject({ barScaleAgeMin: 2, barScaleAgeMax: 6, ageStart: 0, ageEnd: 2 });
  // One past row and two from the second list put the line at 3. Rows 2 and 3 start at 60 like the
  // present bracket, and 'b' is the unanswered overdue one.
  expect(journey).toMatchObject({ lineIndex: 3, present: { first: 2, last: 3 }, hasOverDues: true });
  // The bracket '4-6' has no milestone starting at 120, so it gets no entry.
  expect(journey.layoutIdxArr).toEqual([
    { mileIdx: 0, ageGroupVal: '0-2' },
    { mileIdx: 2, ageGroupVal: '2-4' },
  ]);

  expect(buildJourney(reply, []).present).toBeNull();
});
