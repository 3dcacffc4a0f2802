/*
 * Asks the vendor service about this platform and app version; a build without a vendor address
 * sends nothing and gets a plain no.
 */
import { deviceInfo, isIos } from '@/platform/system';
import { askVendor, hasVendor } from '@/platform/vendor';

export type VersionAnswer = { isNeeded: boolean; latestVersion?: string; storeUrl?: string };

/** Whether the store's version must replace this one. */
export async function checkVersion(): Promise<VersionAnswer> {
  if (!hasVendor) return { isNeeded: false };
  // In a browser isIos is false, so it asks as android.
  const platform = isIos ? 'ios' : 'android';
  return askVendor<VersionAnswer>('version-check', { platform, version: deviceInfo().appVersion });
}
