import { isKeyOfApp } from '@/platform/storageKeys';

export const storage = {
  getItem: async (key: string): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: string, text: string): Promise<void> => localStorage.setItem(key, text),
  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),

  async multiSet(pairs: [key: string, text: string][]): Promise<void> {
    pairs.forEach(([key, text]) => localStorage.setItem(key, text));
  },

  async multiRemove(keys: string[]): Promise<void> {
    keys.forEach(key => localStorage.removeItem(key));
  },

  async clear(): Promise<void> {
    Object.keys(localStorage)
      .filter(isKeyOfApp)
      .forEach(key => localStorage.removeItem(key));
  },
};
