import type { GraphQLTaggedNode, MutationParameters, OperationType } from 'relay-runtime';

import { showAlert } from '@/platform/alert';
import { nextReading, stampAnswer } from '@/services/answerTimes';
import { type Failure, failureOf, type Outcome, ServiceError } from '@/services/outcome';
import { sendOperation, type ServiceErrors } from '@/services/sendOperation';

const refusal = (errors: ServiceErrors): Failure => ({
  message: errors.map(error => error.message).join('; '),
  fromService: true,
});

/** `refused`: why a field, or a part of it, is missing. One that is null without a word of the service is empty. */
type Fields<Response> = { data: Response; refused: { [Field in keyof Response]?: Failure } };

function refusedFields(data: object, errors: ServiceErrors): Record<string, Failure> {
  const refused: Record<string, Failure> = {};
  for (const [field, value] of Object.entries(data)) {
    // An error without a place speaks for all that is missing.
    const own = errors.filter(({ path }) => (path?.length ? path[0] === field : value == null));
    if (own.length > 0) refused[field] = refusal(own);
  }
  return refused;
}

/** For who can use a part of the answer: what came, and what the service has refused. Fails as `fetchQuery` does. */
export async function fetchFields<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
): Promise<Fields<Q['response']>> {
  const asked = nextReading();
  const { data, errors } = await sendOperation(query, variables);
  if (!data) throw new ServiceError(refusal(errors ?? []));
  stampAnswer(data, asked);
  return { data, refused: refusedFields(data, errors ?? []) } as Fields<Q['response']>;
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
  try {
    const { data, errors } = await sendOperation(mutation, variables);
    return errors?.length ? { failure: refusal(errors) } : { data: data as M['response'] };
  } catch (error) {
    return { failure: failureOf(error) };
  }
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
