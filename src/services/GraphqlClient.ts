import type { GraphQLTaggedNode, MutationParameters, OperationType } from 'relay-runtime';

import { showAlert } from '@/platform/alert';
import { nextReading, stampAnswer } from '@/services/answerTimes';
import { failureOf, lost, type Outcome, ServiceError } from '@/services/outcome';
import type { Fields } from '@/services/recordStore';
import { requestTexts } from '@/services/requestTexts';

/** The library behind the client is only loaded for the first request, which takes a connection in a browser. */
const recordStore = () =>
  import('@/services/recordStore').catch(() => {
    throw lost(requestTexts.unreachable);
  });

/** For who can use a part of the answer: what came, and what the service has refused. Fails as `fetchQuery` does. */
export async function fetchFields<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
): Promise<Fields<Q['response']>> {
  const { runQuery } = await recordStore();
  const asked = nextReading();
  const answer = await runQuery<Q>(query, variables);
  stampAnswer(answer.data, asked);
  return answer;
}

/** Fails with a `Failure`, also when the service has refused a field: null always means that there is nothing. */
export async function fetchQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
): Promise<Q['response']> {
  const { data, refused } = await fetchFields<Q>(query, variables);
  const missing = Object.keys(refused).find(field => data[field as keyof Q['response']] == null);
  if (missing) throw new ServiceError(refused[missing as keyof Q['response']]!);
  return data;
}

type WithInput = MutationParameters & { variables: { input: unknown } };

/** For who goes on with the outcome of a mutation. Never fails: the outcome says what went wrong. */
export async function sendMutation2<M extends MutationParameters>(
  mutation: GraphQLTaggedNode,
  variables: M['variables'],
): Promise<Outcome<M['response']>> {
  return recordStore().then(
    ({ runMutation }) => runMutation<M>(mutation, variables),
    error => ({ failure: failureOf(error) }),
  );
}

/** The same for a mutation that takes `input`. */
export const sendMutation = <M extends WithInput>(mutation: GraphQLTaggedNode, input: M['variables']['input']) =>
  sendMutation2<M>(mutation, { input } as M['variables']);

type Callbacks<M extends MutationParameters> = {
  mutation: GraphQLTaggedNode;
  onSuccess: (data: M['response']) => void;
  /** `fromService`: the service has refused; otherwise it is not known whether the request arrived. */
  onFailure?: (message: string, fromService: boolean) => void;
};

/** Exactly one of the two callbacks runs, whatever becomes of the request; then the promise resolves. */
export async function mutateBase<M extends MutationParameters>({
  mutation,
  variables,
  onSuccess,
  onFailure,
}: Callbacks<M> & { variables: M['variables'] }): Promise<void> {
  const { data, failure } = await sendMutation2<M>(mutation, variables);
  if (!failure) {
    onSuccess(data);
  } else if (onFailure) {
    onFailure(failure.message, failure.fromService);
  } else if (failure.fromService) {
    showAlert(failure.message);
  }
}

export const mutate2 = mutateBase;

export function mutate<M extends WithInput>({
  input,
  ...rest
}: Callbacks<M> & { input: M['variables']['input'] }): Promise<void> {
  return mutateBase<M>({ ...rest, variables: { input } as M['variables'] });
}
