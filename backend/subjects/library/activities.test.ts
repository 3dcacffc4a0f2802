/*
 * Puts GraphQL operations to the activity library for a sample family, with the clock held at one
 * date. Calls run in-process: ask finds the user, builds the context and hands the parsed text to
 * answer, and chosen builds the long filter query on top of it. The tests that only read share one
 * state, while those that write work on a structuredClone, so their order doesn't matter.
 */
import { expect, it } from 'vitest';
import { startFamily } from '../../families';
import type { State } from '../../records/state';
import { answer, readOperation } from '../../server/graphql';

const now = new Date('2026-03-06');
const { state } = startFamily('sample', now);
const [childId] = state.children.map(({ id }) => id);
const naming = 'DevelopmentalActivityType-naming-walk';

/**
 * Passing undefined for the email keeps the default user while still handing over a state of one's
 * own. The user has to exist in that state, as the lookup isn't checked.
 */
function ask(
  text: string,
  variables: Record<string, unknown>,
  email = 'maya.lindqvist@example.com',
  own: State = state,
) {
  const user = own.users.find(known => known.email === email)!;
  const context = { state: own, user, token: null, address: 'http://localhost', now: () => now };
  return answer(readOperation(text), variables, context);
}

async function chosen(filters: object) {
  // The filters are spread last, so a test can replace the default ages as well.
  const variables = { childId, ageMin: 549, ageMax: 731, ...filters };
  const names = ['category', 'difficulty', 'durationMin', 'durationMax', 'location', 'onlyFav'];
  // Pairs with names by position, so both lists have to change together.
  const types = ['Int', 'Int', 'Int', 'Int', 'Int', 'Boolean'];
  const given = names.map(name => `${name}: $${name}`).join(' ');
  const { data, errors } = await ask(
    `query ($childId: ID!, $ageMin: Int!, $ageMax: Int!, ${names.map((name, i) => `$${name}: ${types[i]}`).join(', ')}) {
      categoryActivity(childId: $childId ageMin: $ageMin ageMax: $ageMax ${given}) {
        id title category duration location difficulty isFav(childId: $childId) userDifficulty(childId: $childId)
      }
      categoryActivityCount(childId: $childId ageMin: $ageMin ageMax: $ageMax ${given})
    }`,
    variables,
  );
  expect(errors).toBeUndefined();
  const { categoryActivity, categoryActivityCount } = data as {
    categoryActivity: Record<string, unknown>[];
    categoryActivityCount: { count: number };
  };
  // The list and its count are separate fields, so each call also checks that they agree on the
  // same filters.
  expect(categoryActivityCount.count).toBe(categoryActivity.length);
  return categoryActivity;
}

it('takes null for "not given", and 60 minutes for no upper limit', async () => {
  const titles = async (filters: object) =>
    (await chosen({ ageMin: 915, ageMax: 1097, ...filters })).map(({ title }) => title);
  const longest = 'A picnic from start to end';
  // With 60 the upper limit falls away, so even the longest activity is found; 55 is still a real
  // limit and drops it.
  expect(await titles({ category: null, durationMin: 0, durationMax: 60 })).toContain(longest);
  expect(await titles({ durationMax: 55 })).not.toContain(longest);
});

it('filters by all that is given, and by what the family itself has said', async () => {
  const short = await chosen({ category: 4, durationMin: 10, durationMax: 15 });
  // The duration comes back as its place in the list of durations, so 1 is the second one. The set
  // folds repeats together, and it would also fail on an empty list.
  expect(new Set(short.map(({ category, duration }) => `${category} ${duration}`))).toEqual(new Set(['4 1']));
  expect((await chosen({ onlyFav: true })).map(({ title }) => title)).toContain('Naming walk');
  const hard = await chosen({ difficulty: 2 });
  expect(hard.map(({ title }) => title)).toContain('Drawing in flour');
  // The family's own rating goes before the general difficulty, as in the filter itself.
  expect(hard.every(({ userDifficulty, difficulty }) => (userDifficulty ?? difficulty) === 2)).toBe(true);
});

it('lets nobody delete the videos of another family', async () => {
  const own = structuredClone(state);
  const film = own.uploads.find(({ ownerId }) => own.activityTries.some(({ id }) => id === ownerId))!;
  const text =
    'mutation ($input: ReactDeleteActivitiesMultimediaInput!) { deleteActivitiesMultimedia(input: $input) { success } }';
  const input = { mediaIds: [film.id] };
  // The refusal has to come before anything is removed, so the film must still be there
  // afterwards.
  expect((await ask(text, { input }, 'hello@littleoaks.example.com', own)).errors).toHaveLength(1);
  expect(own.uploads).toContain(film);
  expect((await ask(text, { input }, undefined, own)).errors).toBeUndefined();
  expect(own.uploads).not.toContain(film);
});

it('keeps a rating when the activity is done again, and the other way round', async () => {
  const own = structuredClone(state);
  const text =
    'mutation ($input: ActivityDoneInput!) { developmentalActivityDone(input: $input) { activity { id } fileUploadData } }';
  // 0 is a real rating, and a test for truthiness in the mutation would lose it.
  await ask(text, { input: { childId, activityId: naming, feedback: 0 } }, undefined, own);
  const { data } = await ask(
    text,
    { input: { childId, activityId: naming, fileUploadData: [{ kind: 2 }] } },
    undefined,
    own,
  );
  expect(data).toMatchObject({ developmentalActivityDone: { activity: { id: naming }, fileUploadData: [{}] } });
  // The second call finds the record of the first and changes it, so the rating 0 survives a call
  // that gives none.
  expect(own.activityTries.at(-1)).toMatchObject({ activityId: naming, isDone: true, rating: 0 });
});
