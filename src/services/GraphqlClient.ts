import type { GraphQLTaggedNode, MutationParameters, OperationType } from 'relay-runtime';

import { showAlert } from '@/platform/alert';
import { requestTexts } from '@/services/requestTexts';

/** The library behind the client is only loaded for the first request, which takes a connection in a browser. */
const recordStore = () =>
  import('@/services/recordStore').catch(() => {
    throw new Error(requestTexts.unreachable);
  });

/** Fails with a `Failure`: an error that also says whether the service itself has refused. */
export async function fetchQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
): Promise<Q['response']> {
  const { runQuery } = await recordStore();
  return runQuery<Q>(query, variables);
}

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
  const result = await recordStore().then(
    ({ runMutation }) => runMutation<M>(mutation, variables),
    (error: Error) => ({ failure: { message: error.message, fromService: false } }),
  );
  if (!result.failure) {
    onSuccess(result.data);
  } else if (onFailure) {
    onFailure(result.failure.message, result.failure.fromService);
  } else if (result.failure.fromService) {
    showAlert(result.failure.message);
  }
}

export const mutate2 = mutateBase;

export function mutate<M extends MutationParameters & { variables: { input: unknown } }>({
  input,
  ...rest
}: Callbacks<M> & { input: M['variables']['input'] }): Promise<void> {
  return mutateBase<M>({ ...rest, variables: { input } as M['variables'] });
}
