/*
 * Drives the library's article and tip operations through readOperation and answer, the way a
 * client's GraphQL text would go, and checks what comes back. A shared `context` holds the state
 * and the signed-in user; beforeEach rebuilds both, so marks and bookmarks made in one test can't
 * reach the next. The helpers above the tests only fill in variables and hand their text to ask,
 * which returns the value of the one field asked for. Within a test the order matters, since
 * mutations change the state that later queries read.
 */
import { beforeEach, expect, it } from 'vitest';
import { articles } from '../../content/articles';
import { tips } from '../../content/tips';
import { CaregiverKind } from '../../records/caregivers';
import type { Child } from '../../records/children';
import { emptyState } from '../../records/state';
import type { User } from '../../records/users';
import { answer, readOperation } from '../../server/graphql';
import { newUser } from '../account/users';
import { newTie } from '../caregivers/ties';
import type { Context } from '../context';

const childId = 'ChildType-1';
const allAges = { ageMin: 0, ageMax: 9999, all: true };
let context: Context;
/**
 * Both stay undefined until beforeEach runs, so they can be used inside tests and helpers but not
 * while the module loads.
 */
let [maya, erik]: User[] = [];

beforeEach(() => {
  const state = emptyState();
  [maya, erik] = ['maya', 'erik'].map(name =>
    newUser(state, { email: `${name}@example.com`, password: 'sunny-garden-8' }),
  );
  // The clock is fixed because age decides which content suits the child: from 2024-07-01 to this
  // day are 613 days.
  context = { state, user: maya, token: null, address: 'http://localhost', now: () => new Date('2026-03-06') };
  state.children.push({ id: childId, dob: '2024-07-01', birthPrematureWeek: 40 } as Child);
  // Erik is a parent of the same child too, so when a test switches to him, only the user differs
  // and not the tie to the child.
  for (const { id: userId } of [maya, erik]) newTie(state, { childId, userId, kind: CaregiverKind.parent });
});

// oxlint-disable-next-line typescript/no-explicit-any -- answers have the shape that the text asks for
async function ask(text: string, variables: object = {}): Promise<any> {
  // The caller's variables come last and so can replace the default ids. The user who counts as
  // signed in comes from `context`, not from these variables.
  const { data, errors } = await answer(readOperation(text), { childId, userId: maya.id, ...variables }, context);
  expect(errors).toBeUndefined();
  // Takes the value of the first root field, so each text should ask for just one.
  return Object.values(data!)[0];
}

const page = (pageNum: number, category: number, ageGroupId?: string) =>
  ask(
    `query ($userId: ID!, $childId: ID!, $pageNum: Int!, $category: Int!, $ageGroupId: ID) {
      getArticlesByCategory(
        userId: $userId childId: $childId pageNum: $pageNum category: $category ageGroupId: $ageGroupId
      ) { id isSaved isRead article { id url } }
    }`,
    { pageNum, category, ageGroupId },
  );

const mark = (input: object) =>
  ask(
    `mutation ($input: ModifyFavouriteMutationInput!) {
      modifyFav(input: $input) { interactedArticle { id isSaved isRead } }
    }`,
    { input: { childId, userId: maya.id, ...input } },
  );

const savedArticles = (ageGroupId = 'all_ages') =>
  ask('query ($childId: ID!, $g: ID!) { getFavouriteArticles(childId: $childId, ageGroupId: $g) }', { g: ageGroupId });

const tipsOf = (given: object) =>
  ask(
    `query ($childId: ID!, $ageMin: Int!, $ageMax: Int!, $category: Int, $favOnly: Boolean, $all: Boolean) {
      showAllTips(childId: $childId, ageMin: $ageMin, ageMax: $ageMax, category: $category, favOnly: $favOnly, all: $all)
    }`,
    given,
  );

it('gives each article of a category once, page by page, until a page is empty', async () => {
  const seen: string[] = [];
  // The first page is loaded before the loop, and `++number` asks for the following one; an empty
  // page ends it.
  for (let number = 1, entries = await page(1, 6); entries.length; entries = await page(++number, 6)) {
    seen.push(...entries.map((entry: { article: { id: string } }) => entry.article.id));
  }
  const wanted = articles.filter(({ topic }) => topic === 'nutrition').map(({ id }) => `ArticleType-${id}`);
  // Sorting both lists leaves page order out of the comparison, while a repeated or lost article
  // still makes them differ.
  expect(seen.sort()).toEqual(wanted.sort());
});

it('keeps the marks of an article for one user and child, and leaves what is not named', async () => {
  const [{ id, article }] = await page(1, 1, 'ArticlesAgeGroupType-8');
  await mark({ articleId: article.id, modifyFav: true, modifyRead: true });
  // Leaves out modifyRead on purpose: the read mark set by the call before must survive.
  const { interactedArticle } = await mark({ articleId: article.id, modifyFav: true });
  expect(interactedArticle).toEqual({ id, isSaved: true, isRead: true });

  const [byCategory] = await savedArticles();
  expect(byCategory).toMatchObject({ 1: [{ id: article.id, isRead: true }] });
  expect(Object.keys(byCategory)).toEqual(['1']);

  // Only the signed-in user changes here. The page query below still sends Maya's id as `userId`,
  // yet has to show Erik's unmarked articles.
  context.user = erik;
  expect(await savedArticles()).toEqual([{}]);
  expect((await page(1, 1, 'ArticlesAgeGroupType-8'))[0]).toMatchObject({ isSaved: false, isRead: false });
});

it('finds tips by age, category and bookmark', async () => {
  expect(await tipsOf(allAges)).toHaveLength(tips.length);
  const early = await tipsOf({ ageMin: 30, ageMax: 59, category: 7 });
  expect(early.map(({ id }: { id: string }) => id)).toContain('ParentingTipType-day-and-night');
  expect(early.map(({ id }: { id: string }) => id)).not.toContain('ParentingTipType-monsters');

  const [{ id: tipId }] = early;
  await ask('mutation ($input: UpdateFavouriteInput!) { updateFavourite(input: $input) { favourite { id } } }', {
    input: { childId, isAddingFav: true, activityId: null, tipId },
  });
  expect(await tipsOf({ ...allAges, favOnly: true })).toMatchObject([{ id: tipId, is_fav: true }]);
  // The bookmark set above still exists, but favOnly narrows the age range and doesn't replace it,
  // so nothing is left.
  expect(await tipsOf({ ageMin: 1700, ageMax: 1800, favOnly: true })).toEqual([]);
});
