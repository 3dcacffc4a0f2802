import type { ConcreteRequest, GraphQLTaggedNode, Variables } from 'relay-runtime';

import { config } from '@/common/config';
import { createShared } from '@/common/createShared';
import { askService } from '@/services/askService';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

export type ServiceErrors = ReadonlyArray<{ message: string; path?: readonly unknown[] }>;
/** Without `data`, the service has refused everything. */
export type Answer = { data: object | null; errors?: ServiceErrors | null };

/** Forgotten at a log-out: the next parent must not get the answers of the one before. */
const ahead = createShared<Readonly<Record<string, Promise<Answer> | undefined>>>({});

const FRESH = 3000;

async function post({ operation, params }: ConcreteRequest, given: Variables): Promise<Answer> {
  // The service refuses a variable that the operation doesn't declare.
  const variables = Object.fromEntries(
    operation.argumentDefinitions.map(({ name, defaultValue }) => [name, given[name] ?? defaultValue]),
  );
  const answer = (await askService(config.graphqlAddress, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query: params.text, variables }),
  })) as Answer | null;
  if (!answer?.data && !answer?.errors?.length) throw lost(requestTexts.unusable);
  return answer;
}

/** Asks before the screen that needs the answer is there; the first to send the same query gets it. */
export function sendAhead(query: GraphQLTaggedNode): void {
  const { name } = (query as ConcreteRequest).params;
  const answer = post(query as ConcreteRequest, {});
  ahead.set({ ...ahead.get(), [name]: answer });
  const forget = () => ahead.get()[name] === answer && ahead.set({ ...ahead.get(), [name]: undefined });
  // Whoever asks later wants to know how things are then.
  answer.catch(() => undefined).finally(() => setTimeout(forget, FRESH));
}

export function sendOperation(operation: GraphQLTaggedNode, variables: Variables): Promise<Answer> {
  const { name } = (operation as ConcreteRequest).params;
  const answer = ahead.get()[name];
  if (answer) ahead.set({ ...ahead.get(), [name]: undefined });
  return answer ?? post(operation as ConcreteRequest, variables);
}
