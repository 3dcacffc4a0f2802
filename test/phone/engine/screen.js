/* What React Native draws, as a tree of plain objects, and what a parent can read and press of it. */
const { after, now } = require('./clock');
const device = require('./device');
const { fail } = require('./mistakes');
const { shade } = require('./notifications');
const { chosenDate, measures, roomOnScreen } = require('./reactNative');

const { isIos, settings } = device;
const none = () => undefined;

const roots = new Map();
let handler;

/** React makes a new object for each change of a view; `view` is what stays. */
const copy = (node, props, children) => {
  const made = {
    ...node,
    props: props ? { ...node.props, ...props } : node.props,
    children: children ?? node.children,
  };
  made.view.node = made;
  return made;
};

globalThis.nativeFabricUIManager = {
  createNode(tag, type, _root, props, instance) {
    if (settings.brokenView && type.includes(settings.brokenView)) throw new Error(`The phone can’t draw a ${type}.`);
    const node = { tag, type, props: { ...props }, children: [], instance, view: {} };
    node.view.node = node;
    return node;
  },
  cloneNode: node => copy(node),
  cloneNodeWithNewChildren: (node, children = []) => copy(node, undefined, [...children]),
  cloneNodeWithNewProps: (node, props) => copy(node, props),
  // React gives the children before the properties, or no children at all.
  cloneNodeWithNewChildrenAndProps: (node, ...given) => copy(node, given.at(-1), given.length > 1 ? [...given[0]] : []),
  createChildSet: () => [],
  appendChild(parent, child) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (children, child) => void children.push(child),
  completeRoot(root, children) {
    roots.set(root, children);
    if (isIos) checkLayers();
  },
  registerEventHandler: given => (handler = given),
  dispatchCommand(node, command, args) {
    if (!command.startsWith('setPage')) return;
    [node.view.page] = args;
    after(50, () => fire(node, 'topPageSelected', { position: args[0] }));
  },
  ...measures,
  getRelativeLayoutMetrics: () => [0, 0, 390, 60],
  compareDocumentPosition: () => 0,
  hasPointerCapture: () => false,
  setPointerCapture: none,
  releasePointerCapture: none,
  configureNextLayoutAnimation: none,
  sendAccessibilityEvent: none,
  findNodeAtPoint: none,
  setNativeProps: none,
  setIsJSResponder: none,
  startViewTransition: none,
  unstable_DefaultEventPriority: 3,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 5,
  unstable_getCurrentEventPriority: () => 3,
};
globalThis.RN$LegacyInterop_UIManager_getConstants = () => ({});
globalThis.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => null;
globalThis.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});

/** Tells the app what happened to a view. */
function fire({ view, tag, instance }, type, event = {}) {
  try {
    handler(view.node.instance ?? instance, type, { target: tag, timestamp: now(), ...event });
  } catch (error) {
    fail(`The answer to ${type} threw`, error);
  }
}

const isModal = ({ type }) => /ModalHostView/.test(type);
const isText = ({ type }) => /^(RCTText|RCTParagraph|Paragraph)$/.test(type);
const isScroller = ({ type }) => /ScrollView/.test(type);

let layers = [];
/** Until when an iPhone opens no other layer in the place of one that slides away. */
const leaving = new Map();

/**
 * iOS opens a layer above another only from within it: one beside it never shows, though React draws it, nor does one
 * below a sheet of the system. Alerts have a window of their own.
 */
function checkLayers() {
  const isBelowSheet = device.dialogs.some(({ isAlert, isOfSystem }) => !isAlert && !isOfSystem);
  const found = [];
  const find = (node, parent) => {
    const isLayer = isModal(node) && node.props.visible !== false;
    if (isLayer)
      found.push({ view: node.view, parent, isAnimated: !['none', undefined].includes(node.props.animationType) });
    for (const child of node.children) find(child, isLayer ? node.view : parent);
  };
  for (const children of roots.values()) children.forEach(node => find(node));
  const isIn = (list, { view }) => list.some(other => other.view === view);
  for (const former of layers) {
    if (former.isAnimated && !isIn(found, former)) leaving.set(former.parent, now() + 400);
  }
  for (const layer of found) {
    if (isIn(layers, layer)) continue;
    const isTaken = layers.some(other => other.parent === layer.parent && isIn(found, other));
    const isLeaving = leaving.get(layer.parent) > now();
    if (!isTaken && !isLeaving && !isBelowSheet) continue;
    const reason = isBelowSheet ? 'the system’s is open' : isTaken ? 'another is open' : 'another still slides away';
    const texts = layer.view.node.children.map(textOf).join(' ').slice(0, 80);
    fail('iOS never shows this layer', `${reason}: ${texts}`);
  }
  layers = found;
}

// ---- what the system tells the views

/**
 * Layout is only guessed: a text is a line, a view as high as its style says or what is in it, one below the other or
 * in a row. So long lists draw what a phone would.
 */
const LINE = 30;
const ROOM = 700;
const WIDTH = 390;

function tell(node, parent, place = { x: 0, y: 0 }) {
  const { type, props, children, view } = node;
  if (type === 'RCTRawText' && !/Text/.test(parent?.type))
    fail('A phone ends the app over a text outside <Text>', props.text);
  const isRow = props.flexDirection === 'row';
  let height = isText(node) ? LINE : 0;
  let x = 0;
  for (const child of children) {
    const ofChild = tell(child, node, isRow ? { x, y: 0 } : { x: 0, y: height });
    if (child.props.position === 'absolute') continue;
    height = isRow ? Math.max(height, ofChild) : height + ofChild;
    if (isRow) x += widthOf(child);
  }
  if (isScroller(node) || isModal(node) || height > 40 * ROOM) height = Math.min(height, ROOM) || ROOM;
  height = Math.max(height, typeof props.height === 'number' ? props.height : 1);
  if (props.onLayout && (view.height !== height || view.x !== place.x || view.y !== place.y)) {
    const size = { width: widthOf(node), height: type === 'RNSScreen' ? ROOM : height };
    fire(node, 'topLayout', { layout: { ...place, ...size } });
  }
  Object.assign(view, place, { height });
  if (isModal(node) && props.visible === false && view.isShown) fire(node, 'topDismiss');
  view.isShown = props.visible !== false;
  if (!view.isKnown) {
    view.isKnown = true;
    tellNew(node);
  }
  return height;
}

const widthOf = ({ props: { width } }) => (typeof width === 'number' ? width : WIDTH);

function tellNew(node) {
  const { type } = node;
  if (type === 'RNCSafeAreaProvider') fire(node, 'topInsetsChange', roomOnScreen);
  if (type === 'RNSScreen') {
    fire(node, 'topWillAppear');
    fire(node, 'topAppear');
  }
  if (type === 'RNCWebView') after(500, () => fire(node, 'topLoadingFinish', { url: '', title: '', loading: false }));
  if (/DateTimePicker/.test(type) && settings.date) {
    fire(node, 'topChange', { timestamp: chosenDate(node.props), utcOffset: 0 });
  }
}

/** To the views that have just appeared, or have grown. */
function tellViews() {
  for (const children of roots.values()) children.forEach(node => tell(node));
}

// ---- what is seen

/** Fills its parent and lets nothing through, like a loader or a lock. */
const isCover = ({ props }) =>
  props.position === 'absolute' &&
  ['top', 'bottom', 'left', 'right'].every(side => props[side] === 0) &&
  props.backgroundColor >>> 24 === 255;

/** Of a stack of screens the upper one, of pages beside each other the one in the middle. */
function shownChildren({ type, props, children, view }) {
  if (type === 'RNSScreenStack') {
    const isThrough = ({ props: { stackPresentation } }) => /transparent/i.test(stackPresentation ?? '');
    return children.slice(children.findLastIndex(child => child.type === 'RNSScreen' && !isThrough(child)));
  }
  if (type === 'RNCViewPager') return [children[view.page ?? props.initialPage ?? 0]].filter(Boolean);
  return children.slice(Math.max(0, children.findLastIndex(isCover)));
}
const isHidden = ({ type, props }) =>
  props.display === 'none' ||
  props.visible === false ||
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  (type === 'RNSScreen' && props.activityState === 0);

const textOf = ({ type, props, children }) => (type === 'RCTRawText' ? props.text : children.map(textOf).join(''));

/** What was seen last, by the number that `look` has given it. */
const seen = new Map();

/** What can be read and pressed, without the views between. */
function read(node) {
  if (isHidden(node)) return [];
  const { type, props, tag } = node;
  const label = props.accessibilityLabel ?? props['aria-label'];
  const role = props.accessibilityRole ?? props.role;
  const state = props.accessibilityState ?? {};
  const isPressable = Boolean(props.onClick) && props.pointerEvents !== 'none';
  const known = {
    id: tag,
    role: role === 'none' ? undefined : role,
    name: label,
    isDisabled: state.disabled === true || undefined,
    isChosen: state.selected || state.checked === true || undefined,
  };
  const add = item => {
    seen.set(tag, node);
    return [{ ...known, ...item }];
  };
  if (/TextInput/.test(type)) {
    const name = label ?? props.placeholder ?? '';
    return add({ kind: 'field', name, value: props.secureTextEntry ? '•••' : (props.text ?? props.value ?? '') });
  }
  if (type.endsWith('Switch')) return add({ kind: 'switch', isChosen: props.value ?? props.on });
  if (isText(node)) {
    const text = textOf(node);
    const links = node.children.flatMap(child => (child.props.onClick ? read(child) : []));
    if (!text.trim()) return links;
    return add({ kind: isPressable ? 'button' : 'text', name: isPressable ? (label ?? text) : text, children: links });
  }
  if (type === 'RNCWebView') return add({ kind: 'web page', name: props.source?.uri ?? props.newSource?.uri ?? '' });
  const children = shownChildren(node).flatMap(read);
  if (isPressable) {
    const name = label ?? (children.map(child => child.name).join(' ') || textOf(node));
    return add({ kind: 'button', name, children });
  }
  if (isModal(node)) return add({ kind: 'layer', children });
  if (label && (role || props.accessible)) return add({ kind: role ?? 'group', children });
  return children;
}

/** The newest layer covers the rest. What the system shows stands above all. */
function look() {
  seen.clear();
  const { appState, dialogs, elsewhere, toast } = device;
  const drawn = [...roots.values()].flat();
  const findLayers = node =>
    isHidden(node) ? [] : [...(isModal(node) ? [node] : []), ...shownChildren(node).flatMap(findLayers)];
  const layer = drawn.flatMap(findLayers).at(-1);
  const dialog = dialogs.at(-1);
  return {
    elsewhere,
    dialog: dialog && {
      title: dialog.title ?? '',
      message: dialog.message ?? '',
      buttons: dialog.buttons.map(({ text }) => text),
    },
    notifications: shade.map(({ request: { content } }) => `${content.title ?? ''}: ${content.body ?? ''}`),
    toast,
    items: appState === 'background' && elsewhere ? [] : (layer ? [layer] : drawn).flatMap(read),
  };
}

const everyView = () => {
  const all = node => [node, ...node.children.flatMap(all)];
  return [...roots.values()].flat().flatMap(all);
};
const shownViews = () => {
  const all = node => (isHidden(node) ? [] : [node, ...shownChildren(node).flatMap(all)]);
  return [...roots.values()].flat().flatMap(all);
};

module.exports = { everyView, fire, isModal, isScroller, look, ROOM, seen, shownViews, tellViews };
