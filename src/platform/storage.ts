import AsyncStorage from '@react-native-async-storage/async-storage';

import { isKeyOfApp, type StorageKey } from '@/platform/storageKeys';

/** Texts that the app keeps on the device. */
export const storage = {
  getItem: (key: StorageKey): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: StorageKey, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: StorageKey): Promise<void> => AsyncStorage.removeItem(key),
  multiSet: (pairs: [key: StorageKey, text: string][]): Promise<void> => AsyncStorage.multiSet(pairs),
  multiRemove: (keys: StorageKey[]): Promise<void> => AsyncStorage.multiRemove(keys),

  async clear(): Promise<void> {
    await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isKeyOfApp));
  },
};
