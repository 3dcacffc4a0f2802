/* What lies in front of the app, whether the app is in front, and what the phone's owner allows. */
const { after, later, pass } = require('./clock');
const { fail } = require('./mistakes');

const isIos = host.system === 'ios';
const { settings } = host;

const device = {
  isIos,
  settings,
  /** Alerts, option sheets and calendars of the system, the newest last. */
  dialogs: [],
  /** A line that Android shows for some seconds. */
  toast: undefined,
  /** Whether a web page may go on to the address that was tapped on it last. */
  isFollowed: undefined,
  /** Another app that the parent was sent to. */
  elsewhere: undefined,
  appState: 'active',
  /** Android's own view of it, which the app hears of a little later. */
  isPaused: false,
};

const callable = {};
globalThis.RN$registerCallableModule = (name, get) => (callable[name] = get);
const tellApp = (name, body) => callable.RCTDeviceEventEmitter().emit(name, body);

function become(state) {
  device.isPaused = state === 'background';
  if (device.appState === state) return;
  device.appState = state;
  tellApp('appStateDidChange', { app_state: state });
}

let isAsking = false;

/** The system's own screens send the app to the background on Android, and make it inactive on iOS. */
async function behindSystem(answer) {
  if (isAsking) fail('The phone shows one question at a time', 'the second one is never answered');
  isAsking = true;
  become(isIos ? 'inactive' : 'background');
  await later(500);
  isAsking = false;
  device.isPaused = false;
  after(50, () => become('active'));
  return answer();
}

/** The system takes its own question back when somebody leaves it. */
function leaveFor(place) {
  device.elsewhere = place;
  become('background');
  const question = device.dialogs.findIndex(({ isOfSystem }) => isOfSystem);
  if (question >= 0) after(50, device.dialogs.splice(question, 1)[0].dismiss);
}

async function leave() {
  if (isIos) become('inactive');
  await pass(300);
  leaveFor('the phone’s home screen');
  await pass(300, { isAway: true });
}

function showDialog(dialog) {
  device.dialogs.push(dialog);
  return dialog;
}

function dropDialog(isWanted) {
  const at = device.dialogs.findIndex(isWanted);
  return at < 0 ? undefined : device.dialogs.splice(at, 1)[0];
}

/** Any of the system's ways to share something; resolves with whether it was sent. iOS refuses a second sheet. */
async function share({ message, url, files = [] }) {
  if (isIos && device.dialogs.some(({ isShare }) => isShare)) throw new Error('Another sheet is open.');
  return new Promise(resolve => {
    const dismiss = () => resolve(false);
    const buttons = [
      { text: 'Send', press: () => resolve(true) },
      { text: 'Cancel', press: dismiss },
    ];
    const content = [message, url, ...files].filter(Boolean).join('\n');
    showDialog({ title: 'Share', message: content, buttons, dismiss, isShare: true });
  });
}

// ---- permissions

const permission = (status, kind) => ({
  granted: ['granted', 'limited'].includes(status),
  canAskAgain: status !== 'blocked',
  status: { granted: 'granted', limited: 'granted', blocked: 'denied' }[status] ?? 'undetermined',
  expires: 'never',
  ...(kind === 'photoLibrary' && { accessPrivileges: { granted: 'all', limited: 'limited' }[status] ?? 'none' }),
});
const readPermission = kind => async () => permission(settings[kind], kind);
const requestPermission = kind => async () => {
  if (settings[kind] !== 'denied') return permission(settings[kind], kind);
  return behindSystem(() => permission((settings[kind] = settings.allows ? 'granted' : 'blocked'), kind));
};

module.exports = Object.assign(device, {
  become,
  behindSystem,
  callable,
  dropDialog,
  leave,
  leaveFor,
  readPermission,
  requestPermission,
  share,
  showDialog,
  tellApp,
});
