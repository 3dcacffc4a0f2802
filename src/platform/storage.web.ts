import { isKeyOfApp, type StorageKey } from '@/platform/storageKeys';

export const storage = {
  getItem: async (key: StorageKey): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: StorageKey, text: string): Promise<void> => localStorage.setItem(key, text),
  removeItem: async (key: StorageKey): Promise<void> => localStorage.removeItem(key),

  async multiSet(pairs: [key: StorageKey, text: string][]): Promise<void> {
    pairs.forEach(([key, text]) => localStorage.setItem(key, text));
  },

  async multiRemove(keys: StorageKey[]): Promise<void> {
    keys.forEach(key => localStorage.removeItem(key));
  },

  async clear(): Promise<void> {
    Object.keys(localStorage)
      .filter(isKeyOfApp)
      .forEach(key => localStorage.removeItem(key));
  },
};
