// @vitest-environment jsdom
import { createStore } from 'easy-peasy';
import { expect, test } from 'vitest';

import { storeModel, type StoreModel } from '@/store/StoreModel';

test('a log-out leaves only what is about the phone', () => {
  const start = createStore<StoreModel>(storeModel).getState();
  // Marks each member with the same text, so that a survivor can be told from a reset one. The
  // slice with `swycSequence` has to remain an object, because the reset assigns into it.
  const ofFormer = (value: unknown): unknown =>
    value !== null && typeof value === 'object' && 'swycSequence' in value
      ? { swycSequence: [3, 1] }
      : 'of the former parent';
  const initialState = Object.fromEntries(Object.entries(start).map(([name, value]) => [name, ofFormer(value)]));
  const store = createStore<StoreModel, typeof initialState>(storeModel, { initialState });
  // Makes sure that the prepared slice has reached the store; without this the empty sequence at
  // the end would prove nothing.
  expect(store.getState().swyc.swycSequence).toEqual([3, 1]);

  store.getActions().resetAuthStore();
  // Whoever still has the marker was kept, so this list has to follow `outlivesLogOut` in the
  // store model.
  const left = Object.entries(store.getState()).filter(([, value]) => value === 'of the former parent');
  expect(left.map(([name]) => name).sort()).toEqual([
    'appStatusVal',
    'biometricType',
    'fcmToken',
    'isBiometricSupported',
    'isDarkStatusBar',
    'loaders',
    'progressLoaders',
    'remoteConfig',
    'showLoader',
    'showProgressLoader',
  ]);
  expect(store.getState()).toMatchObject({ child: {}, allChild: null, currentUser: null, swyc: { swycSequence: [] } });
});

test('of two requests that cover the screen, the first to end does not uncover the other', () => {
  const store = createStore<StoreModel>(storeModel);
  const { setShowProgressLoader } = store.getActions();
  // The counter behind it runs 1, 2, 1, 0, 0, 1. The fifth call is one release too many and is
  // held at zero, so the sixth shows the loader again.
  const isShown = [true, true, false, false, false, true].map(isWanted => {
    setShowProgressLoader(isWanted);
    return store.getState().showProgressLoader;
  });
  expect(isShown).toEqual([true, true, true, false, false, true]);
});

test('another child finds nothing of the former one, and the same child keeps all', () => {
  const store = createStore<StoreModel>(storeModel);
  const { setChild, setSmartVideoCount, setGetStartedData } = store.getActions();
  const counts = { total_videos_count: 2, processing_videos_count: 0, show_review_button: true };
  setChild({ id: 'ChildType-1' });
  setSmartVideoCount(counts);
  setGetStartedData([{ id: 'a' }]);
  // The id is the same and only the details differ, so the listener returns before it clears
  // anything.
  setChild({ id: 'ChildType-1', firstName: 'Ella' });
  expect(store.getState()).toMatchObject({ smartDetectionVideoCount: counts, getStartedData: [{ id: 'a' }] });
  setChild({ id: 'ChildType-2' });
  expect(store.getState()).toMatchObject({ smartDetectionVideoCount: null, getStartedData: [] });
});
