/*
 * Keeps texts in AsyncStorage under typed keys, and picks out by key what is unsent or may be
 * cleared.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { isKeyOfApp, isUnsentKey, type StorageKey } from '@/platform/storageKeys';

/** Texts that the app keeps on the device. */
export const storage = {
  getItem: (key: StorageKey): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: StorageKey, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: StorageKey): Promise<void> => AsyncStorage.removeItem(key),
  multiSet: (pairs: [key: StorageKey, text: string][]): Promise<void> => AsyncStorage.multiSet(pairs),
  multiRemove: (keys: StorageKey[]): Promise<void> => AsyncStorage.multiRemove(keys),

  unsentKeys: async (): Promise<StorageKey[]> => (await AsyncStorage.getAllKeys()).filter(isUnsentKey),

  // Without an argument every key of the app goes; with isUnsentKey, say, the unsent records stay.
  // Keys that isKeyOfApp refuses, such as "referral", stay either way.
  async clear(isSpared: (key: string) => boolean = () => false): Promise<void> {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter(key => isKeyOfApp(key) && !isSpared(key)));
  },
};
