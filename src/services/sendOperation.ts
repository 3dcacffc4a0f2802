import type { ConcreteRequest, GraphQLResponse, GraphQLTaggedNode, RequestParameters, Variables } from 'relay-runtime';

import { config } from '@/common/config';
import { createShared } from '@/common/createShared';
import { askService } from '@/services/askService';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** Forgotten at a log-out: the next parent must not get the answers of the one before. */
const ahead = createShared<Readonly<Record<string, Promise<GraphQLResponse> | undefined>>>({});

const FRESH = 3000;

async function post({ text }: RequestParameters, variables: Variables): Promise<GraphQLResponse> {
  const answer = await askService(config.graphqlAddress, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query: text, variables }),
  });
  const { data, errors } = (answer ?? {}) as { data?: unknown; errors?: readonly unknown[] };
  if (!data && !errors?.length) throw lost(requestTexts.unusable);
  return answer as GraphQLResponse;
}

/** Asks before the screen that needs the answer is there; the first to send the same query gets it. */
export function sendAhead(query: GraphQLTaggedNode): void {
  const { params } = query as ConcreteRequest;
  const answer = post(params, {});
  ahead.set({ ...ahead.get(), [params.name]: answer });
  const forget = () => ahead.get()[params.name] === answer && ahead.set({ ...ahead.get(), [params.name]: undefined });
  // Whoever asks later wants to know how things are then.
  answer.catch(() => undefined).finally(() => setTimeout(forget, FRESH));
}

export function sendOperation(operation: RequestParameters, variables: Variables): Promise<GraphQLResponse> {
  const answer = ahead.get()[operation.name];
  if (answer) ahead.set({ ...ahead.get(), [operation.name]: undefined });
  return answer ?? post(operation, variables);
}
