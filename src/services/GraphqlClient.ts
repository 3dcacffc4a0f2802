import type { GraphQLTaggedNode, MutationParameters, OperationType } from 'relay-runtime';

import { showAlert } from '@/platform/alert';
import { nextMoment, stampAnswer } from '@/services/answerTimes';
import type { Outcome } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** The library behind the client is only loaded for the first request, which takes a connection in a browser. */
const recordStore = () =>
  import('@/services/recordStore').catch(() => {
    throw new Error(requestTexts.unreachable);
  });

/**
 * Fails with a `Failure`: an error that also says whether the service itself has refused. What it refuses only in part
 * is given without that part, unless the answer is needed `isWhole`.
 */
export async function fetchQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
  { isWhole = false } = {},
): Promise<Q['response']> {
  const { runQuery } = await recordStore();
  const asked = nextMoment();
  const answer = await runQuery<Q>(query, variables, isWhole);
  stampAnswer(answer, asked);
  return answer;
}

type WithInput = MutationParameters & { variables: { input: unknown } };

/** For who goes on with the outcome of a mutation. Never fails: the outcome says what went wrong. */
export async function sendMutation2<M extends MutationParameters>(
  mutation: GraphQLTaggedNode,
  variables: M['variables'],
): Promise<Outcome<M['response']>> {
  return recordStore().then(
    ({ runMutation }) => runMutation<M>(mutation, variables),
    (error: Error) => ({ failure: { message: error.message, fromService: false } }),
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
