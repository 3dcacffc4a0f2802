/*
 * Merges the models of the features into one flat store, with `swyc` as a nested slice that is
 * persisted. Two operations cut across the models. `forgetFormerChild` listens to `setChild` and
 * puts the records of one child back to their start when the id changes. `resetAuthStore` does so
 * for the whole state, apart from the members listed in `outlivesLogOut`.
 */
import { action, actionOn, createStore, persist, type Action, type ActionOn } from 'easy-peasy';

import { storage } from '@/platform/storage';
import type { StorageKey } from '@/platform/storageKeys';
import { activityLibraryModel, type ActivityLibraryModel } from '@/store/activityLibraryModel';
import { ageGroupModel, type AgeGroupModel } from '@/store/ageGroupModel';
import { authModel, type AuthModel } from '@/store/authModel';
import { clinicalTeamModel, type ClinicalTeamModel } from '@/store/clinicalTeamModel';
import { getStartedModel, type GetStartedModel } from '@/store/getStartedModel';
import { loaderModel, statusBarModel, type LoaderModel, type StatusBarModel } from '@/store/interfaceModels';
import { notificationModel, type NotificationModel } from '@/store/notificationModel';
import { smartDetectionModel, type SmartDetectionModel } from '@/store/smartDetectionModel';
import { swycModel, type SwycModel } from '@/store/swycModel';
import { todaysPlanModel, type TodaysPlanModel } from '@/store/todaysPlanModel';

/**
 * The models share one level of names: of two members with the same name, the one spread later
 * into `models` would win.
 */
interface Models
  extends
    AuthModel,
    StatusBarModel,
    LoaderModel,
    NotificationModel,
    AgeGroupModel,
    SmartDetectionModel,
    ActivityLibraryModel,
    ClinicalTeamModel,
    TodaysPlanModel,
    GetStartedModel {
  swyc: SwycModel;
  /** The child whose first steps, plan and videos the store holds. */
  recordsOf: string;
}

export interface StoreModel extends Models {
  forgetFormerChild: ActionOn<StoreModel, StoreModel>;
  /** For a log-out: nothing of the family stays for the next person on the phone. */
  resetAuthStore: Action<StoreModel>;
}

/**
 * The storage is given text, so values pass through JSON. A key without a value is read as the
 * text 'null' and comes out as null.
 */
const persistedStorage = {
  getItem: async (key: string) => JSON.parse((await storage.getItem(key as StorageKey)) ?? 'null'),
  setItem: (key: string, data: unknown) => storage.setItem(key as StorageKey, JSON.stringify(data)),
  removeItem: (key: string) => storage.removeItem(key as StorageKey),
};

const models: Models = {
  ...authModel,
  ...statusBarModel,
  ...loaderModel,
  swyc: persist(swycModel, { storage: persistedStorage }),
  ...notificationModel,
  ...ageGroupModel,
  ...smartDetectionModel,
  ...activityLibraryModel,
  ...clinicalTeamModel,
  ...todaysPlanModel,
  ...getStartedModel,
  recordsOf: '',
};

/** What is about the phone and the screen, not about the family. Every other member goes back to its start. */
const outlivesLogOut = [
  'isBiometricSupported',
  'biometricType',
  'fcmToken',
  'remoteConfig',
  'appStatusVal',
  'isDarkStatusBar',
  'loaders',
  'showLoader',
  'progressLoaders',
  'showProgressLoader',
] as const satisfies readonly (keyof Models)[];

/** What belongs to one child, and must not be seen under the name of another. */
const ofOneChild = [
  'getStartedData',
  'todaysPlanData',
  'smartPromptData',
  'smartDetectionVideoCount',
] as const satisfies readonly (keyof Models)[];

/**
 * Building a store separates the data from the actions and thunks in `models`. The plain
 * `swycModel` is used so that this short-lived store has no persistence of its own.
 */
const newState = () => createStore({ ...models, swyc: swycModel }, { devTools: false }).getState();

export const storeModel: StoreModel = {
  ...models,
  forgetFormerChild: actionOn(
    (_own, { setChild }) => setChild,
    (state, { payload: child }) => {
      // No child gives the empty text, so deselecting a child clears its records too.
      const recordsOf = child?.id ?? '';
      if (recordsOf === state.recordsOf) return;
      Object.assign(state, { recordsOf }, Object.fromEntries(ofOneChild.map(name => [name, models[name]])));
    },
  ),
  resetAuthStore: action(state => {
    // `swyc` is taken out so that its members are written into the existing slice and the slice
    // itself is not replaced.
    const { swyc, ...start } = newState();
    Object.assign(state.swyc, swyc);
    // The kept values are read from `state` before the assignment begins, and they come last, so
    // they win over `start`. An `fcmToken` is thus overwritten with null and put back within the
    // same call.
    Object.assign(state, start, Object.fromEntries(outlivesLogOut.map(name => [name, state[name]])));
  }),
};
