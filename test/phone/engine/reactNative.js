/* The native modules of React Native and its libraries, by the name with which the library asks for them. */
const { addTimer, after } = require('./clock');
const device = require('./device');
const mistakes = require('./mistakes');
const { Networking } = require('./network');

/**
 * Taken once, when this is loaded. What changes later, such as `appState`, `isPaused` and `toast`,
 * is read and set on `device` itself, as a copy taken here would go stale.
 */
const { dialogs, isIos, leaveFor, settings, share, showDialog } = device;
const answering = answer => async () => answer;

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
/**
 * Android reports physical pixels, which React Native divides by `scale`: 3 * 390 = 1170 here
 * becomes 390 again there.
 */
const pixels = { ...size, width: 3 * size.width, height: 3 * size.height, densityDpi: 480 };
const screenSizes = isIos
  ? { window: size, screen: size }
  : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
/**
 * The frame has the width and height of `size`; the two must change together, or the safe area no
 * longer fits the window.
 */
const roomOnScreen = {
  insets: { top: 40, bottom: 24, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};
const version = { major: 0, minor: 0, patch: 0, prerelease: null };

/** What the app's own storage holds. */
const stored = new Map(host.kept.stored);

const linking = {
  getInitialURL: answering(host.link ?? null),
  canOpenURL: answering(true),
  openURL: async url => leaveFor(url),
  openSettings: async () => leaveFor('the system’s settings'),
};

/**
 * Each view gets the same box, 390 by 60 at 100 from the top, whatever its layout. The screen's
 * Fabric functions spread these in too, so both ways of measuring agree.
 */
const measures = {
  measure: (_node, tell) => tell(0, 0, 390, 60, 0, 100),
  measureInWindow: (_node, tell) => tell(0, 100, 390, 60),
  measureLayout: (_node, _other, _onError, tell) => tell(0, 0, 390, 60),
  getBoundingClientRect: () => [0, 100, 390, 60],
};

// ---- dialogs

/** Android shows one alert at a time: a new one closes the former, and one that comes while the app is away is lost. */
const DialogManagerAndroid = {
  // The numbers must match those in `showAlert`, since the app compares what `onAction` brings
  // with these constants.
  getConstants: () => ({
    buttonClicked: 'clicked',
    dismissed: 'dismissed',
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  }),
  showAlert({ title, message, cancelable, ...texts }, _onError, onAction) {
    // Neither shown nor answered: `onAction` is never called for it, so only the note tells why
    // the app goes on waiting.
    if (device.isPaused) return mistakes.note(`never shown, as the app is away: alert "${title || message}"`);
    // The former alert goes before the new one is shown, and its `close` tells its owner
    // `dismissed`. Done after `showDialog`, the search for an alert could find the new one.
    device.dropDialog(({ isAlert }) => isAlert)?.close();
    // Only buttons with a text appear, in the order neutral, negative, positive. With
    // `buttonPositive: 'OK'` and `buttonNegative: 'No'` that is No, which answers -2, then OK,
    // which answers -1.
    const buttons = Object.entries({ buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 })
      .filter(([key]) => texts[key])
      .map(([key, number]) => ({ text: texts[key], press: () => onAction('clicked', number) }));
    // Kept apart from `dismiss`: a newer alert closes this one even if the user can't, as
    // `cancelable` is false.
    const close = () => onAction('dismissed');
    showDialog({ title, message, buttons, dismiss: cancelable ? close : undefined, isAlert: true, close });
  },
};

const AlertManager = {
  alertWithArgs({ title, message, buttons }, onAction) {
    // Each button is an object of id and text, so `[{ 0: 'No' }, { 1: 'Yes' }]` becomes `[['0',
    // 'No'], ['1', 'Yes']]`. Without buttons there is a single OK with the id 0.
    const all = buttons?.length ? buttons.flatMap(Object.entries) : [['0', 'OK']];
    const answers = all.map(([id, text]) => ({ text, press: () => onAction(id, '') }));
    showDialog({ title, message, buttons: answers, isAlert: true });
  },
};

const ActionSheetManager = {
  showActionSheetWithOptions({ title, options, cancelButtonIndex }, onAction) {
    const buttons = options.map((text, index) => ({ text, press: () => onAction(index) }));
    // The sheet can be dismissed only if `cancelButtonIndex` names an option, and then it answers
    // with that index.
    showDialog({ title, buttons, dismiss: buttons[cancelButtonIndex]?.press });
  },
  dismissActionSheet: () => void dialogs.pop(),
  showShareActionSheetWithOptions: (content, fail, done) =>
    void share(content).then(isSent => done(isSent, isSent ? 'mail' : null), fail),
};

/** `settings.date` or what the picker opens with, as near as the picker allows. */
function chosenDate({ value, minimumDate = -Infinity, maximumDate = Infinity, minuteInterval = 1 }) {
  const chosen = settings.date ? new Date(settings.date).getTime() : value;
  // Rounds down to the interval first and keeps to the limits last, so a limit wins over the
  // interval. With 15 minutes, 1,000,000 ms becomes 900,000; a minimum of 950,000 then makes it
  // 950,000.
  return Math.min(Math.max(chosen - (chosen % (minuteInterval * 60_000)), minimumDate), maximumDate);
}

const pickerOf = action => ({
  open: options =>
    new Promise(resolve => {
      // Fixed when the picker opens: a later change of `settings.date` doesn't alter what OK
      // answers.
      const timestamp = chosenDate(options);
      const dismiss = () => resolve({ action: 'dismissedAction' });
      const buttons = [
        { text: 'OK', press: () => resolve({ action, timestamp, utcOffset: 0 }) },
        { text: 'CANCEL', press: dismiss },
      ];
      // `isPicker` is the mark by which `dismiss` below finds this dialog among the others.
      showDialog({ title: String(new Date(timestamp)), buttons, dismiss, isPicker: true });
    }),
  async dismiss() {
    // Dropping the dialog alone would leave the promise of `open` pending, so its own `dismiss` is
    // called too. Answers false if no picker was open.
    const open = device.dropDialog(({ isPicker }) => isPicker);
    open?.dismiss();
    return Boolean(open);
  },
});

// ---- storage

const answerSoon = (done, result) => after(settings.storageDelay, () => done(null, result));
const RNCAsyncStorage = {
  // The texts are read at once and only the answer waits, so a write during the delay doesn't show
  // in it. An unknown key gives null.
  multiGet(keys, done) {
    answerSoon(
      done,
      keys.map(key => [key, stored.get(key) ?? null]),
    );
  },
  // Stored before `done` is called: a read that starts during the delay already finds the new
  // text.
  multiSet(pairs, done) {
    for (const [key, text] of pairs) stored.set(key, text);
    answerSoon(done);
  },
  multiRemove(keys, done) {
    for (const key of keys) stored.delete(key);
    answerSoon(done);
  },
  getAllKeys: done => answerSoon(done, [...stored.keys()]),
};

// ---- errors that end the app, or would

const ExceptionsManager = {
  reportException({ message, originalMessage, stack = [], componentStack, isFatal }) {
    // The console has the others.
    if (!isFatal) return;
    // React Native counts columns from 0, the lines of a stack from 1, hence the + 1.
    const lines = stack.map(at => `    at ${at.methodName} (${at.file}:${at.lineNumber}:${at.column + 1})`);
    const drawn = [...(componentStack ?? '').matchAll(/at ([\w.]+)/g)].map(([, name]) => name);
    // Leaves out the native and basic views and keeps the eight innermost others: `Text`, `Title`,
    // `RCTView`, `Home` are told as "drawing Title in Home".
    const parts = drawn.filter(name => !/^(RCT|RNS|View$|Text$|ScrollView$)/.test(name)).slice(0, 8);
    const error = { message: originalMessage ?? message, stack: lines.join('\n') };
    mistakes.fail('The app reported a fatal error', error, parts.length && `drawing ${parts.join(' in ')}`);
  },
};

const reactNative = {
  PlatformConstants: {
    getConstants: () =>
      isIos
        ? { osVersion: '18.1', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion: version }
        : { Version: 35, Release: '15', Model: 'Phone', Brand: 'Brand', reactNativeVersion: version },
  },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    // Read at the time of the call, unlike the constant above, which is `active` even if the app
    // has since gone to the background.
    getCurrentAppState: tell => tell({ app_state: device.appState }),
  },
  Appearance: { getColorScheme: () => 'light' },
  AccessibilityInfo: {
    isReduceMotionEnabled: tell => tell(false),
    isTouchExplorationEnabled: tell => tell(false),
  },
  // React Native asks for one getter after the other.
  AccessibilityManager: new Proxy(
    {},
    {
      // `String` is needed because a key can be a symbol, which has no `startsWith`. The `has`
      // below must accept the same names, or a check with `in` would deny functions that `get`
      // hands out.
      get: (_, name) => (String(name).startsWith('getCurrent') ? tell => tell(false) : undefined),
      has: (_, name) => String(name).startsWith('getCurrent'),
    },
  ),
  DeviceInfo: { getConstants: () => ({ Dimensions: screenSizes, isEdgeToEdge: true }) },
  I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.bundle' }) },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: 40, DEFAULT_BACKGROUND_COLOR: 0 }),
    ...(isIos && { getHeight: tell => tell({ height: 47 }) }),
  },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: roomOnScreen }) },
  DeviceEventManager: { invokeDefaultBackPressHandler: () => leaveFor('the phone’s home screen') },
  ExceptionsManager,
  NativeMicrotasksCxx: { queueMicrotask: task => void Promise.resolve().then(task) },
  NativeIdleCallbacksCxx: {
    // A phone that starts is busy for longer than a service takes to answer. Here the work itself takes no time.
    requestIdleCallback: task => addTimer(() => task({ didTimeout: false, timeRemaining: () => 20 }), 50),
    cancelIdleCallback: globalThis.clearTimeout,
  },
  // Moves nothing, but ends in time. Springs come without frames.
  [isIos ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: {
    queueAndExecuteBatchedOperations: undefined,
    // Takes as long as its frames would at 60 a second: 30 frames end after 500 ms, and without
    // frames 10 are assumed, about 167 ms. The end must be told, or whatever waits for the
    // animation never goes on.
    startAnimatingNode: (_id, _node, { frames, toValue }, onEnd) =>
      after(((frames?.length ?? 10) * 1000) / 60, () => onEnd({ finished: true, value: toValue })),
  },
  NativeDOMCxx: measures,
  Networking,
  BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }) },
  ImageLoader: {
    getSize: answering(isIos ? [320, 240] : { width: 320, height: 240 }),
    prefetchImage: answering(true),
    queryCache: answering({}),
  },
  IntentAndroid: linking,
  LinkingManager: linking,
  RNCAsyncStorage,
  DialogManagerAndroid,
  AlertManager,
  ActionSheetManager,
  ToastAndroid: {
    getConstants: () => ({ SHORT: 0, LONG: 1 }),
    show(text) {
      device.toast = text;
      after(3500, () => (device.toast = undefined));
    },
  },
  // Android doesn't tell what became of it.
  ShareModule: { share: content => share(content).then(() => ({ action: 'sharedAction' })) },
  RNShare: {
    getConstants: () => ({}),
    isBase64File: answering(false),
    async open({ urls: files, message }) {
      // On Android other apps can read the cache alone; iOS drops files beside a text.
      const isReadable = isIos ? !message : files.every(file => file.startsWith('file:///cache/'));
      // All files go or none: on Android a single one outside the cache empties the list, while
      // the message is still shared.
      return { success: await share({ message, files: isReadable ? files : [] }) };
    },
  },
  RNCDatePicker: isIos ? {} : pickerOf('dateSetAction'),
  RNCTimePicker: isIos ? {} : pickerOf('timeSetAction'),
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: mayLoad => void (device.isFollowed = mayLoad) },
  RNGestureHandlerModule: { install: () => true },
};

/** Without these, the libraries do as well. */
const absent = new Set([
  'DevSettings',
  'FrameRateLogger',
  'HeadlessJsTaskSupport',
  'NativeIntersectionObserverCxx',
  'NativeMutationObserverCxx',
  'NativePerformanceCxx',
  'NativeSampleTurboModule',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'PushNotificationManager',
  'RNCAsyncStorageDB',
  'RNC_AsyncSQLiteDBStorage',
  'RNSModule',
  ...(isIos
    ? ['DialogManagerAndroid', 'IntentAndroid', 'NativeAnimatedModule', 'ToastAndroid']
    : [
        'AccessibilityManager',
        'ActionSheetManager',
        'AlertManager',
        'LinkingManager',
        'ModalManager',
        'NativeAnimatedTurboModule',
        'SoundManager',
      ]),
]);

// `absent` is asked before `reactNative`, so on Android `AlertManager` counts as missing although
// it has an entry above.
module.exports = { absent, chosenDate, measures, reactNative, roomOnScreen, stored };
