// @vitest-environment jsdom
import { createStore } from 'easy-peasy';
import { expect, test } from 'vitest';

import { storeModel, type StoreModel } from '@/store/StoreModel';

test('a log-out leaves only what is about the phone', () => {
  const start = createStore<StoreModel>(storeModel).getState();
  const ofFormer = (value: unknown): unknown =>
    value !== null && typeof value === 'object' && 'swycSequence' in value
      ? { swycSequence: [3, 1] }
      : 'of the former parent';
  const initialState = Object.fromEntries(Object.entries(start).map(([name, value]) => [name, ofFormer(value)]));
  const store = createStore<StoreModel, typeof initialState>(storeModel, { initialState });
  expect(store.getState().swyc.swycSequence).toEqual([3, 1]);

  store.getActions().resetAuthStore();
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
  const isShown = [true, true, false, false, false, true].map(isWanted => {
    setShowProgressLoader(isWanted);
    return store.getState().showProgressLoader;
  });
  expect(isShown).toEqual([true, true, true, false, false, true]);
});
