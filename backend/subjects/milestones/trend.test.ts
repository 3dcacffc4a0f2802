/*
 * Runs one family's story through real GraphQL queries: it asks for the present bracket, records
 * the social milestones as reached, asks again, and then looks at the next bracket. The steps
 * share one state that is changed in place, so their order matters.
 */
import { expect, it } from 'vitest';
import { ageBrackets } from '../../content/ageBrackets';
import { startFamily } from '../../families';
import { MilestoneStatus } from '../../records/milestones';
import { answer, readOperation } from '../../server/graphql';
import { presentBracket, standingsOf } from './standings';

it('the trend rises with what a family records, and says nothing of what is yet to come', async () => {
  const now = new Date('2027-01-01T12:00:00Z');
  // The clock stands still, so the child's age and present bracket are the same for each query.
  const { state } = startFamily('sample', now);
  const context = { state, user: state.users[0], token: null, address: '', now: () => now };
  const [child] = state.children;
  const text = `query ($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    homeDevelopmentTrend(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
    clinicalDashboardMilestoneOverview(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
  }`;
  const ask = async ({ ageMin, ageMax }: { ageMin: number; ageMax: number }) => {
    const variables = { childId: child.id, ageMin, ageMax };
    // oxlint-disable-next-line typescript/no-explicit-any -- both fields are JSON
    const { data } = (await answer(readOperation(text), variables, context)) as any;
    // The trend arrives as JSON text inside the answer, the overview as a plain object.
    return { trend: JSON.parse(data.homeDevelopmentTrend), overview: data.clinicalDashboardMilestoneOverview };
  };
  const present = presentBracket(child, now);
  // A position in both result lists, not the area's number, which is 1.
  const social = 0;

  const before = await ask(present);
  expect(before.trend[social]).toMatchObject({ area: 1, percentage_relevance: 3 });
  expect(before.overview.overview_data[social]).toMatchObject({ area: 1, checked: 0, total: 3 });

  // The standings are worked out once before the loop, so answers added inside don't disturb it.
  for (const { milestone, bracket } of standingsOf(child, context)) {
    if (bracket !== present || milestone.area !== 'social') continue;
    const given = { status: MilestoneStatus.frequently, checkedDate: '2027-01-01' };
    const known = state.milestoneAnswers.find(one => one.childId === child.id && one.milestoneId === milestone.id);
    // The remaining fields, childId among them, come from the first stored answer, which therefore
    // has to belong to this child.
    if (known) Object.assign(known, given);
    else state.milestoneAnswers.push({ ...state.milestoneAnswers[0], ...given, milestoneId: milestone.id });
  }
  const after = await ask(present);
  expect(after.trend[social].percentage).toBeGreaterThan(before.trend[social].percentage);
  expect(after.trend[social].percentage_relevance).not.toBe(3);
  expect(after.overview.overview_data[social]).toMatchObject({ checked: 3, total: 3 });

  expect((await ask(ageBrackets[ageBrackets.indexOf(present) + 1])).trend).toEqual([]);
});
