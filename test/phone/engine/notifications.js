/* Notifications, as the messaging services deliver them and the system shows them. */
const clock = require('./clock');
const device = require('./device');
const { EventEmitter } = require('./sharedObjects');

const { isIos } = device;

/** What can be tapped. */
const shade = [];
/** What the app hears: `emitter` that something came or was tapped, `handler` the question whether to show it. */
const emitter = new EventEmitter();
const handler = new EventEmitter();
const awaited = new Map();
let openedBy;

const pushed = ({ title, message, data }) => ({
  date: clock.now(),
  request: {
    identifier: `push-${clock.now()}`,
    content: { title, body: message, data: isIos ? {} : data },
    trigger: { type: 'push', ...(isIos && { payload: { aps: { alert: { title, body: message } }, ...data } }) },
  },
});
const responseTo = notification => ({
  notification,
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
});
if (host.push) openedBy = responseTo(pushed(host.push));

/** In front, the app hears of it and says whether the system should show it; otherwise the system does so by itself. */
function arrive(notification) {
  if (device.appState !== 'active') return void shade.push(notification);
  emitter.emit('onDidReceiveNotification', notification);
  const id = notification.request.identifier;
  awaited.set(id, notification);
  handler.emit('onHandleNotification', { id, notification });
}

/** For React Native's libraries, which hear of events through the app's own emitter. */
const listenTo = source => ({
  addListener: (name, listener) => source.addListener(name, listener),
  removeListeners: () => undefined,
});

module.exports = {
  shade,
  arrivePush: push => arrive(pushed(push)),
  tap(index) {
    const [notification] = shade.splice(index, 1);
    openedBy = responseTo(notification);
    emitter.emit('onDidReceiveNotificationResponse', openedBy);
  },
  ExpoNotificationScheduler: {
    async scheduleNotificationAsync(identifier, { title, body, data }, trigger) {
      const request = { identifier, content: { title, body, data }, trigger };
      clock.after(50, () => arrive({ date: clock.now(), request }));
      return identifier;
    },
  },
  ExpoNotificationPresenter: {
    dismissAllNotificationsAsync: async () => void (shade.length = 0),
  },
  ExpoNotificationsEmitter: {
    ...listenTo(emitter),
    getLastNotificationResponse: () => openedBy ?? null,
    clearLastNotificationResponse: () => void (openedBy = undefined),
  },
  ExpoNotificationsHandlerModule: {
    ...listenTo(handler),
    async handleNotificationAsync(id, { shouldShowBanner, shouldShowList }) {
      if (shouldShowBanner || shouldShowList) shade.push(awaited.get(id));
    },
  },
};
