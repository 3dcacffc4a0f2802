import { askVendor, hasVendor } from '@/platform/vendor';

export type RemoteConfig = Record<string, { _value: string }>;

/** The first screen waits for the values, which only choose its look. */
const PATIENCE = 1500;

/** The values as they are now; rejects when they can't be fetched in time. */
export async function fetchRemoteConfig(): Promise<RemoteConfig> {
  const values = hasVendor ? await askVendor<Record<string, unknown>>('remote-config', {}, PATIENCE) : {};
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, { _value: String(value) }]));
}
