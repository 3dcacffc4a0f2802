import {
  commitMutation,
  createOperationDescriptor,
  Environment,
  getRequest,
  Network,
  RecordSource,
  Store,
  type GraphQLResponse,
  type GraphQLTaggedNode,
  type MutationParameters,
  type OperationType,
  type RequestParameters,
  type Variables,
} from 'relay-runtime';

import { config } from '@/common/config';
import { AUTH_TOKEN } from '@/common/Constants';
import { showAlert } from '@/platform/alert';
import { LocalStorage } from '@/services/LocalStorage';

/** Long enough for the worst connection; after it the parent gets an answer instead of a loader. */
const REQUEST_TIMEOUT = 60_000;

export async function authorizationHeader(): Promise<Record<string, string>> {
  const stored = await LocalStorage.getData(AUTH_TOKEN);
  if (!stored) return {};
  try {
    return { Authorization: `JWT ${JSON.parse(stored)}` };
  } catch {
    return {};
  }
}

async function request(operation: RequestParameters, variables: Variables): Promise<GraphQLResponse> {
  const headers = { 'Content-Type': 'application/json', ...(await authorizationHeader()) };
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), REQUEST_TIMEOUT);
  try {
    const answer = await fetch(config.graphqlAddress, {
      method: 'POST',
      headers,
      body: JSON.stringify({ query: operation.text, variables }),
      signal: aborter.signal,
    });
    return await answer.json();
  } catch (error) {
    throw aborter.signal.aborted ? new Error('The service did not answer in time.') : error;
  } finally {
    clearTimeout(timer);
  }
}

const environment = new Environment({
  network: Network.create(request),
  store: new Store(new RecordSource()),
});

/** Nothing subscribes to the record store, so records are let go once an answer has been read. */
function release(operation: ReturnType<typeof createOperationDescriptor>) {
  environment.retain(operation).dispose();
}

type ServiceErrors = ReadonlyArray<{ message: string }>;

const joined = (errors: ServiceErrors) => errors.map(error => error.message).join('; ');

/** An answer without data arrives as a failure that still carries the service's own messages. */
function failureMessage(error: Error): { message: string; fromService: boolean } {
  const errors = (error as Error & { source?: { errors?: ServiceErrors | null } }).source?.errors;
  return errors?.length
    ? { message: joined(errors), fromService: true }
    : { message: error.message, fromService: false };
}

/**
 * Always asks the service, one request a call: a reading that starts after a change must not
 * share the answer of one that started before it.
 */
export function fetchQuery<Q extends OperationType>(
  query: GraphQLTaggedNode,
  variables: Q['variables'] = {},
): Promise<Q['response']> {
  const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
  return new Promise((resolve, reject) => {
    environment.execute({ operation }).subscribe({
      next: () => resolve(environment.lookup(operation.fragment).data as Q['response']),
      error: (error: Error) => {
        release(operation);
        reject(new Error(failureMessage(error).message));
      },
      complete: () => {
        release(operation);
        reject(new Error('The service gave no answer.'));
      },
    });
  });
}

type Callbacks<M extends MutationParameters> = {
  mutation: GraphQLTaggedNode;
  onSuccess: (data: M['response']) => void;
  /** `fromService`: the service has refused; otherwise it is not known whether the request arrived. */
  onFailure?: (message: string, fromService: boolean) => void;
};

/** Exactly one of the two callbacks runs, whatever becomes of the request; then the promise resolves. */
export function mutateBase<M extends MutationParameters>({
  mutation,
  variables,
  onSuccess,
  onFailure,
}: Callbacks<M> & { variables: M['variables'] }): Promise<void> {
  return new Promise(resolve => {
    const fail = (message: string, fromService: boolean) => {
      resolve();
      if (onFailure) onFailure(message, fromService);
      else if (fromService) showAlert(message);
    };
    commitMutation<M>(environment, {
      mutation,
      variables,
      onCompleted: (data, errors) => {
        if (errors?.length) {
          fail(joined(errors), true);
        } else {
          resolve();
          onSuccess(data);
        }
      },
      onError: error => {
        const failure = failureMessage(error);
        fail(failure.message, failure.fromService);
      },
    });
  });
}

export const mutate2 = mutateBase;

export function mutate<M extends MutationParameters & { variables: { input: unknown } }>({
  input,
  ...rest
}: Callbacks<M> & { input: M['variables']['input'] }): Promise<void> {
  return mutateBase<M>({ ...rest, variables: { input } as M['variables'] });
}
