import type { APIsChildAddChildMutation, CreateChildInput } from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import type { APIsChildEditChildMutation, UpdateChildInput } from '@/child/operations/__generated__/APIsChildEditChildMutation.graphql';
import { addChildMutation, editChildMutation } from '@/child/operations/ChildAPIs';
import type { Child, UploadTarget } from '@/common/types';
import { sendMutation } from '@/services/GraphqlClient';
import type { Outcome } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

export type SavedChild = { child: Child; targets?: readonly UploadTarget[] | null };

type Payload = { child?: Child | null; fileUploadData?: UploadTarget[] | null } | null | undefined;

function taken(payload: Payload): Outcome<SavedChild> {
  if (payload?.child) return { data: { child: payload.child, targets: payload.fileUploadData } };
  return { failure: { message: requestTexts.unusable, fromService: false } };
}

export async function createChild(input: CreateChildInput): Promise<Outcome<SavedChild>> {
  const { data, failure } = await sendMutation<APIsChildAddChildMutation>(addChildMutation, input);
  return failure ? { failure } : taken(data.createChild);
}

export async function updateChild(input: UpdateChildInput): Promise<Outcome<SavedChild>> {
  const { data, failure } = await sendMutation<APIsChildEditChildMutation>(editChildMutation, input);
  return failure ? { failure } : taken(data.updateChild);
}
