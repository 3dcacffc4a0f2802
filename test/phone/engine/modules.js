/*
 * How the app finds native modules. A function without a stand-in answers nothing; its name is shown when the app fails.
 */
const { leaveFor } = require('./device');
const { absentOfExpo, expo } = require('./expo');
const { absent, reactNative } = require('./reactNative');
const { EventEmitter, NativeModule, SharedObject, SharedRef } = require('./sharedObjects');

const unanswered = new Set();
/** Nobody waits for an answer of these. */
const SILENT =
  /^(NativeAnimated|StatusBar|NativeReactNativeFeatureFlags|RNGestureHandler)|\.(addListener|removeListeners|setNativeProps)$/;

/** The known functions of a module, and for all others one that answers nothing. */
const open = (name, known, answer) =>
  new Proxy(known, {
    get(_, key) {
      if (key in known || typeof key === 'symbol' || ['then', 'toJSON', '$$typeof'].includes(key)) return known[key];
      return (known[key] = () => {
        if (!SILENT.test(`${name}.${key}`)) unanswered.add(`${name}.${key}`);
        return answer;
      });
    },
  });

const opened = {};

function openReactNative(name) {
  if (absent.has(name) || /^(Expo|EX)/.test(name)) return null;
  // React Native asks which functions it has.
  if (name === 'AccessibilityManager') return reactNative[name];
  return (opened[name] ??= open(name, { getConstants: () => ({}), ...reactNative[name] }));
}
function openExpo(name) {
  if (typeof name !== 'string' || absentOfExpo.has(name)) return undefined;
  return (opened[`expo ${name}`] ??= open(name, Object.assign(new NativeModule(), expo[name]), Promise.resolve()));
}

globalThis.RN$Bridgeless = true;
globalThis.__turboModuleProxy = openReactNative;
globalThis.nativeModuleProxy = new Proxy(
  {},
  { get: (_, name) => (typeof name === 'string' ? openReactNative(name) : undefined), has: () => true },
);

let lastId = 0;
globalThis.expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  expoModulesCoreVersion: { version: '0' },
  cacheDir: 'file:///cache/',
  documentsDir: 'file:///documents/',
  uuidv4: () => `00000000-0000-4000-8000-${String(++lastId).padStart(12, '0')}`,
  uuidv5: () => '00000000-0000-5000-8000-000000000000',
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  reloadAppAsync: async () => leaveFor('a fresh start'),
  modules: new Proxy(
    {},
    { get: (_, name) => openExpo(name), has: (_, name) => typeof name === 'string' && !absentOfExpo.has(name) },
  ),
};

module.exports = {
  /** The stand-in by the name with which its library asks for it. */
  moduleOf: name => (name in expo ? openExpo(name) : openReactNative(name)),
  takeUnanswered() {
    const names = [...unanswered];
    unanswered.clear();
    return names;
  },
};
