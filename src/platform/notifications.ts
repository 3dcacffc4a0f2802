import type { Notification } from 'expo-notifications';

import { currentAppState } from '@/platform/appState';
import { isIos } from '@/platform/system';
import { whenIdle } from '@/platform/whenIdle';

export type PushNotification = {
  /** It arrived, or was tapped, while the app was in front. */
  foreground: boolean;
  /** The user tapped it. */
  userInteraction: boolean;
  title?: string;
  message?: string;
  data?: Record<string, unknown>;
};

export type PushHandlers = {
  /** Of the messaging service. Without one the text is empty. */
  onToken: (token: string) => void;
  onNotification: (notification: PushNotification) => void;
  onError: (error: Error) => void;
};

export type LocalNotification = Pick<PushNotification, 'title' | 'message' | 'data'>;

type Trigger = { type?: string; payload?: Record<string, unknown> } | null;

const isLocal = ({ request }: Notification) => (request.trigger as Trigger)?.type !== 'push';

/** What the service has sent beside the text: Android has it with the content, iOS with the trigger. */
function contentOf({ request: { content, trigger } }: Notification): LocalNotification {
  const { aps: _, ...sent } = (trigger as Trigger)?.payload ?? {};
  return { title: content.title ?? undefined, message: content.body ?? undefined, data: { ...sent, ...content.data } };
}

/** Asks for the permission; hands on the phone's token and each notification, also the one that opened the app. */
export function configurePush({ onToken, onNotification, onError }: PushHandlers): () => void {
  const subscriptions: { remove: () => void }[] = [];
  let isOver = false;

  async function start() {
    await whenIdle();
    const push = await import('expo-notifications');
    if (isOver) return;
    // What arrives in front of the user is posted again by the app: the system shows only that copy.
    push.setNotificationHandler({
      handleNotification: async notification => {
        const isShown = isLocal(notification);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: false,
        };
      },
    });
    const tell = (notification: Notification, userInteraction: boolean) =>
      onNotification({
        foreground: currentAppState() === 'active',
        userInteraction,
        ...contentOf(notification),
      });
    const openedApp = push.getLastNotificationResponse();
    if (openedApp) {
      push.clearLastNotificationResponse();
      tell(openedApp.notification, true);
    }
    subscriptions.push(
      push.addNotificationReceivedListener(notification => tell(notification, false)),
      push.addNotificationResponseReceivedListener(response => {
        if (response.notification.request.identifier === openedApp?.notification.request.identifier) return;
        push.clearLastNotificationResponse();
        tell(response.notification, true);
      }),
    );

    await push.requestPermissionsAsync();
    if (isOver) return;
    // The service sends through the messaging service alone, from where nothing reaches an iPhone's own token.
    if (isIos) return onToken('');
    const { data } = await push.getDevicePushTokenAsync();
    if (isOver) return;
    onToken(String(data));
    subscriptions.push(push.addPushTokenListener(changed => onToken(String(changed.data))));
  }

  start().catch(onError);
  return () => {
    isOver = true;
    subscriptions.forEach(subscription => subscription.remove());
  };
}

/** A phone that refuses one of these two keeps nobody waiting, so neither rejects. */
export async function postLocalNotification({ title, message, data }: LocalNotification): Promise<void> {
  const { scheduleNotificationAsync } = await import('expo-notifications');
  const content = { title, body: message, data, sound: true };
  await scheduleNotificationAsync({ content, trigger: null }).catch(() => undefined);
}

/** Takes the number off the app's icon. */
export async function clearBadge(): Promise<void> {
  const { getBadgeCountAsync, setBadgeCountAsync } = await import('expo-notifications');
  const count = await getBadgeCountAsync().catch(() => 0);
  if (count > 0) await setBadgeCountAsync(0).catch(() => undefined);
}

/** They tell of the parent who has just signed out. */
export async function clearNotifications(): Promise<void> {
  const { dismissAllNotificationsAsync } = await import('expo-notifications');
  await dismissAllNotificationsAsync().catch(() => undefined);
}

/** `importance` is on Android's scale, from 0 for none to 5 for the highest. */
export type PushChannel = { id: string; description: string; importance: number; showBadge: boolean };

export async function createPushChannel({ id, description, importance, showBadge }: PushChannel): Promise<void> {
  if (isIos) return;
  await whenIdle();
  const { AndroidImportance, setNotificationChannelAsync } = await import('expo-notifications');
  const scale = AndroidImportance.NONE + importance;
  await setNotificationChannelAsync(id, { name: id, description, importance: scale, showBadge });
}
