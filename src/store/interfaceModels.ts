import { action, type Action } from 'easy-peasy';

export interface StatusBarModel {
  /** Light content over a dark header. */
  isDarkStatusBar: boolean;
  setStatusBarStyle: Action<StatusBarModel, boolean>;
}

export const statusBarModel: StatusBarModel = {
  isDarkStatusBar: false,
  setStatusBarStyle: action((state, isDark) => {
    state.isDarkStatusBar = isDark;
  }),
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
  setShowLoader: action((state, show) => {
    state.showLoader = show;
  }),
  setShowProgressLoader: action((state, show) => {
    state.showProgressLoader = show;
  }),
};
