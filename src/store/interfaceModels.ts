import { action, type Action } from 'easy-peasy';

import { set } from '@/store/set';

export interface StatusBarModel {
  /** Light content over a dark header. */
  isDarkStatusBar: boolean;
  setStatusBarStyle: Action<StatusBarModel, boolean>;
}

export const statusBarModel: StatusBarModel = {
  isDarkStatusBar: false,
  setStatusBarStyle: set('isDarkStatusBar'),
};

export interface LoaderModel {
  /** The full-screen loader. */
  showLoader: boolean;
  /** The dimmed page with a spinner. */
  showProgressLoader: boolean;
  /** How many requests want the one and the other: of two, the first to end must not uncover the second. */
  loaders: number;
  progressLoaders: number;
  /** Screens call them through `useLoader`, which takes back what it has set. */
  setShowLoader: Action<LoaderModel, boolean>;
  setShowProgressLoader: Action<LoaderModel, boolean>;
}

export const loaderModel: LoaderModel = {
  showLoader: false,
  showProgressLoader: false,
  loaders: 0,
  progressLoaders: 0,
  setShowLoader: action((state, isWanted) => {
    state.loaders = Math.max(0, state.loaders + (isWanted ? 1 : -1));
    state.showLoader = state.loaders > 0;
  }),
  setShowProgressLoader: action((state, isWanted) => {
    state.progressLoaders = Math.max(0, state.progressLoaders + (isWanted ? 1 : -1));
    state.showProgressLoader = state.progressLoaders > 0;
  }),
};
