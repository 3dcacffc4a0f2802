// @vitest-environment jsdom
import { createStore, StoreProvider } from 'easy-peasy';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import { type AgeGroupTag, defaultAgeGroup } from '@/components/ageGroups/ageGroupTag';
import { useAgeGroups } from '@/components/ageGroups/useAgeGroups';
import { ServiceError } from '@/services/outcome';
import { storeModel, type StoreModel } from '@/store/StoreModel';

/**
 * One object that the tests change in place. The mock reads it when the hook runs, not when it is
 * set up, so flipping `isFocused` and rendering again acts as leaving or entering the screen.
 */
const focus = { isFocused: true };
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => focus.isFocused }));

// Tells React that updates here are wrapped in `act`; without the flag it warns about each one.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/**
 * `chronology` is a string, as `defaultAgeGroup` compares it with the enum value turned into one.
 * The cases below rely on '2' being the present bracket.
 */
const bracket = (id: string, chronology: string) => ({ id, ageGroup: id, chronology, toShowBracket: true });
/**
 * These entries have no `chronology`, so the default is found by their `current` flag instead.
 */
const library = [{ id: 'all_ages' }, { id: 'first' }, { id: 'now', current: true }];
const milestones = [bracket('all', '1'), bracket('past', '1'), bracket('present', '2')];

// The two undefined cases: the first two milestones are both of chronology '1', so none is
// present, and for favourites the id 'all_ages' is looked for, which no milestone has.
test.each<[AgeGroupTag, object[], boolean, string | undefined]>([
  ['tips', library, false, 'now'],
  ['article', library, true, 'all_ages'],
  ['milestone', milestones, false, 'present'],
  ['milestone', milestones.slice(0, 2), false, undefined],
  ['milestone', milestones, true, undefined],
  ['smartDetection', milestones, false, 'all'],
])('%s: of %o, favourites %s, the picker starts with %s', (tag, list, isFavTab, id) => {
  expect(defaultAgeGroup(tag, list as never, isFavTab)?.id).toBe(id);
});

/**
 * A request that waits until the test settles it. `asked` keeps them in the order they were sent,
 * so a test can answer the second before the first.
 */
type Asked = { childId: string; answer: (list?: object[]) => Promise<void>; fail: (failure: Error) => Promise<void> };
const asked: Asked[] = [];
vi.mock('@/services/GraphqlClient', () => ({
  fetchQuery: (_query: unknown, { childId }: { childId: string }) =>
    new Promise((resolve, reject) =>
      asked.push({
        childId,
        // A call without a list stands for a service that has none, which is not an error. `act`
        // lets the resulting renders and effects finish before the test goes on.
        answer: list => act(async () => resolve({ getMilestoneAgeBrackets: list })),
        fail: failure => act(async () => reject(failure)),
      }),
    ),
}));
const onSelect = vi.fn();
const onMissing = vi.fn();
let shown: ReturnType<typeof useAgeGroups<'milestone'>>;

/** A picker whose lists come when the test gives them. */
async function show() {
  const store = createStore<StoreModel>(storeModel);
  // Waits for the stored state, so that it can't arrive after the child has been set.
  await store.persist.resolveRehydration();
  // Calling it again without `birth` brings back the first date of birth, which the tests use to
  // change the age twice.
  const select = (id: string, birth = {}) =>
    act(async () => store.getActions().setChild({ id, dob: '2025-03-01', ...birth }));
  await select('A');
  const Picker = () => {
    // Overwritten at every render, so a test has to read `shown` afresh after each step.
    shown = useAgeGroups({ tag: 'milestone', isFavTab: false, onSelect, onMissing });
    return null;
  };
  const root = createRoot(document.createElement('div'));
  // Passes a new element each time, so that Picker runs again and sees the current focus. The key
  // stays the same, which keeps the hook's state.
  const render = () =>
    act(async () =>
      root.render(
        <StoreProvider store={store}>
          <Picker key="picker" {...focus} />
        </StoreProvider>,
      ),
    );
  await render();
  return { render, select, empty: () => act(async () => store.getActions().resetAgeGroup()) };
}

beforeEach(() => {
  // Emptied in place, since the mock goes on pushing into this same array.
  asked.length = 0;
  onSelect.mockClear();
  onMissing.mockClear();
  focus.isFocused = true;
});

test('a list for a child no longer selected is not shown', async () => {
  const { select } = await show();
  await select('B');
  expect(asked.map(({ childId }) => childId)).toEqual(['A', 'B']);
  // The answers come in reverse: A's is the late one and must neither replace B's list nor be
  // reported.
  await asked[1].answer([bracket('of B', '2')]);
  await asked[0].answer([bracket('of A', '2')]);
  expect(shown.list.map(({ id }) => id)).toEqual(['of B']);
  expect(onSelect.mock.calls.map(([group]) => group.id)).toEqual(['of B']);

  // Neither the list of B nor the choice made from it may outlive the switch while A's own list is
  // still on its way.
  await select('A');
  expect(shown.list).toEqual([]);
  expect(shown.chosen).toBeUndefined();
});

test('the next focus asks again for a list that did not come, and later ones bring back the default', async () => {
  const { render } = await show();
  // Two renders are needed: the effects compare `isFocused` with the render before, so the loss of
  // focus has to be rendered too.
  const refocus = async () => {
    focus.isFocused = false;
    await render();
    focus.isFocused = true;
    await render();
  };
  const failure = new ServiceError({ message: 'Not today.', fromService: true });
  await asked[0].fail(failure);
  expect(shown.failure).toBe(failure);
  await refocus();
  await asked[1].answer(undefined);
  expect(shown.failure).toBeUndefined();
  expect(onSelect).not.toHaveBeenCalled();
  // Each request first calls `onMissing` with nothing, then with the reason. `toEqual` passes over
  // undefined members, so `{}` matches the `{ failure: undefined }` of an empty answer.
  expect(onMissing.mock.calls).toEqual([[], [{ failure }], [], [{}]]);

  await refocus();
  await asked[2].answer(milestones);
  // Picks something other than the default; leaving with the default still chosen would report
  // nothing.
  await act(async () => shown.setChosen(shown.list[0]));
  focus.isFocused = false;
  await render();
  expect(onSelect, 'who comes back asks for the default alone').toHaveBeenCalledTimes(2);
  expect(shown.chosen?.id).toBe('present');
  // Its first render changes nothing, as the focus is already lost. The third report comes from
  // the return: one for the list, one for leaving, one for coming back.
  await refocus();
  expect(asked).toHaveLength(3);
  expect(onSelect).toHaveBeenCalledTimes(3);
});

test.each([
  ['the date of birth is corrected', { dob: '2024-03-01' }],
  ['a child turns out to be born early', { isBirthPremature: true, birthPrematureWeek: 30 }],
])('when %s, the bracket of the former age goes, also from an answer on its way', async (_, birth) => {
  const { select } = await show();
  await asked[0].answer(milestones);
  // A change that doesn't touch the age must not cost another request.
  await select('A', { firstName: 'Ada' });
  expect(asked).toHaveLength(1);

  await select('A', birth);
  expect(shown.chosen).toBeUndefined();
  // The birth data change back while the second request is still open, so a third is sent and the
  // second is out of date, although the child is the same throughout.
  await select('A');
  expect(asked).toHaveLength(3);
  await asked[1].answer([bracket('of the wrong age', '2')]);
  expect(shown.list).toEqual([]);
  await asked[2].answer([bracket('right', '2')]);
  expect(shown.chosen?.id).toBe('right');
  expect(onSelect).toHaveBeenLastCalledWith(shown.chosen);
});

test('a list that was emptied is asked for again', async () => {
  const { empty } = await show();
  await asked[0].answer(milestones);
  // The child stays selected here, so it is the emptied list that has to set off the second
  // request.
  await empty();
  await asked[1].answer([bracket('new', '2')]);
  expect(shown.chosen?.id).toBe('new');
});
