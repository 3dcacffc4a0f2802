import { isWebAddress } from '@/platform/address';
import type { InAppBrowserSettings } from '@/platform/browser';
import { openSystemLink } from '@/platform/system';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  return true;
}

/** The page gets a tab of its own, and the app doesn't wait for it. */
export async function openInAppBrowser(url: string, _settings?: InAppBrowserSettings): Promise<void> {
  if (!isWebAddress(url)) throw new Error('This link can’t be opened.');
  await openSystemLink(url);
}
