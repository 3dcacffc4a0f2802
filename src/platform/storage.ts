import AsyncStorage from '@react-native-async-storage/async-storage';

import { isKeyOfApp } from '@/platform/storageKeys';

/** Texts that the app keeps on the device. */
export const storage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  multiSet: (pairs: [key: string, text: string][]): Promise<void> => AsyncStorage.multiSet(pairs),
  multiRemove: (keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys),

  async clear(): Promise<void> {
    await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isKeyOfApp));
  },
};
