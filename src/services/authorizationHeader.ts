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

/**
 * Settles as the work does, but never after a log-out, be it with an answer or a failure: whoever waits would put it
 * into the home of the next parent.
 */
export async function forOneParent<Answer>(
  work: (authorization: Record<string, string>) => Promise<Answer>,
): Promise<Answer> {
  const authorization = await authorizationHeader();
  return work(authorization).finally(async () => {
    const now = await authorizationHeader();
    const isOver = authorization.Authorization && authorization.Authorization !== now.Authorization;
    if (isOver) await new Promise(() => undefined);
  });
}
