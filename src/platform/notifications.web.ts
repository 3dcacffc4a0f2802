import type { LocalNotification, PushChannel, PushHandlers, PushNotification } from '@/platform/notifications';
import { Colors } from '@/theme/Colors';

let handlers: PushHandlers | undefined;

/**
 * No push service reaches a browser. A person or a test sends a notification with
 *   window.dispatchEvent(new CustomEvent('push', { detail: { title, message, data, userInteraction } }))
 */
function onPush(event: Event) {
  const detail = (event as CustomEvent<Partial<PushNotification>>).detail;
  handlers?.onNotification({ foreground: !document.hidden, userInteraction: false, ...detail });
}

/** The permission is asked for where the app explains it, not over its first screen. */
export function configurePush(given: PushHandlers): () => void {
  handlers = given;
  window.addEventListener('push', onPush);
  given.onToken('browser');
  return () => {
    if (handlers !== given) return;
    handlers = undefined;
    window.removeEventListener('push', onPush);
  };
}

/** A banner at the upper edge, gone after some seconds; a press on it counts as a tap on a notification. */
export async function postLocalNotification({ title, message, data }: LocalNotification): Promise<void> {
  const banner = document.createElement('div');
  banner.role = 'status';
  const button = document.createElement('button');
  button.type = 'button';
  button.textContent = [title, message].filter(Boolean).join('\n');
  button.style.cssText = `
    position: fixed; z-index: 10000; top: 12px; left: 50%; width: min(360px, calc(100vw - 24px));
    transform: translateX(-50%); padding: 14px 18px; border: 0; border-radius: 16px; text-align: left;
    white-space: pre-line; cursor: pointer; background: ${Colors.white}; color: ${Colors.textPrimary};
    font: 15px/1.4 Inter-Regular, system-ui, sans-serif; box-shadow: 0 6px 24px ${Colors.semiTransparent};`;
  button.onclick = () => {
    banner.remove();
    handlers?.onNotification({ foreground: true, userInteraction: true, title, message, data });
  };
  document.body.append(banner);
  // Screen readers read out what is added to a status that is already there.
  banner.append(button);
  setTimeout(() => banner.remove(), 6000);
}

export async function clearBadge(): Promise<void> {}

export async function clearNotifications(): Promise<void> {}

export async function createPushChannel(_channel: PushChannel): Promise<void> {}
