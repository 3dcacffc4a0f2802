import type { PermissionKind, PermissionStatus } from '@/platform/permissions';
import { BROWSER_PHONE_KEY } from '@/platform/storageKeys';

/**
 * What the phone would answer, for a browser. A person sets it in the console, a test before the page loads:
 *   localStorage.phone = '{"biometry":"none","photoLibrary":"limited","camera":"blocked"}'
 * Permissions take any PermissionStatus; one that is "denied" is asked for in the page when it is needed.
 */
type BrowserPhone = {
  biometry: 'FaceID' | 'TouchID' | 'none';
  /** A calm thumb taps once, so nothing has to wait for its second tap. */
  thumb: 'tired' | 'calm';
} & Record<PermissionKind, PermissionStatus>;

const usual: BrowserPhone = {
  biometry: 'TouchID',
  thumb: 'tired',
  photoLibrary: 'granted',
  camera: 'granted',
  microphone: 'granted',
  notifications: 'denied',
};

export function readBrowserPhone(): BrowserPhone {
  try {
    return { ...usual, ...JSON.parse(localStorage.getItem(BROWSER_PHONE_KEY) ?? '{}') };
  } catch {
    return usual;
  }
}

export function changeBrowserPhone(change: Partial<BrowserPhone>): void {
  localStorage.setItem(BROWSER_PHONE_KEY, JSON.stringify({ ...readBrowserPhone(), ...change }));
}
