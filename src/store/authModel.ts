/*
 * Holds the user, the session, the children and a number of flags that screens share. Most setters
 * are made by `set` and concern one member. Those of the token, the session timeout, the child and
 * the list of children also write a copy to `LocalStorage` in the same action, so these members
 * should be changed through their setters. `setChild` matters beyond this model: listeners
 * elsewhere in the store clear the former child's data when it runs.
 */
import { action, thunk, type Action, type Thunk } from 'easy-peasy';

import { ALLCHILD, AUTH_TOKEN, CHILD, SESSION_TIMEOUT } from '@/common/Constants';
import type { Child, CurrentUser } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { storage } from '@/platform/storage';
import { LocalStorage } from '@/services/LocalStorage';
import { set } from '@/store/set';

/** An empty record: not fetched yet. An empty list: fetched, without values. */
export type RemoteConfig = Record<string, { _value: string }> | [];

/**
 * An action of this model that takes exactly one value.
 */
type Set<Value> = Action<AuthModel, Value>;

export interface AuthModel {
  currentUser: CurrentUser | null;
  /** Each change loads the user again. */
  refreshCurrentUser: boolean;
  authToken: string | null;
  isBiometricSupported: boolean;
  /**
   * True from the start, until `setSessionTimeout` says otherwise.
   */
  sessionTimeout: boolean;
  fcmToken: string | null;
  showPinModal: boolean;
  biometricType: 'FaceID' | 'TouchID' | null;
  initialHomeRoute: 'Home' | 'Login';
  isAccountDeleted: boolean;
  /** The parent is signed out without having asked for it. */
  hasSessionEnded: boolean;
  remoteConfig: RemoteConfig;
  refreshMemories: boolean;
  parentInviteId: string | null;
  showClinicInvite: boolean;
  keyboardVerticalOffset: boolean;
  isReview: boolean;
  isTellAFriend: boolean;
  /** The selected child; an empty record while there is none. */
  child: Partial<Child>;
  /**
   * Null is the start value, and differs from an empty list, which says that there are no
   * children.
   */
  allChild: Child[] | null;
  appStatusVal: string;
  showHideOnBoardingScreen: boolean;
  isFirstSession: boolean;

  setCurrentUser: Set<CurrentUser | null>;
  /** After something in the user's record has changed. */
  fetchCurrentUser: Action<AuthModel>;
  setAuthToken: Set<string | null>;
  setIsBiometricSupported: Set<boolean>;
  setSessionTimeout: Set<boolean>;
  setFcmToken: Set<string | null>;
  setShowPinModal: Set<boolean>;
  setBiometricType: Set<AuthModel['biometricType']>;
  setInitialRoute: Set<AuthModel['initialHomeRoute']>;
  setIsAccountDeleted: Set<boolean>;
  setHasSessionEnded: Set<boolean>;
  setRemoteConfig: Set<RemoteConfig>;
  setRefreshMemories: Set<boolean>;
  setParentInviteId: Set<string | null>;
  setShowClinicInvite: Set<boolean>;
  setKeyboardVerticalOffset: Set<boolean>;
  setIsReview: Set<boolean>;
  setIsTellAFriend: Set<boolean>;
  /**
   * Takes the pair in the shape that `duePrompts` returns.
   */
  setDuePrompts: Set<{ showReview: boolean; showTellAFriend: boolean }>;
  setChild: Set<Partial<Child> | null>;
  setAllChild: Set<Child[] | null>;
  setAppStatusVal: Set<string>;
  setShowHideOnBoardingScreen: Set<boolean>;
  setIsFirstSession: Set<boolean>;
  /** Looks up whether a step of the personalisation waits to be taken up again. */
  readOnBoardingProgress: Thunk<AuthModel>;
}

export const authModel: AuthModel = {
  refreshCurrentUser: false,
  authToken: null,
  sessionTimeout: true,
  showPinModal: false,
  initialHomeRoute: 'Home',
  isAccountDeleted: false,
  hasSessionEnded: false,
  refreshMemories: false,
  parentInviteId: null,
  showClinicInvite: true,
  keyboardVerticalOffset: false,
  isReview: false,
  isTellAFriend: false,
  child: {},
  allChild: null,
  currentUser: null,
  showHideOnBoardingScreen: false,
  isFirstSession: false,
  isBiometricSupported: false,
  biometricType: null,
  fcmToken: null,
  remoteConfig: {},
  appStatusVal: '',

  setCurrentUser: set('currentUser'),
  fetchCurrentUser: action(state => {
    // Only the change counts, not the value: false becomes true at one call and false again at the
    // next. Two calls in a row therefore end where they began.
    state.refreshCurrentUser = !state.refreshCurrentUser;
  }),
  setAuthToken: action((state, token) => {
    state.authToken = token;
    // The result of the write isn't waited for, so the state has the new token at once.
    LocalStorage.setData(AUTH_TOKEN, token);
  }),
  setIsBiometricSupported: set('isBiometricSupported'),
  setSessionTimeout: action((state, locked) => {
    state.sessionTimeout = locked;
    // Stored as the boolean itself, next to the change of state, so that both tell the same.
    LocalStorage.setData(SESSION_TIMEOUT, locked);
  }),
  setFcmToken: set('fcmToken'),
  setShowPinModal: set('showPinModal'),
  setBiometricType: set('biometricType'),
  setInitialRoute: set('initialHomeRoute'),
  setIsAccountDeleted: set('isAccountDeleted'),
  setHasSessionEnded: set('hasSessionEnded'),
  setRemoteConfig: set('remoteConfig'),
  setRefreshMemories: set('refreshMemories'),
  setParentInviteId: set('parentInviteId'),
  setShowClinicInvite: set('showClinicInvite'),
  setKeyboardVerticalOffset: set('keyboardVerticalOffset'),
  setIsReview: set('isReview'),
  setIsTellAFriend: set('isTellAFriend'),
  setDuePrompts: action((state, { showReview, showTellAFriend }) => {
    // Both flags are written at each call, so passing false takes back a prompt that was due
    // before.
    state.isReview = showReview;
    state.isTellAFriend = showTellAFriend;
  }),
  setChild: action((state, child) => {
    // Null becomes an empty record, so readers can ask for `child.id` without a check and get
    // undefined.
    state.child = child ?? {};
    // The copy receives the argument itself: for no child that is null, not the empty record.
    LocalStorage.setData(CHILD, child);
  }),
  setAllChild: action((state, children) => {
    state.allChild = children;
    // Here null goes unchanged into both the state and the copy.
    LocalStorage.setData(ALLCHILD, children);
  }),
  setAppStatusVal: set('appStatusVal'),
  setShowHideOnBoardingScreen: set('showHideOnBoardingScreen'),
  setIsFirstSession: set('isFirstSession'),
  readOnBoardingProgress: thunk(async actions => {
    // A read that fails is treated like a missing entry, so the thunk doesn't reject because of
    // it.
    const screen = await storage.getItem('onBoardingScreen').catch(() => null);
    // The flag is set in either case, so an earlier true is taken back when no step is waiting.
    actions.setShowHideOnBoardingScreen(!isEmpty(screen));
  }),
};
