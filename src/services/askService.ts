import { authorizationHeader } from '@/services/authorizationHeader';
import { requestTexts } from '@/services/requestTexts';

/** Long enough for the worst connection; after it the parent gets an answer instead of a loader. */
const REQUEST_TIMEOUT = 60_000;

type Request = Pick<RequestInit, 'method' | 'body'> & { headers?: Record<string, string> };

/** The JSON that the service answers, under the parent's own name. */
export async function askService(address: string, { headers, ...request }: Request = {}): Promise<unknown> {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), REQUEST_TIMEOUT);
  const call = { ...request, headers: { ...headers, ...(await authorizationHeader()) }, signal: aborter.signal };
  try {
    const answer = await fetch(address, call).catch(() => {
      throw new Error(requestTexts.unreachable);
    });
    return await answer.json().catch(() => {
      throw new Error(requestTexts.unusable);
    });
  } catch (error) {
    throw aborter.signal.aborted ? new Error(requestTexts.late) : error;
  } finally {
    clearTimeout(timer);
  }
}
