import * as SecureStore from 'expo-secure-store';

import { storage } from '@/platform/storage';

/** Not carried over to another phone by a backup. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/**
 * The iOS keychain outlives the app. So a value counts only together with a mark in the app's own storage,
 * which goes with the app: after a new install nobody is signed in as the phone's former user.
 */
const markOf = (key: string) => `${key}.isProtected`;

export async function getProtected(key: string): Promise<string | null> {
  return (await storage.getItem(markOf(key))) ? SecureStore.getItemAsync(key, options) : null;
}

export async function setProtected(key: string, text: string): Promise<void> {
  await SecureStore.setItemAsync(key, text, options);
  await storage.setItem(markOf(key), 'true');
}

export async function removeProtected(key: string): Promise<void> {
  await storage.removeItem(markOf(key));
  await SecureStore.deleteItemAsync(key, options);
}
