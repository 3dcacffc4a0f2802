import { askVendor, hasVendor } from '@/platform/vendor';

export type RemoteConfig = Record<string, { _value: string }>;

/** The values as they are now; rejects when they can't be fetched. */
export async function fetchRemoteConfig(): Promise<RemoteConfig> {
  const values = hasVendor ? await askVendor<Record<string, unknown>>('remote-config') : {};
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, { _value: String(value) }]));
}
