/* What the app makes the phone do, for `npm run bench`. */
const { everyView } = require('./screen');

let modules = 0;
let awaited;
const nothing = () => ({ steps: 0, components: new Map() });
let drawn = nothing();

/** Called by the bundle before it runs one of its files, see engine.ts. */
globalThis.noteModule = () => void modules++;

/** Functions and classes, memoised ones and those with a ref included. */
const COMPONENTS = new Set([0, 1, 11, 14, 15]);
const PERFORMED_WORK = 1;

function count(fiber) {
  if (COMPONENTS.has(fiber.tag) && fiber.flags & PERFORMED_WORK) {
    const { type } = fiber;
    const name = type.displayName || type.name || type.render?.name || type.type?.name || 'nameless';
    drawn.components.set(name, (drawn.components.get(name) ?? 0) + 1);
  }
  // What React has passed over keeps the very same children.
  if (fiber.child === fiber.alternate?.child) return;
  for (let { child } = fiber; child; child = child.sibling) count(child);
}

function look() {
  const views = everyView();
  if (!views.some(({ type, props }) => type === 'RCTRawText' && props.text.includes(awaited.text))) return;
  awaited.note({ modules, views: views.length });
  awaited = undefined;
}

/** React tells its developer tools of each change on the screen. */
globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot(_, root) {
    drawn.steps++;
    count(root.current);
    if (awaited) look();
  },
  onCommitFiberUnmount: () => undefined,
  onPostCommitFiberRoot: () => undefined,
};

module.exports = {
  /** Tells once what it has taken until the text stands on the screen. */
  until: (text, note) => void (awaited = { text, note }),
  /** How often the screen has changed since the last call, and how often each component was drawn for that. */
  takeDrawn() {
    const taken = drawn;
    drawn = nothing();
    return taken;
  },
};
