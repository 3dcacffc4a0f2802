/* What a parent does with the phone, and what happens to it meanwhile. */
const clock = require('./clock');
const device = require('./device');
const { keychain } = require('./expo');
const { files } = require('./files');
const notifications = require('./notifications');
const { stored } = require('./reactNative');
const screen = require('./screen');

const { isIos } = device;
const { fire, seen } = screen;

/** Meanwhile the views hear of their size, as what they draw depends on it. */
async function wait(ms) {
  for (let part = 0; part < 6; part++) {
    await clock.pass(ms / 6);
    screen.tellViews();
  }
}

/** A finger, as it comes from the system: so the app also hears of it where it only listens. */
async function touch(node) {
  const at = { pageX: 20, pageY: 110, locationX: 20, locationY: 10, force: 1 };
  const finger = () => ({ ...at, identifier: 0, target: node.tag, timestamp: clock.now() });
  const down = finger();
  fire(node, 'topTouchStart', { ...down, touches: [down], targetTouches: [down], changedTouches: [down] });
  await clock.pass(60);
  fire(node, 'topTouchEnd', { ...finger(), touches: [], targetTouches: [], changedTouches: [finger()] });
}

/** The app is in front again, before its timers go on. */
async function comeToFront() {
  device.elsewhere = undefined;
  device.isPaused = false;
  if (isIos) device.become('inactive');
  await clock.pass(50);
  device.become('active');
}

/** Android gives its button to the newest layer alone; iOS has no way to swipe one away. */
function goBack() {
  const shown = screen.shownViews();
  const layer = shown.findLast(screen.isModal);
  if (!isIos) {
    if (layer) fire(layer, 'topRequestClose');
    else device.tellApp('hardwareBackPress', {});
    return true;
  }
  const stack = shown.findLast(({ type, children }) => type === 'RNSScreenStack' && children.length > 1);
  const page = stack?.children.at(-1);
  if (layer || !page || page.props.gestureEnabled === false) return false;
  fire(page, page.props.preventNativeDismiss ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 });
  return true;
}

module.exports = {
  look: screen.look,
  wait,

  async press(id) {
    const node = seen.get(id);
    const { value, on } = node.props;
    if (node.type.endsWith('Switch')) fire(node, 'topChange', { value: !(value ?? on), target: id });
    else await touch(node);
    await wait(1500);
  },

  async type(id, text) {
    const node = seen.get(id);
    node.view.typed = (node.view.typed ?? 0) + 1;
    fire(node, 'topFocus', { text: '' });
    fire(node, 'topChange', { text, eventCount: node.view.typed });
    // Who leaves the field has seen the page with the new text.
    await wait(100);
    fire(node, 'topEndEditing', { text });
    fire(node, 'topBlur', { text });
    await wait(300);
  },

  /** What a screen reader offers beside a press. */
  async perform(id, actionName) {
    fire(seen.get(id), 'topAccessibilityAction', { actionName });
    await wait(1500);
  },

  /** A link on the web page that is shown. */
  async follow(url) {
    const page = screen.shownViews().findLast(({ type }) => type === 'RNCWebView');
    fire(page, 'topShouldStartLoadWithRequest', { url, lockIdentifier: 1 });
    await wait(500);
    return device.isFollowed;
  },

  async answer(button) {
    device.dialogs.pop().buttons[button].press();
    await wait(1500);
  },

  /** Everything that scrolls, to this part of its way. */
  async scroll(part) {
    for (const node of screen.everyView().filter(screen.isScroller)) {
      const height = Math.max(node.children[0]?.view.height ?? 0, screen.ROOM);
      const scrolled = {
        contentOffset: { x: 0, y: part * (height - screen.ROOM) },
        contentSize: { width: 390, height },
        layoutMeasurement: { width: 390, height: screen.ROOM },
        contentInset: { top: 0, bottom: 0, left: 0, right: 0 },
        zoomScale: 1,
      };
      for (const event of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd'])
        fire(node, event, scrolled);
    }
    await wait(1000);
  },

  /** Gives false where an iPhone has no swipe to go back. */
  async back() {
    if (device.elsewhere) await comeToFront();
    else if (device.dialogs.length) {
      const { dismiss } = device.dialogs.at(-1);
      if (dismiss) device.dialogs.pop();
      dismiss?.();
    } else if (!goBack()) return false;
    await wait(1500);
    return true;
  },

  leave: device.leave,

  /** iOS lets the app go on for some seconds, Android without its timers for as long as it likes. */
  async comeBack(ms) {
    const awake = isIos ? Math.min(ms, 5000) : ms;
    await clock.pass(awake, { isAway: !isIos });
    clock.skip(ms - awake);
    await comeToFront();
    await wait(2000);
  },

  async openLink(url) {
    device.elsewhere = undefined;
    device.become('active');
    device.tellApp('url', { url });
    await wait(3000);
  },

  async push(push) {
    notifications.arrivePush(push);
    await wait(1000);
  },

  async tap(index) {
    device.elsewhere = undefined;
    device.become('active');
    notifications.tap(index);
    await wait(3000);
  },

  /** A component of its own, in front of the app. */
  async draw(component, initialProps) {
    const { RN$AppRegistry: registry } = globalThis;
    registry.registerComponent('part', () => component);
    registry.runApplication('part', { rootTag: 11, initialProps, fabric: true }, 0);
    await wait(500);
  },

  /** What stays on the phone when the app ends. */
  kept: () => ({ stored: [...stored], keychain: [...keychain], files: [...files] }),
};
