import { AUTH_TOKEN, SESSION_TIMEOUT } from '@/common/Constants';
import { isEmpty } from '@/common/utils/text';
import { getProtected, removeProtected, setProtected } from '@/platform/protectedStore';
import { storage } from '@/platform/storage';
import { isUnsentKey, type StorageKey } from '@/platform/storageKeys';

/** The token is the one value that opens the family's record, so phones keep it in their protected store. */
const isSecret = (key: StorageKey) => key === AUTH_TOKEN;

/** Values go in as JSON text and come out as that text: readers decode it. Nothing here reports a failure. */
export const LocalStorage = {
  setData(key: StorageKey, value: unknown): void {
    try {
      const text = JSON.stringify(value);
      if (text === undefined) return;
      (isSecret(key) ? setProtected(key, text) : storage.setItem(key, text)).catch(() => undefined);
    } catch {
      // A value without a JSON form leaves the earlier one in place.
    }
  },

  async getData(key: StorageKey): Promise<string | null | undefined> {
    try {
      return await (isSecret(key) ? getProtected(key) : storage.getItem(key));
    } catch {
      return undefined;
    }
  },

  async removeData(key: StorageKey): Promise<void> {
    await (isSecret(key) ? removeProtected(key) : storage.removeItem(key)).catch(() => undefined);
  },

  /** `keepsUnsent`: what the service doesn't have yet stays, for the same parent's return. */
  async clearAllData({ keepsUnsent = false } = {}): Promise<void> {
    const isSpared = (key: string) => keepsUnsent && (key === 'owner' || isUnsentKey(key));
    await Promise.all([
      storage.clear(isSpared).catch(() => undefined),
      removeProtected(AUTH_TOKEN).catch(() => undefined),
    ]);
  },

  async getAuthToken(): Promise<boolean> {
    return !isEmpty(await LocalStorage.getData(AUTH_TOKEN));
  },

  onLogin(token: string): void {
    LocalStorage.setData(AUTH_TOKEN, token);
  },

  onLogout(): void {
    void LocalStorage.removeData(AUTH_TOKEN);
    void LocalStorage.removeData(SESSION_TIMEOUT);
  },
};
