/*
 * What went wrong since somebody last looked. A mistake in the code often ends where something else was meant to be
 * caught, and the parent reads "check your connection": so every error that is caught comes by here first.
 */
let failures = [];
let notes = [];

const isError = value => typeof value === 'object' && value !== null && 'stack' in value;
const seen = new WeakSet();

function fail(what, error, where) {
  if (isError(error)) {
    if (seen.has(error)) return;
    seen.add(error);
  }
  const [message, stack] = isError(error) ? [error.message, error.stack] : [error, ''];
  failures.push({ what, where, message: String(message), stack: String(stack) });
}

const MISTAKES = ['TypeError', 'ReferenceError', 'RangeError', 'SyntaxError'];
const isMistake = error => isError(error) && MISTAKES.includes(error.name) && !/network|fetch/i.test(error.message);

/** For the report of an error, React calls components without anything to learn their names. */
const NAMING = 'DetermineComponentFrameRoot';

/** Called by the app's own `catch`, see engine.ts. */
globalThis.noteCaught = error => {
  if (isMistake(error) && !error.stack.includes(NAMING)) fail('A mistake was caught', error);
};

const { then } = Promise.prototype;
// oxlint-disable-next-line unicorn/no-thenable
Promise.prototype.then = function (onDone, onFail) {
  if (typeof onFail !== 'function') return then.call(this, onDone, onFail);
  return then.call(this, onDone, error => {
    globalThis.noteCaught(error);
    return onFail(error);
  });
};

globalThis.nativeLoggingHook = (text, level) => {
  if (level >= 2) notes.push(String(text).split('\n')[0].slice(0, 300));
};

module.exports = {
  fail,
  /** Of a promise that was rejected for nobody. */
  noteUncaught: error => fail('A promise was rejected, and nobody cares', error),
  note: text => void notes.push(text),
  take() {
    const taken = { failures, notes };
    failures = [];
    notes = [];
    return taken;
  },
};
