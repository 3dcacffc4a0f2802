import { jest } from '@jest/globals';
import { configure } from '@testing-library/react-native';
import { NativeModulesProxy } from 'expo-modules-core';
import { AppState, type AppStateStatus, DeviceEventEmitter, Linking, NativeModules, Platform } from 'react-native';

// On a first run, all of the code is translated on the way.
configure({ asyncUtilTimeout: 20_000 });

/*
 * The native side of a phone whose owner says yes to everything. The libraries' own code runs on top of it, so that a
 * call they would refuse fails here too. A test changes an answer with `mockResolvedValueOnce` or
 * `mockRejectedValueOnce`, and reads from `mock.calls` what the phone was asked.
 */
const answering = (answer?: unknown) => jest.fn(async (..._: unknown[]): Promise<unknown> => answer);
const told = () => jest.fn((..._: unknown[]): unknown => undefined);

/** What lies in the app's storage and in the system's protected one. */
export const stored = new Map<string, string>();
export const keychain = new Map<string, string>();

type Done = (error: null, result?: unknown) => void;

export const granted = { granted: true, canAskAgain: true, status: 'granted', expires: 'never' };
export const refused = { granted: false, canAskAgain: true, status: 'denied', expires: 'never' };

const addListener = (name: string, listener: (event: unknown) => void) =>
  DeviceEventEmitter.addListener(name, listener);
/** For a module whose events React Native hands on by itself. */
const events = { addListener: told(), removeListeners: told() };

const dialogWords = {
  buttonClicked: 'clicked',
  dismissed: 'dismissed',
  buttonPositive: 'buttonPositive',
  buttonNegative: 'buttonNegative',
  buttonNeutral: 'buttonNeutral',
};

type Movement = { frames?: number[]; toValue?: number };

/**
 * Moves nothing, but is there: React Native only refuses what the system can't move where it could hand it over.
 * Springs come without frames.
 */
const NativeAnimatedModule = new Proxy(
  {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(_id: number, _node: number, { frames, toValue }: Movement, onEnd: (end: object) => void) {
      setTimeout(() => onEnd({ finished: true, value: toValue }), ((frames?.length ?? 10) * 1000) / 60);
    },
  },
  { get: (known, name) => (name in known ? known[name as keyof typeof known] : () => undefined) },
);

export const reactNative = {
  ActionSheetManager: { showActionSheetWithOptions: told(), showShareActionSheetWithOptions: told() },
  AlertManager: { alertWithArgs: told() },
  DialogManagerAndroid: { getConstants: () => dialogWords, showAlert: told() },
  NativeAnimatedModule,
  RNCAsyncStorage: {
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map(key => [key, stored.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, text] of pairs) stored.set(key, text);
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) stored.delete(key);
      done(null);
    },
    getAllKeys: (done: Done) => done(null, [...stored.keys()]),
  },
  RNCDatePicker: { open: answering({ action: 'dismissedAction' }), dismiss: answering(false) },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: { open: answering({ action: 'dismissedAction' }), dismiss: answering(false) },
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: told() },
  RNShare: { getConstants: () => ({}), isBase64File: answering(false), open: answering({ success: true }) },
  ShareModule: { share: answering({ action: 'sharedAction' }) },
  ToastAndroid: { getConstants: () => ({ SHORT: 0, LONG: 1 }), show: told() },
};
Object.assign(NativeModules, reactNative);

/** A photo that is being made smaller, and what becomes of it. */
export const smallerPhoto = { saveAsync: answering({ uri: 'file:///mock/cache/smaller.jpg' }), release: told() };
export const photo = { resize: jest.fn((_: unknown) => photo), renderAsync: answering(smallerPhoto), release: told() };
/** Of a video, by seconds. */
export const takeStills = answering([]);
/** Puts a file into the gallery. */
export const createAsset = answering();

export const expo = {
  ExpoBadgeModule: { getBadgeCountAsync: answering(3), setBadgeCountAsync: answering(true) },
  ExpoImageManipulator: { manipulate: jest.fn((_: unknown) => photo) },
  ExpoIntentLauncher: { startActivity: answering({ resultCode: 0 }) },
  ExpoLocalAuthentication: {
    hasHardwareAsync: answering(true),
    isEnrolledAsync: answering(true),
    supportedAuthenticationTypesAsync: answering([1]),
    authenticateAsync: answering({ success: true }),
  },
  ExpoMediaLibraryNext: {
    Album: class {},
    // Expo's stand-ins know a class by its methods.
    Asset: class {
      static create = createAsset;
      getUri() {}
    },
    Query: class {},
    requestPermissionsAsync: answering(granted),
    presentPermissionsPicker: answering(),
  },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: { setNotificationChannelAsync: answering(null) },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: answering(granted),
    requestPermissionsAsync: answering(granted),
  },
  ExpoNotificationScheduler: { scheduleNotificationAsync: answering('1') },
  ExpoNotificationsEmitter: { ...events, getLastNotificationResponse: told(), clearLastNotificationResponse: told() },
  ExpoNotificationsHandlerModule: { ...events, handleNotificationAsync: answering() },
  ExpoPushTokenManager: { addListener, getDevicePushTokenAsync: answering('token-of-this-phone') },
  ExpoSecureStore: {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
    getValueWithKeyAsync: jest.fn(async (key: string) => keychain.get(key) ?? null),
    setValueWithKeyAsync: jest.fn(async (text: string, key: string) => void keychain.set(key, text)),
    deleteValueWithKeyAsync: jest.fn(async (key: string) => void keychain.delete(key)),
  },
  ExpoSharing: { shareAsync: answering() },
  ExpoStoreReview: { isAvailableAsync: answering(true), requestReview: answering() },
  ExpoVideo: {
    VideoPlayer: class {
      addListener = () => ({ remove() {} });
      play() {}
      release() {}
      replace() {}
      generateThumbnailsAsync = takeStills;
    },
  },
  ExpoWebBrowser: {
    getCustomTabsSupportingBrowsersAsync: answering({ browserPackages: ['a.browser'] }),
    openBrowserAsync: answering({ type: Platform.OS === 'ios' ? 'cancel' : 'opened' }),
  },
  ExponentImagePicker: {
    getCameraPermissionsAsync: answering(granted),
    getMediaLibraryPermissionsAsync: answering(granted),
    requestCameraPermissionsAsync: answering(granted),
    requestMediaLibraryPermissionsAsync: answering(granted),
    getPendingResultAsync: answering(null),
    launchCameraAsync: answering({ canceled: true, assets: null }),
    launchImageLibraryAsync: answering({ canceled: true, assets: null }),
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: answering(null) },
};
Object.assign((globalThis as unknown as { expo: { modules: object } }).expo.modules, expo);
// The app runs by itself, not within Expo's own.
delete NativeModulesProxy.ExpoGo;

Object.assign(Linking, { openURL: answering(), canOpenURL: answering(true), openSettings: answering() });

Object.assign(AppState, {
  currentState: 'active',
  addEventListener: (name: string, listener: (state: unknown) => void) => addListener(`app ${name}`, listener),
});

export function appBecomes(state: AppStateStatus) {
  AppState.currentState = state;
  DeviceEventEmitter.emit('app change', state);
}

/** The alert that the system has shown last. */
export function lastAlert() {
  const isIos = Platform.OS === 'ios';
  const { alertWithArgs } = reactNative.AlertManager;
  const call = (isIos ? alertWithArgs : reactNative.DialogManagerAndroid.showAlert).mock.lastCall ?? [];
  const { title, message, buttons, ...rest } = call[0] as Record<string, string> & { buttons?: object[] };
  // Without buttons, iOS adds one by itself.
  const texts = isIos ? Object.assign({}, ...(buttons?.length ? buttons : [{ 0: 'OK' }])) : rest;

  return {
    title,
    message,
    press(text: string) {
      const button = Object.keys(texts).find(key => texts[key] === text);
      if (!button) throw new Error(`The alert "${title}" has no button "${text}".`);
      const answer = call.at(-1) as (...told: unknown[]) => void;
      if (isIos) answer(button, '');
      else answer(dialogWords.buttonClicked, button);
    },
  };
}
