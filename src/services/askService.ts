import { forOneParent } from '@/services/authorizationHeader';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** Long enough for the worst connection; after it the parent gets an answer instead of a loader. */
const REQUEST_TIMEOUT = 60_000;

const refusalListeners = new Set<() => void>();

/** Told whenever the service has refused a request, whichever it was. */
export function listenToRefusals(listener: () => void): () => void {
  refusalListeners.add(listener);
  return () => void refusalListeners.delete(listener);
}

const isRefusal = (reply: unknown) => Boolean((reply as { errors?: readonly unknown[] } | null)?.errors?.length);

type Request = Pick<RequestInit, 'method' | 'body'> & { headers?: Record<string, string> };

/** The JSON that the service answers, under the parent's own name. */
export const askService = (address: string, request: Request = {}): Promise<unknown> =>
  forOneParent(authorization => send(address, request, authorization));

async function send(address: string, { headers, ...request }: Request, authorization: Record<string, string>) {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), REQUEST_TIMEOUT);
  const call = { ...request, headers: { ...headers, ...authorization }, signal: aborter.signal };
  try {
    const answer = await fetch(address, call).catch(() => {
      throw lost(requestTexts.unreachable);
    });
    const reply: unknown = await answer.json().catch(() => {
      throw lost(requestTexts.unusable);
    });
    if (!answer.ok || isRefusal(reply)) refusalListeners.forEach(tell => tell());
    return reply;
  } catch (error) {
    throw aborter.signal.aborted ? lost(requestTexts.late) : error;
  } finally {
    clearTimeout(timer);
  }
}
