/*
 * Time on the phone passes only while somebody waits for it, timer by timer. So a journey takes as long as the machine
 * needs, and twenty minutes in a pocket take no time.
 */
const { fail } = require('./mistakes');

const RealDate = Date;
const startedAt = host.now;
let now = startedAt;
let lastTimer = 0;
const timers = new Map();

RealDate.now = () => Math.floor(now);
globalThis.Date = new Proxy(RealDate, {
  construct: (Type, args, target) =>
    Reflect.construct(Type, args.length ? args : [Math.floor(now)], target === globalThis.Date ? Type : target),
  apply: () => new RealDate(Math.floor(now)).toString(),
});
globalThis.nativePerformanceNow = () => now - startedAt;

/** While the app is away, its own timers stand still, but not those `ofSystem`. */
function addTimer(task, delay, { isRepeated = false, ofSystem = false } = {}) {
  const id = ++lastTimer;
  const ms = Math.max(0, Number(delay) || 0);
  // React draws by timers without a delay, where on a phone the system calls it.
  timers.set(id, { id, task, at: now + ms, every: isRepeated ? Math.max(1, ms) : 0, sleeps: !ofSystem && ms > 16 });
  return id;
}
const after = (delay, task) => void addTimer(task, delay, { ofSystem: true });
const later = delay => new Promise(resolve => after(delay, resolve));

globalThis.setTimeout = (task, delay, ...args) => addTimer(() => task(...args), delay);
globalThis.setInterval = (task, delay, ...args) => addTimer(() => task(...args), delay, { isRepeated: true });
globalThis.clearTimeout = globalThis.clearInterval = id => void timers.delete(id);
globalThis.requestAnimationFrame = task => addTimer(() => task(now), 16);
globalThis.cancelAnimationFrame = globalThis.clearTimeout;

/** Runs the next timer that falls due by `until`. */
function runTimer(until, isAway) {
  let next;
  for (const timer of timers.values()) {
    if (isAway && timer.sleeps) continue;
    if (!next || timer.at < next.at || (timer.at === next.at && timer.id < next.id)) next = timer;
  }
  if (!next || next.at > until) return false;
  now = Math.max(now, next.at);
  if (next.every) next.at = now + next.every;
  else timers.delete(next.id);
  try {
    next.task();
  } catch (error) {
    fail('A timer threw', error);
  }
  return true;
}

const awaited = new Set();

/** Time stands still until the outside world has answered. */
function hold(answer) {
  const settled = answer.then(
    () => awaited.delete(settled),
    () => awaited.delete(settled),
  );
  awaited.add(settled);
  return answer;
}

async function pass(ms, { isAway = false } = {}) {
  const until = now + ms;
  do {
    // Promises get their turn between the timers.
    await host.nextTurn();
    while (awaited.size) await Promise.all(awaited).then(host.nextTurn);
  } while (runTimer(until, isAway));
  now = Math.max(now, until);
  // A phone asleep doesn't count their time.
  if (isAway) for (const timer of timers.values()) if (timer.sleeps) timer.at += ms;
}

module.exports = {
  addTimer,
  after,
  hold,
  later,
  pass,
  now: () => now,
  /** Nothing of the app has run meanwhile. */
  skip: ms => void (now += ms),
};
