import { AUTH_TOKEN, SESSION_TIMEOUT } from '@/common/Constants';
import { isEmpty } from '@/common/utils/text';
import { getProtected, removeProtected, setProtected } from '@/platform/protectedStore';
import { storage } from '@/platform/storage';
import { isUnsentKey, type StorageKey } from '@/platform/storageKeys';

/** The token is the one value that opens the family's record, so phones keep it in their protected store. */
const isSecret = (key: StorageKey) => key === AUTH_TOKEN;

/** Of a parent who is being signed out: no longer on the phone, still good for the last requests. */
let leavingToken: string | null = null;

const removeToken = () => {
  leavingToken = null;
  return removeProtected(AUTH_TOKEN);
};

/** Values go in as JSON text and come out as that text: readers decode it. Nothing here reports a failure. */
export const LocalStorage = {
  setData(key: StorageKey, value: unknown): void {
    try {
      const text = JSON.stringify(value);
      if (text === undefined) return;
      if (isSecret(key)) leavingToken = null;
      (isSecret(key) ? setProtected(key, text) : storage.setItem(key, text)).catch(() => undefined);
    } catch {
      // A value without a JSON form leaves the earlier one in place.
    }
  },

  async getData(key: StorageKey): Promise<string | null | undefined> {
    try {
      return await (isSecret(key) ? (leavingToken ?? getProtected(key)) : storage.getItem(key));
    } catch {
      return undefined;
    }
  },

  async removeData(key: StorageKey): Promise<void> {
    await (isSecret(key) ? removeToken() : storage.removeItem(key)).catch(() => undefined);
  },

  /** `keepsUnsent`: what the service doesn't have yet stays, for the same parent's return. */
  async clearAllData({ keepsUnsent = false } = {}): Promise<void> {
    const isSpared = (key: string) => keepsUnsent && (key === 'owner' || isUnsentKey(key));
    await Promise.all([storage.clear(isSpared).catch(() => undefined), removeToken().catch(() => undefined)]);
  },

  /** From here on the next start finds nobody signed in. Fails when the phone doesn't let go of the token. */
  async takeTokenOffPhone(): Promise<void> {
    leavingToken = await getProtected(AUTH_TOKEN);
    await removeProtected(AUTH_TOKEN);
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
