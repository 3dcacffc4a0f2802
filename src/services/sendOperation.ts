import type { ConcreteRequest, GraphQLResponse, GraphQLTaggedNode, RequestParameters, Variables } from 'relay-runtime';

import { config } from '@/common/config';
import { askService } from '@/services/askService';
import { requestTexts } from '@/services/requestTexts';

const ahead = new Map<string, Promise<GraphQLResponse>>();

async function post({ text }: RequestParameters, variables: Variables): Promise<GraphQLResponse> {
  const answer = await askService(config.graphqlAddress, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query: text, variables }),
  });
  const { data, errors } = (answer ?? {}) as { data?: unknown; errors?: readonly unknown[] };
  if (!data && !errors?.length) throw new Error(requestTexts.unusable);
  return answer as GraphQLResponse;
}

/** Asks before the screen that needs the answer is there; the first to send the same query gets it. */
export function sendAhead(query: GraphQLTaggedNode): void {
  const { params } = query as ConcreteRequest;
  const answer = post(params, {});
  answer.catch(() => undefined);
  ahead.set(params.name, answer);
}

export function sendOperation(operation: RequestParameters, variables: Variables): Promise<GraphQLResponse> {
  const answer = ahead.get(operation.name);
  ahead.delete(operation.name);
  return answer ?? post(operation, variables);
}
