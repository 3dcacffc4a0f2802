/* The native modules of Expo, by the name with which its libraries ask for them. */
const { after } = require('./clock');
const device = require('./device');
const { files, NativeFile, NativeFolder } = require('./files');
const { pick, Picture, VideoPlayer } = require('./media');
const network = require('./network');
const notifications = require('./notifications');
const { SharedObject, SharedRef } = require('./sharedObjects');

const { become, isIos, leaveFor, readPermission, requestPermission, settings, share, showDialog } = device;
/**
 * Makes a native method that ignores its arguments and resolves with the same value at each call.
 */
const answering = answer => async () => answer;

/** What lies in the system's protected store. */
const keychain = new Map(host.kept.keychain);

// ---- the phone's owner

/** Ends a question that is still open. */
let cancelQuestion;

/** Face, finger or passcode; with `recognises: null` the question waits for a press. */
async function askForOwner() {
  // A set answer comes after half a second of the phone's time, on a system timer that goes on
  // even while the app is away. Only null puts a dialog on the screen.
  if (settings.recognises !== null) {
    await new Promise(resolve => after(500, resolve));
    return settings.recognises;
  }
  return new Promise(resolve => {
    const dismiss = () => resolve(false);
    const buttons = [
      { text: 'Recognised', press: () => resolve(true) },
      { text: 'Cancel', press: dismiss },
    ];
    // With isOfSystem, leaveFor takes this dialog away when the app is left and calls dismiss 50
    // ms later, so the question ends as not recognised instead of staying open.
    showDialog({ title: 'The phone asks for its owner', buttons, dismiss, isOfSystem: true });
  });
}

const ExpoLocalAuthentication = {
  hasHardwareAsync: async () => settings.biometry !== 'none',
  isEnrolledAsync: async () => settings.biometry !== 'none',
  // TouchID gives [1], FaceID gives [2], and any other setting, such as none, gives an empty list.
  supportedAuthenticationTypesAsync: async () => ({ TouchID: [1], FaceID: [2] })[settings.biometry] ?? [],
  async authenticateAsync() {
    // A set cancelQuestion marks a question as open. Android turns a second one down at once and
    // leaves the first as it is.
    if (!isIos && cancelQuestion) return { success: false, error: 'app_cancel' };
    if (isIos && device.appState === 'background') return { success: false, error: 'unknown' };
    // The promise's function runs at once, so cancelQuestion is set before anything below. Where
    // Android is paused, the caller gets this very promise, which settles through
    // cancelAuthenticate alone; until then, further questions end with app_cancel.
    const cancelled = new Promise(resolve => {
      cancelQuestion = () => resolve({ success: false, error: 'user_cancel' });
    });
    // Android only logs a question that comes while the app is away, and never answers it.
    if (!isIos && device.isPaused) return cancelled;
    // On iOS the question itself makes the app inactive, so the app hears of a state change before
    // and after it.
    if (isIos) become('inactive');
    const isOwner = await askForOwner();
    cancelQuestion = undefined;
    // If the question ended because the parent left, device.elsewhere is set, and the app must not
    // become active behind the other app's back. Otherwise it is in front again 50 ms after the
    // answer.
    if (isIos && !device.elsewhere) after(50, () => become('active'));
    return isOwner ? { success: true } : { success: false, error: 'user_cancel' };
  },
  async cancelAuthenticate() {
    // Settles the promise made in authenticateAsync with user_cancel. Clearing the marker
    // afterwards lets Android accept the next question.
    cancelQuestion?.();
    cancelQuestion = undefined;
  },
};

const expo = {
  ExponentConstants: { manifest: JSON.stringify(host.appConfig), executionEnvironment: 'bare', statusBarHeight: 40 },
  ExpoApplication: {
    applicationName: 'App',
    nativeApplicationVersion: host.appConfig.version,
    nativeBuildVersion: '1',
  },
  ExpoAsset: { downloadAsync: answering('file:///asset') },
  ExpoBadgeModule: { getBadgeCountAsync: answering(0), setBadgeCountAsync: answering(true) },
  ExpoDevice: {
    modelName: 'Phone',
    osName: isIos ? 'iOS' : 'Android',
    osVersion: isIos ? '18.1' : '15',
    isDevice: true,
  },
  ExpoFetchModule: { NativeRequest: network.NativeRequest, NativeResponse: network.NativeResponse },
  ExpoFontLoader: { loadAsync: answering(), getLoadedFonts: () => [] },
  ExpoImage: { Image: SharedRef, clearMemoryCache: answering(true), clearDiskCache: answering(true) },
  ExpoImageManipulator: { manipulate: source => new Picture(source), Context: Picture, Image: Picture },
  ExpoIntentLauncher: {
    /** Android opens nothing for an app that is away, and lets another one read a file only where that is granted. */
    async startActivity(_action, { data, type, flags }) {
      const FLAG_GRANT_READ_URI_PERMISSION = 1;
      // The lowest bit of flags decides what the other app can show: with flags 1 a PDF is noted
      // as its type and its address, with flags 0 as application/pdf alone. From the background
      // nothing opens, yet the result code is the same.
      if (device.appState !== 'background') leaveFor(flags & FLAG_GRANT_READ_URI_PERMISSION ? `${type} ${data}` : type);
      return { resultCode: 0 };
    },
  },
  ExpoLocalAuthentication,
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' }],
    getCalendars: () => [
      {
        calendar: 'gregory',
        timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
        uses24hourClock: false,
        firstWeekday: 1,
      },
    ],
  },
  ExpoMediaLibraryNext: {
    Album: SharedObject,
    Asset: class extends SharedObject {
      /**
       * Resolves with a new object whatever it is given; nothing is added to the phone's files.
       */
      static create = async () => new SharedObject();
    },
    Query: SharedObject,
    requestPermissionsAsync: requestPermission('photoLibrary'),
    getPermissionsAsync: readPermission('photoLibrary'),
    presentPermissionsPicker: answering(),
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: readPermission('notifications'),
    requestPermissionsAsync: requestPermission('notifications'),
  },
  ExpoNotificationPresenter: notifications.ExpoNotificationPresenter,
  ExpoNotificationScheduler: notifications.ExpoNotificationScheduler,
  ExpoNotificationsEmitter: notifications.ExpoNotificationsEmitter,
  ExpoNotificationsHandlerModule: notifications.ExpoNotificationsHandlerModule,
  ExpoPushTokenManager: { getDevicePushTokenAsync: answering('token-of-this-phone') },
  ExpoSecureStore: {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
    // A key that was never stored gives null, not undefined.
    getValueWithKeyAsync: async key => keychain.get(key) ?? null,
    // The text comes before the key here, the other way round than in Map.set. The void keeps the
    // map itself from being the answer.
    setValueWithKeyAsync: async (text, key) => void keychain.set(key, text),
    deleteValueWithKeyAsync: async key => void keychain.delete(key),
    canUseBiometricAuthentication: () => true,
  },
  ExpoSharing: { shareAsync: file => share({ files: [file] }) },
  ExpoStoreReview: { isAvailableAsync: answering(true), requestReview: answering() },
  ExpoVideo: { VideoPlayer, VideoThumbnail: SharedRef },
  ExpoWebBrowser: {
    getCustomTabsSupportingBrowsersAsync: answering({ browserPackages: ['a.browser'] }),
    // iOS shows the page within the app, and answers when it is closed.
    async openBrowserAsync(url) {
      // Android answers as soon as the browser has taken over, so the app goes to the background
      // before it gets its result.
      if (!isIos) return (leaveFor(url), { type: 'opened' });
      // This dialog has no dismiss, so going back leaves it open and only Done resolves the
      // promise. Without isOfSystem it also stays when the app is left.
      return new Promise(resolve =>
        showDialog({ title: url, buttons: [{ text: 'Done', press: () => resolve({ type: 'cancel' }) }] }),
      );
    },
  },
  ExponentImagePicker: {
    getCameraPermissionsAsync: readPermission('camera'),
    requestCameraPermissionsAsync: requestPermission('camera'),
    getMediaLibraryPermissionsAsync: readPermission('photoLibrary'),
    requestMediaLibraryPermissionsAsync: requestPermission('photoLibrary'),
    getPendingResultAsync: answering(null),
    launchCameraAsync: pick,
    launchImageLibraryAsync: pick,
  },
  FileSystem: {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    bundleDirectory: 'file:///bundle/',
    totalDiskSpace: 1e9,
    availableDiskSpace: 1e9,
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativeFolder,
    FileSystemUploadTask: network.FileSystemUploadTask,
    FileSystemDownloadTask: SharedObject,
    FileSystemWatcher: SharedObject,
    downloadFileAsync: network.downloadFileAsync,
    // Only the exact address of a stored file exists here; the address of a folder that holds
    // files is not found by this.
    info: uri => ({ exists: files.has(uri), isDirectory: false }),
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: answering(null) },
};

/** Without these, the libraries do as well. */
const absentOfExpo = new Set([
  'ExpoAppMetrics',
  'ExpoDevMenu',
  'ExpoFontUtils',
  'ExpoGo',
  'ExpoObserve',
  'ExpoRouterNativeLinkPreview',
  'ExpoUpdates',
  'NativeModulesProxy',
]);

// The keychain is handed out as the live map, so acts.js reads from it what was stored up to that
// moment.
module.exports = { absentOfExpo, expo, keychain };
