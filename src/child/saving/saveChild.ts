import type { GraphQLTaggedNode, MutationParameters } from 'relay-runtime';

import type { APIsChildAddChildMutation, CreateChildInput } from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import type { APIsChildEditChildMutation, UpdateChildInput } from '@/child/operations/__generated__/APIsChildEditChildMutation.graphql';
import { addChildMutation, editChildMutation } from '@/child/operations/ChildAPIs';
import type { Child, UploadTarget } from '@/common/types';
import { mutate } from '@/services/GraphqlClient';
import { requestTexts } from '@/services/requestTexts';

export type SavedChild = { child: Child; targets?: readonly UploadTarget[] | null };

export class NotSaved extends Error {
  constructor(
    message: string,
    /** Otherwise the child may have been saved, and only the answer was lost. */
    readonly isRefused: boolean,
  ) {
    super(message);
  }
}

type Payload = { child?: Child | null; fileUploadData?: UploadTarget[] | null } | null | undefined;

function send<M extends MutationParameters & { variables: { input: unknown } }>(
  mutation: GraphQLTaggedNode,
  input: M['variables']['input'],
  payloadOf: (answer: M['response']) => Payload,
): Promise<SavedChild> {
  return new Promise((resolve, reject) => {
    void mutate<M>({
      mutation,
      input,
      onSuccess: answer => {
        const payload = payloadOf(answer);
        if (payload?.child) resolve({ child: payload.child, targets: payload.fileUploadData });
        else reject(new NotSaved(requestTexts.unusable, false));
      },
      onFailure: (message, isRefused) => reject(new NotSaved(message, isRefused)),
    });
  });
}

export const createChild = (input: CreateChildInput) =>
  send<APIsChildAddChildMutation>(addChildMutation, input, answer => answer.createChild);

export const updateChild = (input: UpdateChildInput) =>
  send<APIsChildEditChildMutation>(editChildMutation, input, answer => answer.updateChild);
