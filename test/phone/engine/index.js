/*
 * The native side of a phone. These files run in the app's own engine, before its bundle; `host` is what they know of
 * the world outside: the phone's settings, the way to the backend, the time.
 */
globalThis.process = { env: {} };
// What React Native asks its engine for.
globalThis.HermesInternal = { hasPromise: () => true, getRuntimeProperties: () => ({}) };

// Node.js knows more than the phones' engine.
for (const name of ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'])
  delete globalThis[name];
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
  delete Intl[name];
for (const name of ['toSorted', 'toReversed', 'with']) delete Object.getPrototypeOf(Uint8Array.prototype)[name];
delete Array.prototype.toSorted;
delete Array.fromAsync;
delete Object.groupBy;
delete Map.groupBy;

/** The same numbers in every journey. */
let lastNumber = 1;
Math.random = () => (lastNumber = (lastNumber * 48271) % 2147483647) / 2147483647;

const clock = require('./clock');
const device = require('./device');
const { toBytes } = require('./files');
const mistakes = require('./mistakes');
const modules = require('./modules');
const acts = require('./acts');
const gauge = require('./gauge');

globalThis.TextEncoder = class {
  encode = toBytes;
};

module.exports = {
  acts,
  device,
  gauge,
  mistakes,
  modules,
  now: clock.now,
  async run() {
    globalThis.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, 0);
    await acts.wait(3000);
  },
};
