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

import type { Failure, Outcome } from '@/services/outcome';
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

type ServiceErrors = ReadonlyArray<{ message: string }>;

const refusal = (errors: ServiceErrors): Failure => ({
  message: errors.map(error => error.message).join('; '),
  fromService: true,
});

/** An answer without data arrives as an error that still carries the service's own messages. */
function failureOf(error: Error): Failure {
  const errors = (error as Error & { source?: { errors?: ServiceErrors | null } }).source?.errors;
  return errors?.length ? refusal(errors) : { message: error.message, fromService: false };
}

const errorOf = ({ message, fromService }: Failure) => Object.assign(new Error(message), { fromService });

/**
 * Always asks the service, one request a call: a reading that starts after a change must not
 * share the answer of one that started before it.
 */
export function runQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'],
  isWhole: boolean,
): Promise<Q['response']> {
  const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
  return new Promise((resolve, reject) => {
    environment.execute({ operation }).subscribe({
      next: answer => {
        const errors = isWhole && 'errors' in answer ? answer.errors : undefined;
        if (errors?.length) reject(errorOf(refusal(errors)));
        else resolve(environment.lookup(operation.fragment).data as Q['response']);
      },
      error: (error: Error) => {
        release(operation);
        reject(errorOf(failureOf(error)));
      },
      complete: () => {
        release(operation);
        reject(new Error(requestTexts.unusable));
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
      onError: error => resolve({ failure: failureOf(error) }),
    });
  });
}
