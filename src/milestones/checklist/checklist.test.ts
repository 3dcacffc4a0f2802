/*
 * Checks that regroup moves milestones and counts together, and that colorsOf picks red or the
 * area's colours. Each case starts from the same fixture, which holds one achieved milestone in
 * its first area, and compares a short text of the result.
 */
import { expect, test } from 'vitest';

import { type Checklist, colorsOf, regroup } from '@/milestones/checklist/checklist';

const language = {
  category: 2,
  data: [
    { ID: 'babbles', status: 0 },
    { ID: 'points', status: 2 },
  ],
  checkedData: [{ ID: 'coos', status: 3 }],
  total_milestones_count: 3,
  completed_milestones_count: 1,
  pending_milestones_count: 2,
};
/**
 * Keeps the counts of language though it has a single card: regroup shifts the given counts and
 * doesn't count cards.
 */
const movement = { ...language, category: 4, data: [{ ID: 'crawls', status: 0 }], checkedData: [] };
const checklist: Checklist = {
  milestoneData: [language, movement],
  overall: {
    overall_total_milestones_count: 6,
    overall_completed_milestones_count: 2,
    overall_pending_milestones_count: 4,
  },
};

/**
 * Reads the first area only, cards before counts. A moved card still prints its old status, as in
 * "babbles 0", because regroup moves the item without writing the answer into it.
 */
function summary({ milestoneData: [{ data, checkedData, ...section }], overall }: Checklist) {
  const short = (list: typeof data) => list?.map(({ ID, status }) => `${ID} ${status}`).join(', ');
  return [
    short(data),
    short(checkedData),
    `${section.completed_milestones_count}+${section.pending_milestones_count}`,
    `${overall.overall_completed_milestones_count}+${overall.overall_pending_milestones_count}`,
  ];
}

test.each([
  ['achieved: to the end of the achieved', { babbles: 3 }, ['points 2', 'coos 3, babbles 0', '2+1', '3+3']],
  ['taken back: to the end of the others', { coos: 1 }, ['babbles 0, points 2, coos 3', '', '0+3', '1+5']],
  ['one for the other', { babbles: 3, coos: 2 }, ['points 2, coos 3', 'babbles 0', '1+2', '2+4']],
  ['partly shown: stays in its place', { babbles: 2 }, ['babbles 0, points 2', 'coos 3', '1+2', '2+4']],
  ['achieved still: counts once', { coos: 3 }, ['babbles 0, points 2', 'coos 3', '1+2', '2+4']],
])('%s', (_, answers: Record<string, number>, expected) => {
  const changed = regroup(checklist, ({ ID = '' }) =>
    ID in answers ? { status: answers[ID], checkedDate: '2024-03-05' } : undefined,
  );
  expect(summary(changed)).toEqual(expected);
  // Identity, not equality: an area without moves has to remain the same object.
  expect(changed.milestoneData[1]).toBe(movement);
});

// Tab 5 stands for the overdue colours, tab 2 for those of the area given below.
test.each([
  [{ overdueKind: 0, overdue_kind: 0 }, 2],
  [{ overdueKind: 0, overdue_kind: 1 }, 5],
  [{ overdue_kind: 0 }, 2],
  [{ overdueKind: 2 }, 5],
  [{}, 5],
])('a card with %o has the colours of tab %s', (kinds, tab) => {
  expect(colorsOf({ ...kinds, area: 2 }).id).toBe(tab);
});
