/*
 * Runs one small reply through withAnswers and writes the result as a single string, so that a
 * case checks state, order and side of the line together. The states come from getMileStatus,
 * which reads the changed fields and not the lists.
 */
import { expect, test } from 'vitest';

import type { JourneyMilestone, JourneyReply } from '@/milestones/journey/buildJourney';
import { getMileStatus } from '@/milestones/journey/buildJourney';
import { withAnswers } from '@/milestones/journey/withAnswers';

const milestone = (ID: string, given: Partial<JourneyMilestone>) => ({ ID, ...given }) as JourneyMilestone;
const reply: JourneyReply = {
  pastCheckedMilestone: [milestone('past', { isPastChecked: true, currentBehaviourStatus: 3, overdueKind: 0 })],
  notUncheckedMilestone: [
    milestone('often', { currentBehaviourStatus: 3, overdueKind: 0 }),
    milestone('late', { currentBehaviourStatus: 0, overdueKind: 2 }),
  ],
  uncheckedMilestones: [
    milestone('next', { currentBehaviourStatus: 0, overdueKind: 0 }),
    milestone('later', { currentBehaviourStatus: 1, overdueKind: 0 }),
  ],
};

/** Each milestone with its state; the line at the child's age as "|". */
function shown({ pastCheckedMilestone, notUncheckedMilestone, uncheckedMilestones }: JourneyReply) {
  // The two lists behind the line are joined, so a move between them would show only as a change
  // of order.
  const words = (list: readonly JourneyMilestone[]) => list.map(one => `${one.ID} ${getMileStatus(one)}`);
  return [...words([...pastCheckedMilestone, ...notUncheckedMilestone]), '|', ...words(uncheckedMilestones)].join(' ');
}

// A milestone shown now goes to the end of those behind the line ("late 5 next 2 |"), and one
// taken back goes to the front of those ahead ("| often 1 next 1"). Late ones stay behind whatever
// the answer.
test.each([
  ['nothing', {}, 'past 7 often 3 late 5 | next 1 later 1'],
  ['one that is shown now', { next: 2 }, 'past 7 often 3 late 5 next 2 | later 1'],
  ['one that is taken back', { often: 1 }, 'past 7 late 5 | often 1 next 1 later 1'],
  ['a late one, shown at last', { late: 3 }, 'past 7 often 3 late 6 | next 1 later 1'],
  ['a late one, shown now and then', { late: 2 }, 'past 7 often 3 late 4 | next 1 later 1'],
  ['one from before the family joined', { past: 1 }, 'past 5 often 3 late 5 | next 1 later 1'],
  ['“not yet” where nobody has answered', { next: 1 }, 'past 7 often 3 late 5 | next 1 later 1'],
])('the journey follows an answer to %s', (_, answers: Record<string, number>, expected) => {
  const changed = withAnswers(reply, ({ ID }) =>
    ID in answers ? { status: answers[ID], checkedDate: '' } : undefined,
  );
  expect(shown(changed)).toBe(expected);
});
