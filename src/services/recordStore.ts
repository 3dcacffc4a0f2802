import {
  commitMutation,
  createOperationDescriptor,
  Environment,
  getRequest,
  Network,
  RecordSource,
  Store,
  type GraphQLTaggedNode,
  type MutationParameters,
  type OperationType,
} from 'relay-runtime';

import { type Failure, failureOf, lost, type Outcome, ServiceError } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { sendOperation } from '@/services/sendOperation';

const environment = new Environment({
  network: Network.create(sendOperation),
  store: new Store(new RecordSource(), { gcReleaseBufferSize: 0 }),
});

/** Nothing subscribes to the record store, so records are let go once an answer has been read. */
function release(operation: ReturnType<typeof createOperationDescriptor>) {
  environment.retain(operation).dispose();
}

type ServiceErrors = ReadonlyArray<{ message: string; path?: readonly unknown[] }>;

const refusal = (errors: ServiceErrors): Failure => ({
  message: errors.map(error => error.message).join('; '),
  fromService: true,
});

/** An answer without data arrives as an error that still carries the service's own messages. */
function read(error: Error): Failure {
  const errors = (error as Error & { source?: { errors?: ServiceErrors | null } }).source?.errors;
  return errors?.length ? refusal(errors) : failureOf(error);
}

/** `refused`: why a field, or a part of it, is missing. One that is null without a word of the service is empty. */
export type Fields<Response> = { data: Response; refused: { [Field in keyof Response]?: Failure } };

function refusedFields(data: object, errors: ServiceErrors): Record<string, Failure> {
  const refused: Record<string, Failure> = {};
  for (const [field, value] of Object.entries(data)) {
    // An error without a place speaks for all that is missing.
    const own = errors.filter(({ path }) => (path?.length ? path[0] === field : value == null));
    if (own.length > 0) refused[field] = refusal(own);
  }
  return refused;
}

/**
 * Always asks the service, one request a call: a reading that starts after a change must not
 * share the answer of one that started before it.
 */
export function runQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'],
): Promise<Fields<Q['response']>> {
  const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
  return new Promise((resolve, reject) => {
    environment.execute({ operation }).subscribe({
      next: answer => {
        const data = environment.lookup(operation.fragment).data as object;
        const errors = ('errors' in answer && answer.errors) || [];
        resolve({ data, refused: refusedFields(data, errors) } as Fields<Q['response']>);
      },
      error: (error: Error) => {
        release(operation);
        reject(new ServiceError(read(error)));
      },
      complete: () => {
        release(operation);
        reject(lost(requestTexts.unusable));
      },
    });
  });
}

export function runMutation<M extends MutationParameters>(
  mutation: GraphQLTaggedNode,
  variables: M['variables'],
): Promise<Outcome<M['response']>> {
  return new Promise(resolve => {
    commitMutation<M>(environment, {
      mutation,
      variables,
      onCompleted: (data, errors) => resolve(errors?.length ? { failure: refusal(errors) } : { data }),
      onError: error => resolve({ failure: read(error) }),
    });
  });
}
