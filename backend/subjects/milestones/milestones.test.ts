/*
 * Checks reading and answering of milestones from the request down to the state: the helpers send
 * GraphQL text through answer and hand back its data. One context, rebuilt before each test,
 * carries the state, the signed-in user and a fixed clock, so that ages and dates in the
 * expectations can be counted by hand from 2026-03-06. A typical test adds a child, marks a
 * milestone and then reads the detail, the checklist, the overdue list or the journey to see that
 * they agree. The last group looks at the content alone and needs no child.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { answerChoices, isAchieved, isShown, overdueKindAfter } from '../../../src/components/milestone/answerMeanings';
import { activities } from '../../content/activities';
import { ageBrackets } from '../../content/ageBrackets';
import { articles } from '../../content/articles';
import { milestones } from '../../content/milestones';
import { drawScene } from '../../content/scenes';
import { tips } from '../../content/tips';
import { CaregiverKind } from '../../records/caregivers';
import type { Child, Day } from '../../records/children';
import { emptyState } from '../../records/state';
import { answer, readOperation } from '../../server/graphql';
import { newUser } from '../account/users';
import { dayOfAge } from '../ages';
import { newTie } from '../caregivers/ties';
import type { Context } from '../context';
import { journeyOf } from './journey';
import { bracketOf } from './standings';

/** Late in the evening of the fifth in Chicago, already the sixth in Greenwich and Tokyo */
const now = new Date('2026-03-06T04:00:00Z');
/**
 * The id as the full type gives it; the content knows the same milestone as plain "runs", which is
 * why one test below looks it up without the prefix.
 */
const runs = 'BehaviourType-runs';

/**
 * The helpers read this variable at the time of the call, so a test can swap the user halfway and
 * have later requests come from somebody else.
 */
let context: Context;

beforeEach(() => {
  const state = emptyState();
  const user = newUser(state, { email: 'maya@example.com', password: 'sunny-garden-8' });
  context = { state, user, token: null, address: 'http://localhost', now: () => now };
});

/**
 * The id comes from the number of children so far, so a second child in the same test gets
 * ChildType-2. The fields given go last and win over the defaults; createdAt otherwise falls on
 * the day of birth, as if the family had joined at once. The tie makes the current user a parent,
 * so set context.user before calling this.
 */
function addChild(given: Partial<Child> & { dob: Day }): Child {
  const child = {
    id: `ChildType-${context.state.children.length + 1}`,
    firstName: 'Ella',
    birthPrematureWeek: 40,
    createdAt: `${given.dob}T12:00:00Z`,
    ...given,
  } as Child;
  context.state.children.push(child);
  newTie(context.state, { childId: child.id, userId: context.user!.id, kind: CaregiverKind.parent });
  return child;
}

// oxlint-disable-next-line typescript/no-explicit-any -- answers have the shape that the text asks for
async function ask(text: string, variables: object): Promise<any> {
  // Errors come back beside the data instead of being thrown. A test that expects a refusal has to
  // look at them, and one that expects success notices a refusal only by what it reads afterwards.
  const { data, errors } = await answer(readOperation(text), { ...variables }, context);
  return { ...data, errors };
}

const mark = (input: object) =>
  ask('mutation ($input: AddBehaviourResponseInput!) { addBehaviourResponse(input: $input) { fileUploadData } }', {
    input,
  });

/**
 * The time zone matters only for an answer that kept its instant; UTC as the default gives the
 * same day as the fixed clock's own date.
 */
const detail = async (childId: string, behaviourId: string, timezone = 'UTC') =>
  (
    await ask(
      `query ($childId: ID!, $behaviourId: ID!, $timezone: String) {
        behaviourDetail(childId: $childId, behaviourId: $behaviourId) {
          id status(childId: $childId) checkedDate(childId: $childId, timezone: $timezone)
          overdueKind(childId: $childId) note(childId: $childId) userUploadedMediaUrlV2(childId: $childId)
        }
      }`,
      { childId, behaviourId, timezone },
    )
  ).behaviourDetail;

const checklist = async (childId: string) =>
  (await ask('query ($childId: ID!) { milestonesForChildChecklistpage(childId: $childId) }', { childId }))
    .milestonesForChildChecklistpage;

const overdue = async (childId: string) =>
  (
    await ask('query ($childId: ID!) { overdueMilestonesForChildByCategoryChecklistpage(childId: $childId) }', {
      childId,
    })
  ).overdueMilestonesForChildByCategoryChecklistpage;

/**
 * Asks for the brackets once and for three fields about the child in each, since the list itself
 * takes no child.
 */
async function brackets(childId: string) {
  const { getMilestoneAgeBrackets } = await ask(
    `query ($childId: ID!) {
      getMilestoneAgeBrackets {
        ageGroup chronology(childId: $childId) toShowBracket(childId: $childId) validAgeBrackets(childId: $childId)
      }
    }`,
    { childId },
  );
  return getMilestoneAgeBrackets as {
    ageGroup: string;
    chronology: string;
    toShowBracket: boolean;
    validAgeBrackets: number;
  }[];
}

describe('age brackets', () => {
  // On 2026-03-06 a child born on 2025-11-05 is 121 days old and one born on 2025-11-04 is 122,
  // and the limit of four months lies between them. Seven weeks early takes 49 days off those 122
  // and leaves 73, which is back in the bracket before. The child born on 2026-02-20 is 14 days
  // old but 56 days early, so its corrected age is below zero and it still has to land in the
  // first bracket.
  it.each([
    { what: 'the last day of a bracket', dob: '2025-11-05', week: 40, present: '2-4 Months' },
    { what: 'the first day of the next one', dob: '2025-11-04', week: 40, present: '4-6 Months' },
    { what: 'born seven weeks early', dob: '2025-11-04', week: 33, present: '2-4 Months' },
    { what: 'born early and not yet due', dob: '2026-02-20', week: 32, present: '1-2 Months' },
    { what: 'past all milestones', dob: '2018-01-01', week: 40, present: '5+ Years' },
  ])('$what: $present', async ({ dob, week, present }) => {
    const { id } = addChild({ dob, birthPrematureWeek: week });
    // Hidden brackets are dropped first, so the last row also proves that the bracket past all
    // milestones is shown to a child who is in it.
    const shown = (await brackets(id)).filter(({ toShowBracket }) => toShowBracket);
    // Chronology "2" marks the present bracket, as a string. Comparing the whole list makes sure
    // that exactly one bracket claims it.
    expect(shown.filter(({ chronology }) => chronology === '2').map(({ ageGroup }) => ageGroup)).toEqual([present]);
  });

  it.each([
    ['ten days', '2026-02-24', []],
    ['thirteen months', '2025-01-30', ['12-15 Months']],
    ['five years and two months', '2020-12-22', []],
  ])('of the reports: at %s the child is in %3$j', async (_age, dob, present) => {
    const { id } = addChild({ dob });
    const { getBehaviourAgeGroups } = await ask('query ($id: ID!) { getBehaviourAgeGroups(childId: $id) }', { id });
    const current = getBehaviourAgeGroups.filter((group: { current: boolean }) => group.current);
    expect(current.map((group: { age_group: string }) => group.age_group)).toEqual(present);
  });

  // Born on 2024-02-01, the child is 25 months old when the family joins, so four brackets lie on
  // different sides of that moment: 24-30 months is the present one (2), the next is still to come
  // (3), the one just finished is 5 and those before it are 4.
  it('count as done before the family joined, and only the last of them can be corrected', async () => {
    const { id } = addChild({ dob: '2024-02-01', createdAt: '2026-03-01T12:00:00Z' });
    const categories = Object.fromEntries(
      (await brackets(id)).map(({ ageGroup, validAgeBrackets }) => [ageGroup, validAgeBrackets]),
    );
    expect(categories).toMatchObject({ '15-18 Months': 4, '18-24 Months': 5, '24-30 Months': 2, '30-36 Months': 3 });
    expect((await overdue(id)).overall.overall_overdue_milestone_count).toBe(0);

    // Without an earlier answer this still has to start a record with "Not yet", which then
    // outweighs what was assumed about the time before the family joined.
    await mark({ childId: id, behaviours: [runs], behaviourStatus: 1, uncheckMilestone: true });
    // Matching an array also checks its length, so the corrected milestone is the only one that
    // turns up as overdue.
    expect((await overdue(id)).milestoneData).toMatchObject([{ title: 'Movement', data: [{ ID: runs, status: 1 }] }]);
  });
});

describe('an answer', () => {
  it('is there at the next read of the checklist, the detail and the journey, for this child alone', async () => {
    // Both children have the same birthday, so their age can't explain a difference between them;
    // only the child's id can.
    const ella = addChild({ dob: '2024-07-01' });
    const twin = addChild({ dob: '2024-07-01' });
    // Counted before the answer, because the total depends on the content of the bracket. At 20
    // months the child is in the bracket of this milestone, so the default checklist includes it.
    const before = (await checklist(ella.id)).overall;
    await mark({ childId: ella.id, behaviours: [runs], behaviourStatus: 3, checkedDate: '2026-02-01' });

    const { milestoneData, overall } = await checklist(ella.id);
    const movement = milestoneData.find(({ title }: { title: string }) => title === 'Movement');
    expect(movement.checkedData).toMatchObject([{ ID: runs, status: 3, overdue_kind: 0 }]);
    expect(overall.overall_completed_milestones_count).toBe(before.overall_completed_milestones_count + 1);
    expect(await detail(ella.id, runs)).toMatchObject({ id: runs, status: 3, checkedDate: '2026-02-01' });
    // The scale counts days from birth to the day of the answer: 365 from 2024-07-01 to 2025-07-01
    // and 215 more to 2026-02-01 make 580.
    const { notUncheckedMilestone } = journeyOf(ella.id, null, context);
    expect(notUncheckedMilestone.at(-1)).toMatchObject({ ID: runs, scaleMarked: 580 });

    expect(await detail(twin.id, runs)).toMatchObject({ status: 0, checkedDate: null });
  });

  it('can be taken back to "Not yet", which ends its date', async () => {
    const { id } = addChild({ dob: '2024-07-01' });
    await mark({ childId: id, behaviours: [runs], behaviourStatus: 3, checkedDate: '2026-02-01' });
    // A day is sent along on purpose: "Not yet" has no date, so it must be dropped and the earlier
    // one cleared with it.
    await mark({
      childId: id,
      behaviours: [runs],
      behaviourStatus: 1,
      checkedDate: '2026-03-06',
      uncheckMilestone: true,
    });
    expect(await detail(id, runs)).toMatchObject({ status: 1, checkedDate: null });
    expect(journeyOf(id, null, context).uncheckedMilestones.map(({ ID }) => ID)).toContain(runs);
  });

  it('given now has the day of the time zone; a day picked in the calendar stays that day', async () => {
    const { id } = addChild({ dob: '2024-07-01' });
    const given = { childId: id, behaviours: [runs], behaviourStatus: 3, checkedDate: '2026-03-06' };
    // The status is new and the day is today in UTC, so the instant is kept too. At 04:00 UTC it
    // is still 22:00 on the fifth in Chicago, while Tokyo has 13:00 on the sixth.
    await mark(given);
    expect((await detail(id, runs, 'America/Chicago')).checkedDate).toBe('2026-03-05');
    expect((await detail(id, runs, 'Asia/Tokyo')).checkedDate).toBe('2026-03-06');
    // The same input again is no new status, so it counts as a day picked by hand: the instant is
    // cleared and Chicago now reads the sixth as well.
    await mark(given);
    expect((await detail(id, runs, 'America/Chicago')).checkedDate).toBe('2026-03-06');
  });

  it('is late after the last day of its bracket', async () => {
    const child = addChild({ dob: '2024-01-01', birthPrematureWeek: 34 });
    // Taken from the bracket and the child, who was born six weeks early, so the limit follows the
    // content if the ages there change.
    const lastDay = dayOfAge(child, bracketOf(milestones.find(({ id }) => id === 'runs')!).ageMax);
    const given = { childId: child.id, behaviours: [runs], behaviourStatus: 3 };
    await mark({ ...given, checkedDate: lastDay });
    expect((await detail(child.id, runs)).overdueKind).toBe(0);
    // Only the date differs from the call before. A day that is given replaces the old one even
    // when the status stays the same.
    await mark({ ...given, checkedDate: '2026-03-05' });
    expect((await detail(child.id, runs)).overdueKind).toBe(3);
  });

  // The choices and their meanings come from the app's own module, so this fails as soon as app
  // and service disagree on what an answer does. The child is three years old, well past the
  // bracket of this milestone, so an answer dated 2026-03-05 is late.
  it.each(answerChoices)('$label, given late, is to the service what the app takes it for', async ({ value }) => {
    const { id } = addChild({ dob: '2023-01-01' });
    // Read before the answer, because the app works out the new kind from the one it had.
    const { overdueKind } = await detail(id, runs);
    await mark({ childId: id, behaviours: [runs], behaviourStatus: value, checkedDate: '2026-03-05' });
    expect(await detail(id, runs)).toMatchObject({
      overdueKind: overdueKindAfter(value, overdueKind),
      checkedDate: isShown(value) ? '2026-03-05' : null,
    });
    // The overdue list leaves out the present bracket. This milestone belongs to an earlier one,
    // so it stays listed until the answer counts as achieved.
    const missing = (await overdue(id)).milestoneData.flatMap(({ data }: { data: { ID: string }[] }) => data);
    expect(missing.some(({ ID }: { ID: string }) => ID === runs)).toBe(!isAchieved(value));
  });

  // Each row spoils one field of an otherwise good answer: a day before the birth on 2024-07-01, a
  // day after the sixth, or a status without a meaning.
  it.each([
    ['before the birth', { checkedDate: '2024-06-30' }],
    ['in the future', { checkedDate: '2026-03-07' }],
    ['of no known kind', { behaviourStatus: 7 }],
  ])('%s is refused and changes nothing', async (_what, wrong) => {
    const { id } = addChild({ dob: '2024-07-01' });
    const { errors } = await mark({ childId: id, behaviours: [runs], behaviourStatus: 3, ...wrong });
    expect(errors).toHaveLength(1);
    // Still empty because the checks run before a record is begun; with the order turned round, a
    // refused answer would leave a blank one behind.
    expect(context.state.milestoneAnswers).toEqual([]);
  });

  it('for the child of another family is refused, and so is every look at it', async () => {
    const { id } = addChild({ dob: '2024-07-01' });
    // The child keeps its tie to the first user, and the new one has none. From here on the
    // requests come from outside the family.
    context.user = newUser(context.state, { email: 'tom@example.com', password: 'first-day-home' });
    const { addBehaviourResponse, errors } = await mark({ childId: id, behaviours: [runs], behaviourStatus: 3 });
    expect({ addBehaviourResponse, errors }).toMatchObject({ addBehaviourResponse: null, errors: [{}] });
    expect(context.state.milestoneAnswers).toEqual([]);
    expect(await detail(id, runs)).toBeNull();
    expect(await checklist(id)).toBeNull();
    // Called directly and not through GraphQL, so the refusal is thrown here instead of ending up
    // among the errors.
    expect(() => journeyOf(id, null, context)).toThrow('not in your care circle');
  });
});

describe('videos', () => {
  it('leave the answer alone, and go one at a time', async () => {
    const { id: childId } = addChild({ dob: '2024-07-01' });
    await mark({ childId, behaviours: [runs], behaviourStatus: 2, checkedDate: '2026-02-01' });
    const file = { kind: 2, fileExt: 'mp4' };
    // Two files for one milestone, matched with fileBehaviours by position. The status is the one
    // already stored and no day is given, so the date of the first call must survive.
    const { addBehaviourResponse } = await mark({
      childId,
      behaviours: [runs],
      behaviourStatus: 2,
      fileUploadData: [file, file],
      fileBehaviours: [{ id: runs }, { id: runs }],
    });
    // The targets carry bare ids, while the mutation and the media list use prefixed ones.
    const ids = addBehaviourResponse.fileUploadData.map(({ id }: { id: string }) => `UploadType-${id}`);
    expect((await detail(childId, runs)).userUploadedMediaUrlV2).toEqual([]);
    // Takes the place of the actual transfer: an upload counts as media only with its file present
    // and confirmed, which is why the list above was still empty.
    for (const upload of context.state.uploads) {
      Object.assign(upload, { file: { path: '', size: 1, mime: 'video/mp4' }, isConfirmed: true });
    }
    await ask(
      'mutation ($input: DeleteChildMilestoneVideoInput!) { deleteChildMilestoneVideo(input: $input) { success } }',
      { input: { childId, milestoneId: runs, videoId: ids[0] } },
    );
    // as the journal adds a file
    await mark({ childId, behaviours: [runs], fileBehaviours: [{ id: runs }] });
    // The status is still 2 although the last call named none: a milestone whose answer is shown
    // keeps it when only files are reported. The first video is gone and the second remains.
    expect(await detail(childId, runs)).toMatchObject({
      status: 2,
      checkedDate: '2026-02-01',
      userUploadedMediaUrlV2: [{ id: ids[1], file_kind: 2 }],
    });
  });
});

describe('the content', () => {
  it('has every area in every bracket, or the checklist would show empty sections', () => {
    // The last bracket is left out because no milestones belong to it. The 4 is the number of
    // areas, so a new area means changing it here too.
    const missing = ageBrackets.slice(0, -1).flatMap(bracket => {
      const inBracket = milestones.filter(milestone => bracketOf(milestone) === bracket);
      return new Set(inBracket.map(({ area }) => area)).size === 4 ? [] : [bracket.label];
    });
    expect(missing).toEqual([]);
  });

  it('has all its pictures', () => {
    const drawnTips = tips.filter(({ picture }) => picture.length);
    const all = [...milestones, ...Object.values(activities), ...drawnTips, ...articles];
    // A scene is named by "care" and the parts of the picture, joined with underscores. A name
    // that draws nothing counts as missing; tips without a picture were left out before.
    const missing = all.filter(({ picture }) => !drawScene(['care', ...picture].join('_')));
    expect(missing.map(({ picture }) => picture)).toEqual([]);
  });
});
