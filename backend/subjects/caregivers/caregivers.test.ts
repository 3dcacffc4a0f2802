/*
 * Plays out who may see and change the care circle of one child, with the people of a sample
 * family. Most steps go through GraphQL texts, as a request would, while the right to see
 * screenings and the following of an invitation are called directly. The helpers take a first name
 * and build a new context from the shared state each time. That state is made anew before each
 * test, so ties and notifications changed in one do not reach the next.
 */
import { beforeEach, expect, it } from 'vitest';
import { startFamily } from '../../families';
import { CaregiverKind } from '../../records/caregivers';
import type { State } from '../../records/state';
import { answer, readOperation } from '../../server/graphql';
import type { Context } from '../context';
import { maySeeScreenings } from '../screening/access';
import { followInvitation } from './invite';

let state: State;
let ella: string;

beforeEach(() => {
  ({ state } = startFamily('sample', new Date()));
  ella = state.children[0].id;
});

/**
 * Signs a person in by first name without a session or a password. The name has to exist in the
 * sample family, as the user is not checked.
 */
const as = (firstName: string): Context => {
  const user = state.users.find(other => other.firstName === firstName)!;
  return { state, user, token: null, address: 'http://localhost', now: () => new Date() };
};

// oxlint-disable-next-line typescript/no-explicit-any -- answers have the shape that the text asks for
async function ask(who: string, text: string): Promise<any> {
  // Errors do not throw here: the first message comes back as refusal beside the data, so a test
  // can look at either.
  const { data, errors } = await answer(readOperation(text), {}, as(who));
  return { ...data, refusal: errors?.[0].message };
}

const circleOf = async (who: string) =>
  (await ask(who, `{ reactCaregiversList(childId: "${ella}") }`)).reactCaregiversList;
/**
 * Finds the tie whether it is active or not.
 */
const tieOf = (firstName: string) =>
  state.ties.find(tie => tie.childId === ella && tie.userId === as(firstName).user!.id)!;
/**
 * The same mutation archives and restores, so sending it twice leads back to the start.
 */
const toggle = (id: string) => `mutation { toggleArchiveVillager(input: { id: "${id}" }) { villager { id } } }`;
const remove = (id: string) => `mutation { reactDeleteVillager(input: { villagerId: "${id}" }) { success } }`;
const permit = (id: string, can: boolean) =>
  `mutation { reactUpdateScreeningPermission(input: { villagerId: "${id}", canPerformScreening: ${can} }) { villager { id } } }`;

it('keeps out whom a parent has archived or removed, at once', async () => {
  const { id } = tieOf('Ingrid');
  expect(await circleOf('Ingrid')).toHaveLength(5);
  await ask('Maya', toggle(id));
  // A refused list comes back as null, which sets it apart from an empty circle.
  expect(await circleOf('Ingrid')).toBeNull();
  await ask('Maya', toggle(id));
  expect(await circleOf('Ingrid')).toHaveLength(5);
  await ask('Maya', remove(id));
  expect(await circleOf('Ingrid')).toBeNull();
  expect(await circleOf('Maya')).toHaveLength(4);
});

it('shows screenings to parents, and to others while a parent allows it', async () => {
  const { id } = tieOf('Ingrid');
  await ask('Maya', permit(id, false));
  // The permission belongs to one tie, so taking it from Ingrid changes nothing for Erik.
  expect([maySeeScreenings(ella, as('Ingrid')), maySeeScreenings(ella, as('Erik'))]).toEqual([false, true]);
  await ask('Maya', permit(id, true));
  expect(maySeeScreenings(ella, as('Ingrid'))).toBe(true);
});

it('tells the parents what somebody else has written, unless it is sensitive', async () => {
  const write = (isSensitive: boolean) =>
    ask(
      'Ingrid',
      `mutation { createJournal(input: { childId: "${ella}", date: "2025-01-02", description: "A day at the lake", isSensitive: ${isSensitive} }) { journal { id } } }`,
    );
  // Counts by title, since the sample family may have other notifications already.
  const told = () => state.notifications.filter(({ title }) => title === 'Ingrid added a moment').length;
  const before = told();
  await write(true);
  expect(told()).toBe(before);
  await write(false);
  // One moment makes two notifications, one for each parent.
  expect(told()).toBe(before + 2);
});

// The texts are functions because this table is built before beforeEach has run, when there are no
// ids yet to put into them.
it.each([
  [
    'a guest who would let others in',
    'Ingrid',
    () => `mutation { reactInviteCaregiver(input: { childId: "${ella}", kind: 4 }) { link } }`,
  ],
  ['a guest who would remove a parent', 'Ingrid', () => remove(tieOf('Maya').id)],
  ['a parent who would leave the child alone', 'Maya', () => toggle(tieOf('Maya').id)],
  ['a stranger who has found an id', 'Little Oaks', () => permit(tieOf('Ingrid').id, false)],
])('refuses %s', async (_, who, text) => {
  // Copied before the request, so that the comparison below has the former values even if ties are
  // changed in place.
  const before = structuredClone(
    state.ties.map(({ id, isActive, isScreeningAllowed }) => ({ id, isActive, isScreeningAllowed })),
  );
  expect((await ask(who, text())).refusal).toBeTruthy();
  // A refusal must also leave no trace: toMatchObject compares the three copied fields of each tie
  // and asks for the same number of ties.
  expect(state.ties).toMatchObject(before);
});

it('lets one person in by an invitation, and nobody once it was taken back', async () => {
  const invite = async () => {
    const text = `mutation { reactInviteCaregiver(input: { childId: "${ella}", kind: ${CaregiverKind.nanny} }) { link } }`;
    // The code is what follows code= in the link.
    return (await ask('Maya', text)).reactInviteCaregiver.link.split('code=')[1] as string;
  };
  const follow = (code: string, who: string) => followInvitation(as(who), code, as(who).user!);
  const code = await invite();
  // An open invitation already stands in the circle as its last entry, marked as pending.
  const pending = (await circleOf('Maya')).at(-1);
  expect(pending).toMatchObject({ kind: CaregiverKind.nanny, is_pending: true });
  follow(code, 'Little Oaks');
  // Joining takes over the pending entry instead of adding another, so the villager_id is the same
  // as before.
  expect((await circleOf('Little Oaks')).at(-1)).toMatchObject({ villager_id: pending.villager_id, is_pending: false });
  expect(state.notifications.at(-1)).toMatchObject({ userId: as('Maya').user!.id, title: 'Little Oaks has joined' });

  await ask('Maya', remove(pending.villager_id));
  // The code was used and the person then removed, and it must not open the way back in.
  expect(() => follow(code, 'Little Oaks')).toThrow('no longer open');
  const withdrawn = await invite();
  // Removing the entry while it is still pending withdraws the invitation before anybody has
  // followed it.
  await ask('Maya', remove((await circleOf('Maya')).at(-1).villager_id));
  expect(() => follow(withdrawn, 'Little Oaks')).toThrow('no longer open');
});
