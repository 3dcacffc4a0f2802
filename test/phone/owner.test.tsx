/*
 * Checks what concerns the phone's owner: biometry, the protected store of the auth token, push
 * messages, badges and channels. The native modules are mocks, and events from the system are sent
 * by hand through DeviceEventEmitter. Expected values depend on isIos wherever the systems report
 * or allow different things. Several tests let a native call fail once and check whether the app
 * hears of it or carries on.
 */
import { expect, jest, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';

import { authenticate, supportedBiometry } from '@/platform/localAuth';
import { clearBadge, configurePush, createPushChannel, postLocalNotification } from '@/platform/notifications';
import { LocalStorage } from '@/services/LocalStorage';
import { expo, keychain, refused } from './native';

const isIos = Platform.OS === 'ios';
const { ExpoLocalAuthentication: biometry, ExpoSecureStore: store } = expo;

/**
 * A field that is left out takes the value of a phone with an enrolled finger, so {} stands for
 * hardware, enrolment and types [1].
 */
type Sensor = { hasHardware?: boolean; isEnrolled?: boolean; types?: number[] };

test.each<[string, Sensor, string]>([
  ['a finger', {}, 'TouchID'],
  ['a face', { types: [2] }, 'FaceID'],
  ['nothing, without a sensor', { hasHardware: false }, 'not available'],
  ['nothing, before its owner is known', { isEnrolled: false }, 'not available'],
])('a phone recognises %s', async (_, { hasHardware = true, isEnrolled = true, types = [1] }, expected) => {
  // These answers last beyond one call, so every row sets all three and takes over nothing from
  // the row before.
  biometry.hasHardwareAsync.mockResolvedValue(hasHardware);
  biometry.isEnrolledAsync.mockResolvedValue(isEnrolled);
  biometry.supportedAuthenticationTypesAsync.mockResolvedValue(types);
  // A rejection is turned into its text, so that one comparison serves both a named sensor and an
  // error.
  expect(await supportedBiometry().catch(String)).toContain(expected);
});

test('only the owner passes the prompt', async () => {
  // Gives 'passed' or the text of the error, which lets the cases below compare plain strings.
  const prompt = () => authenticate({ title: 'Unlock', passcodeFallback: true }).then(() => 'passed', String);
  expect(await prompt()).toBe('passed');
  // The option is turned round on its way: passcodeFallback true has to arrive as
  // disableDeviceFallback false.
  expect(biometry.authenticateAsync).toHaveBeenCalledWith(
    expect.objectContaining({ promptMessage: 'Unlock', disableDeviceFallback: false }),
  );
  // The prompt can fail in two ways: it resolves with success false, or the native call itself
  // rejects. Both must make authenticate reject and keep the reason.
  biometry.authenticateAsync.mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  expect(await prompt()).toContain('user_cancel');
  biometry.authenticateAsync.mockRejectedValueOnce(new Error('no activity'));
  expect(await prompt()).toContain('no activity');
});

test('a protected store that fails leaves the parent signed out, and takes the next sign-in', async () => {
  await LocalStorage.clearAllData();
  LocalStorage.onLogin('old');
  // onLogin is not awaited, so the test waits until the token lies in the keychain, as JSON and
  // therefore in quotes. Otherwise the restart below could come before there is anything to read.
  await waitFor(() => expect(keychain.get('authToken')).toBe('"old"'));
  // Loads LocalStorage afresh, without what the first copy holds in memory, as after a restart.
  // The token then has to come from the protected store, whose next read fails.
  await jest.isolateModulesAsync(async () => {
    const afterRestart = (await import('@/services/LocalStorage')).LocalStorage;
    store.getValueWithKeyAsync.mockRejectedValueOnce(new Error('Could not decrypt the value'));
    expect(await afterRestart.getAuthToken()).toBe(false);
    afterRestart.onLogin('new');
    // The failed read must not block later ones: the new token is written and read back in its
    // stored form.
    expect(await afterRestart.getData('authToken')).toBe('"new"');
  });
});

/**
 * The url travels differently on each system: on iOS beside aps in the payload of the trigger,
 * with data null, on Android in the data of the content. The app has to get { url } in both cases.
 */
const pushed = {
  request: {
    identifier: '7',
    content: { title: 'Ella has a new milestone', body: 'Look!', data: isIos ? null : { url: 'https://a.example' } },
    trigger: { type: 'push', payload: isIos ? { aps: {}, url: 'https://a.example' } : undefined },
  },
};

/**
 * Hands out the handlers together with the function that ends the listening. A test has to call
 * stop, or its handlers would go on hearing events that later tests emit.
 */
function listen() {
  const handlers = { onToken: jest.fn(), onNotification: jest.fn(), onError: jest.fn() };
  return { ...handlers, stop: configurePush(handlers) };
}

test('a notification that arrives in the open app reaches it, and the system keeps still', async () => {
  const { onToken, onNotification, stop } = listen();
  // Apple's own token means nothing to the messaging service.
  await waitFor(() => expect(onToken).toHaveBeenCalledWith(isIos ? '' : 'token-of-this-phone'));
  DeviceEventEmitter.emit('onDidReceiveNotification', pushed);
  expect(onNotification.mock.calls).toEqual([
    [
      {
        foreground: true,
        userInteraction: false,
        title: 'Ella has a new milestone',
        message: 'Look!',
        data: { url: 'https://a.example' },
      },
    ],
  ]);
  // Here the system asks how to present the notification. The answer must carry the same id, '7',
  // and switch off banner and sound, since the app has been told already.
  DeviceEventEmitter.emit('onHandleNotification', { id: '7', notification: pushed });
  await waitFor(() =>
    expect(expo.ExpoNotificationsHandlerModule.handleNotificationAsync).toHaveBeenCalledWith(
      '7',
      expect.objectContaining({ shouldShowBanner: false, shouldPlaySound: false }),
    ),
  );

  stop();
  // The same event again, after stop: the count has to stay at 1.
  DeviceEventEmitter.emit('onDidReceiveNotification', pushed);
  expect(onNotification).toHaveBeenCalledTimes(1);
});

test('without the permission, only Android gives out a token; without a token the app hears why', async () => {
  const { requestPermissionsAsync } = expo.ExpoNotificationPermissionsModule;
  requestPermissionsAsync.mockResolvedValueOnce(refused);
  const unwanted = listen();
  await waitFor(() => expect(requestPermissionsAsync).toHaveBeenCalled());
  // On iOS the expected result is that no token comes, which can’t be waited for, so some time
  // passes before the calls are counted.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(unwanted.onToken).toHaveBeenCalledTimes(isIos ? 0 : 1);
  unwanted.stop();

  const reason = new Error('No push service');
  expo.ExpoPushTokenManager.getDevicePushTokenAsync.mockRejectedValueOnce(reason);
  const failed = listen();
  await waitFor(() => expect(failed.onError).toHaveBeenCalledWith(reason));
  failed.stop();
});

test('a phone without badges and notifications of its own troubles nobody', async () => {
  const { getBadgeCountAsync, setBadgeCountAsync } = expo.ExpoBadgeModule;
  const { scheduleNotificationAsync } = expo.ExpoNotificationScheduler;
  // Each of the three functions rejects once and then answers as usual.
  for (const call of [setBadgeCountAsync, getBadgeCountAsync, scheduleNotificationAsync])
    call.mockRejectedValueOnce(new Error('not allowed'));
  // None of these calls may reject, as that would end the test. Of three attempts to clear the
  // badge, two reach the native side, each with 0.
  await clearBadge();
  await clearBadge();
  await postLocalNotification({ title: 'Ella' });
  await clearBadge();
  expect(setBadgeCountAsync.mock.calls).toEqual([[0], [0]]);
});

test('Android gets a channel of the wanted importance', async () => {
  await createPushChannel({ id: 'news', description: '', importance: 4, showBadge: true });
  const { setNotificationChannelAsync } = expo.ExpoNotificationChannelManager;
  const HIGH = 6;
  // The wanted importance 4 becomes 6 in the numbering of the native module. No name is given, so
  // the id 'news' serves as the name too. iOS has no channels and expects no call.
  const expected = isIos ? [] : [['news', { name: 'news', description: '', importance: HIGH, showBadge: true }]];
  expect(setNotificationChannelAsync.mock.calls).toEqual(expected);
});
