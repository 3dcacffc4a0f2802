// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';

/** As iOS hands over what the service has sent. */
const tapped = {
  notification: {
    request: {
      identifier: '1',
      content: { title: 'A clinic invites you', body: null, data: null },
      trigger: { type: 'push', payload: { aps: { alert: {} }, invitation_id: '42' } },
    },
  },
};

/**
 * Hoisted, because vi.mock is lifted above ordinary declarations and its factory needs this
 * object.
 */
const phone = vi.hoisted(() => ({ isIos: false }));

vi.mock('@/platform/system', () => ({
  // A getter, so that a test can change the platform after the mock is set up.
  get isIos() {
    return phone.isIos;
  },
}));
vi.mock('@/platform/whenIdle', () => ({ whenIdle: async () => undefined }));
vi.mock('expo-notifications', () => ({
  setNotificationHandler: vi.fn(),
  getLastNotificationResponse: () => tapped,
  clearLastNotificationResponse: vi.fn(),
  addNotificationReceivedListener: vi.fn(),
  addNotificationResponseReceivedListener: vi.fn(),
  addPushTokenListener: vi.fn(),
  requestPermissionsAsync: async () => ({ granted: true }),
  // The iPhone case throws, so a call to it would end in onError.
  getDevicePushTokenAsync: async () => {
    if (phone.isIos) throw new Error('no valid “aps-environment” entitlement string found for application');
    return { data: 'abc' };
  },
}));

test('the notification that opened the app brings its invitation', async () => {
  // The full file name asks for the phones' version, not for notifications.web.ts.
  const { configurePush } = await vi.importActual<typeof import('@/platform/notifications')>('./notifications.ts');
  const handlers = { onToken: vi.fn(), onNotification: vi.fn(), onError: vi.fn() };
  configurePush(handlers);
  // configurePush returns before its work is done. The token comes after the opening notification,
  // so once it is here, that one has been told too.
  await vi.waitFor(() => expect(handlers.onToken).toHaveBeenCalledWith('abc'));
  // The content has no data, so the invitation can only come from the trigger's payload. `data` is
  // compared as a whole: a leftover `aps` would fail the test.
  expect(handlers.onNotification).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ userInteraction: true, title: 'A clinic invites you', data: { invitation_id: '42' } }),
  );
  expect(handlers.onError).not.toHaveBeenCalled();
});

test('an iPhone has no token, which is no error', async () => {
  // Nothing sets this back, so a test for Android belongs above this one.
  phone.isIos = true;
  const { configurePush } = await vi.importActual<typeof import('@/platform/notifications')>('./notifications.ts');
  const handlers = { onToken: vi.fn(), onNotification: vi.fn(), onError: vi.fn() };
  configurePush(handlers);
  await vi.waitFor(() => expect(handlers.onToken).toHaveBeenCalledExactlyOnceWith(''));
  expect(handlers.onError).not.toHaveBeenCalled();
});
