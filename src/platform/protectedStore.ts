import * as SecureStore from 'expo-secure-store';

import { storage } from '@/platform/storage';
import type { StorageKey } from '@/platform/storageKeys';

/** Not carried over to another phone by a backup. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/**
 * The iOS keychain outlives the app. So a value counts only together with a mark in the app's own storage,
 * which goes with the app: after a new install nobody is signed in as the phone's former user.
 */
const markOf = (key: StorageKey) => `${key}.isProtected` as const;

/** The system takes its time to encrypt: the request that follows a log-in must not miss the token. */
const known = new Map<string, string | null>();

export async function getProtected(key: StorageKey): Promise<string | null> {
  if (!known.has(key)) {
    const stored = (await storage.getItem(markOf(key))) ? await SecureStore.getItemAsync(key, options) : null;
    if (!known.has(key)) known.set(key, stored);
  }
  return known.get(key) ?? null;
}

export async function setProtected(key: StorageKey, text: string): Promise<void> {
  known.set(key, text);
  await SecureStore.setItemAsync(key, text, options);
  await storage.setItem(markOf(key), 'true');
}

export async function removeProtected(key: StorageKey): Promise<void> {
  known.set(key, null);
  await storage.removeItem(markOf(key));
  await SecureStore.deleteItemAsync(key, options);
}
