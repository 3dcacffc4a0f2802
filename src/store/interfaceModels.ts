import type { Action } from 'easy-peasy';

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
  showLoader: boolean;
  showProgressLoader: boolean;
  setShowLoader: Action<LoaderModel, boolean>;
  setShowProgressLoader: Action<LoaderModel, boolean>;
}

export const loaderModel: LoaderModel = {
  showLoader: false,
  showProgressLoader: false,
  setShowLoader: set('showLoader'),
  setShowProgressLoader: set('showProgressLoader'),
};
