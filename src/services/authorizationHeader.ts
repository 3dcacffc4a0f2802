import { AUTH_TOKEN } from '@/common/Constants';
import { LocalStorage } from '@/services/LocalStorage';

/** Read anew for every request, so that a sign-in or a log-out counts from the next one. */
export async function authorizationHeader(): Promise<Record<string, string>> {
  const stored = await LocalStorage.getData(AUTH_TOKEN);
  if (!stored) return {};
  try {
    return { Authorization: `JWT ${JSON.parse(stored)}` };
  } catch {
    return {};
  }
}
