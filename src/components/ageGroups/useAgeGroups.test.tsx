// @vitest-environment jsdom
import { action, type Action, createStore, StoreProvider, thunk, type Thunk } from 'easy-peasy';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import { type AgeGroupTag, defaultAgeGroup } from '@/components/ageGroups/ageGroupTag';
import { useAgeGroups } from '@/components/ageGroups/useAgeGroups';

const focus = { isFocused: true };
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => focus.isFocused }));

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const bracket = (id: string, chronology: string) => ({ id, ageGroup: id, chronology });
const library = [{ id: 'all_ages' }, { id: 'first' }, { id: 'now', current: true }];
const milestones = [bracket('all', '1'), bracket('past', '1'), bracket('present', '2')];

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

const asked: { childId: string; answer: (list?: object[]) => Promise<void> }[] = [];
const onSelect = vi.fn();
let shown: ReturnType<typeof useAgeGroups<'milestone'>>;

type Model = {
  child: { id: string };
  setChild: Action<Model, { id: string }>;
  getMilestoneAgeGroup: Thunk<Model, { childId: string }>;
};

/** A picker whose lists come when the test gives them. */
async function show() {
  const store = createStore<Model>({
    child: { id: 'A' },
    setChild: action((state, child) => {
      state.child = child;
    }),
    getMilestoneAgeGroup: thunk(
      (_actions, { childId }) =>
        new Promise(resolve => asked.push({ childId, answer: list => act(async () => resolve(list)) })),
    ),
  });
  const Picker = () => {
    shown = useAgeGroups({ tag: 'milestone', isFavTab: false, followsRecord: false, onSelect });
    return null;
  };
  const root = createRoot(document.createElement('div'));
  const render = () =>
    act(async () =>
      root.render(
        <StoreProvider store={store as never}>
          <Picker key="picker" {...focus} />
        </StoreProvider>,
      ),
    );
  await render();
  return { render, select: (id: string) => act(async () => store.getActions().setChild({ id })) };
}

beforeEach(() => {
  asked.length = 0;
  onSelect.mockClear();
  focus.isFocused = true;
});

test('a list for a child no longer selected is not shown', async () => {
  const { select } = await show();
  await select('B');
  expect(asked.map(({ childId }) => childId)).toEqual(['A', 'B']);
  await asked[1].answer([bracket('of B', '2')]);
  await asked[0].answer([bracket('of A', '2')]);
  expect(shown.list.map(({ id }) => id)).toEqual(['of B']);
  expect(onSelect.mock.calls.map(([group]) => group.id)).toEqual(['of B']);

  await select('A');
  expect(shown.list).toEqual([]);
  expect(shown.chosen).toBeUndefined();
});

test('the next focus asks again for a list that did not come, and later ones bring back the default', async () => {
  const { render } = await show();
  const refocus = async () => {
    focus.isFocused = false;
    await render();
    focus.isFocused = true;
    await render();
  };
  await asked[0].answer(undefined);
  expect(onSelect).not.toHaveBeenCalled();

  await refocus();
  expect(asked).toHaveLength(2);
  await asked[1].answer(milestones);
  await act(async () => shown.setChosen(shown.list[0]));
  await refocus();
  expect(asked).toHaveLength(2);
  expect(shown.chosen?.id).toBe('present');
  expect(onSelect).toHaveBeenCalledTimes(2);
});
