// @vitest-environment jsdom
import { createStore } from 'easy-peasy';
import { expect, test, vi } from 'vitest';

import { Enums } from '@/common/Enums';
import { storeModel, type StoreModel } from '@/store/StoreModel';

/**
 * `toShowBracket` has to be true, or the milestone loader would filter the bracket out.
 */
const bracket = { id: 'a', toShowBracket: true };
/**
 * One object answers all queries, as each loader takes only its own field from it.
 */
const answer = {
  devActivitiesAgeGroups: [bracket],
  tipsAgeGroups: [bracket],
  getAgeBracketsForArticles: [bracket],
  getMilestoneAgeBrackets: [bracket],
  getVideoPrompt: { prompts: [] },
  superAnnotateVideoCount: { total_videos_count: 1 },
  getChildTodayPlan: [{ today_plan_type: Enums.TodayPlanType.ACTIVITY }],
  getStarted: [{ id: 'a' }],
  clinicians: [{ id: 'a' }],
  notificationsCount: 2,
};
// Vitest moves this call above the imports. That works because `answer` is read only when
// `fetchQuery` is called, by which time it has its value.
vi.mock('@/services/GraphqlClient', () => ({ fetchQuery: async () => answer }));

const ella = { id: 'ChildType-1', dob: '2025-01-01' };
const noah = { id: 'ChildType-2', dob: '2022-01-01' };
const ofElla = { childId: ella.id };

type Store = ReturnType<typeof createStore<StoreModel>>;
type Load = (actions: ReturnType<Store['getActions']>) => Promise<unknown>;
const chooseNoah = (store: Store) => store.getActions().setChild(noah);
const logOut = (store: Store) => store.getActions().resetAuthStore();

/**
 * Each row names a member, the call that fills it and what happens while the answer is on its way.
 * The first nine belong to a child, the last two to the user.
 */
const cases: [member: keyof ReturnType<Store['getState']>, load: Load, meanwhile: (store: Store) => void][] = [
  ['activitiesAgeGroup', actions => actions.getActivitiesAgeGroup(ofElla), chooseNoah],
  ['tipsAgeGroup', actions => actions.getTipsAgeGroup(ofElla), chooseNoah],
  ['articlesAgeGroup', actions => actions.getArticlesAgeGroup(ofElla), chooseNoah],
  ['milestoneAgeGroup', actions => actions.getMilestoneAgeGroup(ofElla), chooseNoah],
  ['smartDetectionAgeGroup', actions => actions.getSmartDetectionAgeGroup(ofElla), chooseNoah],
  ['smartPromptData', actions => actions.getSmartDetectionPromptData(ofElla), chooseNoah],
  ['smartDetectionVideoCount', actions => actions.getSmartDetectionProcessingCount(ofElla), chooseNoah],
  ['todaysPlanData', actions => actions.getTodaysPlanData({ ...ofElla, date: '2026-01-05' }), chooseNoah],
  ['getStartedData', actions => actions.getStartedApiData(ofElla), chooseNoah],
  ['clinicalTeamData', actions => actions.getClinicalTeamData(), logOut],
  ['notificationsCount', actions => actions.getNotificationCount(), logOut],
];

test.each(cases)('%s takes no answer that comes too late', async (member, load, meanwhile) => {
  const store = createStore<StoreModel>(storeModel);
  store.getActions().setCurrentUser({ id: 'UserType-1' });
  store.getActions().setChild(ella);
  // The start value, which the late answer must leave untouched.
  const before = store.getState()[member];

  // Not awaited on purpose: the request begins for Ella, and the selection or the user changes
  // before its answer is taken in.
  const late = load(store.getActions());
  meanwhile(store);
  expect(await late).toBeUndefined();
  expect(store.getState()[member]).toEqual(before);

  store.getActions().setChild(ella);
  // The counter-check: with Ella selected throughout, the same call has to change the member.
  // Without it, a loader that stores nothing would pass the first half.
  await load(store.getActions());
  expect(store.getState()[member]).not.toEqual(before);
});
