import { expect, test } from 'vitest';

import { answerOverdue, type Checklist, colorsOf, regroup } from '@/milestones/checklist/checklist';
import type { MilestoneUpdate } from '@/milestones/types';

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
const movement = { ...language, category: 4, data: [{ ID: 'babbles', status: 0 }], checkedData: [] };
const checklist: Checklist = {
  milestoneData: [language, movement],
  overall: {
    overall_total_milestones_count: 6,
    overall_completed_milestones_count: 2,
    overall_pending_milestones_count: 4,
  },
};

const update = (behaviorId: string, updatedStatus: number): MilestoneUpdate => ({
  behaviorId,
  previousStatus: 0,
  updatedStatus,
  checkedDate: '2024-03-05',
  category: 2,
});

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
  ['achieved: to the end of the achieved', update('babbles', 3), ['points 2', 'coos 3, babbles 3', '2+1', '3+3']],
  ['taken back: to the end of the others', update('coos', 1), ['babbles 0, points 2, coos 1', '', '0+3', '1+5']],
  ['partly shown: stays in its place', update('babbles', 2), ['babbles 2, points 2', 'coos 3', '1+2', '2+4']],
  ['reported twice: counts once', update('coos', 3), ['babbles 0, points 2', 'coos 3', '1+2', '2+4']],
  ['of another bracket: nothing', update('hops', 3), ['babbles 0, points 2', 'coos 3', '1+2', '2+4']],
])('%s', (_, change, expected) => {
  const changed = regroup(checklist, change);
  expect(summary(changed)).toEqual(expected);
  expect(changed.milestoneData[1]).toBe(movement);
});

test('an overdue milestone keeps its place with any answer', () => {
  const overdue = { milestoneData: [language, movement], overall: { overall_overdue_milestone_count: 3 } };
  const changed = answerOverdue(overdue, update('babbles', 3));
  expect(changed.milestoneData[0].data?.map(({ ID, status }) => [ID, status])).toEqual([
    ['babbles', 3],
    ['points', 2],
  ]);
  expect(changed.milestoneData[1]).toBe(movement);
  expect(changed.overall.overall_overdue_milestone_count).toBe(3);
});

test.each([
  [{ overdueKind: 0, overdue_kind: 0 }, 2],
  [{ overdueKind: 0, overdue_kind: 1 }, 5],
  [{ overdue_kind: 0 }, 2],
  [{ overdueKind: 2 }, 5],
  [{}, 5],
])('a card with %o has the colours of tab %s', (kinds, tab) => {
  expect(colorsOf({ ...kinds, area: 2 }).id).toBe(tab);
});
