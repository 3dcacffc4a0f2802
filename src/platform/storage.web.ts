/*
 * Gives localStorage the same methods as the phone's storage. Being async, they turn its immediate
 * answers into promises, and an error such as a full store into a rejection.
 */
import { isKeyOfApp, isUnsentKey, type StorageKey } from '@/platform/storageKeys';

export const storage = {
  getItem: async (key: StorageKey): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: StorageKey, text: string): Promise<void> => localStorage.setItem(key, text),
  removeItem: async (key: StorageKey): Promise<void> => localStorage.removeItem(key),

  // Written one by one: if a pair fails, those before it stay.
  async multiSet(pairs: [key: StorageKey, text: string][]): Promise<void> {
    pairs.forEach(([key, text]) => localStorage.setItem(key, text));
  },

  async multiRemove(keys: StorageKey[]): Promise<void> {
    keys.forEach(key => localStorage.removeItem(key));
  },

  unsentKeys: async (): Promise<StorageKey[]> => Object.keys(localStorage).filter(isUnsentKey),

  async clear(isSpared: (key: string) => boolean = () => false): Promise<void> {
    // Object.keys makes a list of its own, so removing entries doesn't disturb the walk.
    Object.keys(localStorage)
      .filter(key => isKeyOfApp(key) && !isSpared(key))
      .forEach(key => localStorage.removeItem(key));
  },
};
