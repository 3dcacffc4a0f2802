/*
 * Sends a new or changed child to the service and gives the result back as data or failure. An
 * update first reads the current record, lets the caller build the input from it, then sends that.
 * Both ways end in `taken`, which brings the two answers into one shape.
 */
import { CHILD_TEXTS } from '@/child/form/childTexts';
import addChildMutation, {
  type APIsChildAddChildMutation,
  type CreateChildInput,
} from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import editChildMutation, {
  type APIsChildEditChildMutation,
  type UpdateChildInput,
} from '@/child/operations/__generated__/APIsChildEditChildMutation.graphql';
import { readChild } from '@/child/saving/readChild';
import type { Child, UploadTarget } from '@/common/types';
import { sendMutation } from '@/services/GraphqlClient';
import { failureOf, gone, type Outcome } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

export type SavedChild = { child: Child; targets?: readonly UploadTarget[] | null };

type Payload = { child?: Child | null; fileUploadData?: UploadTarget[] | null } | null | undefined;

/**
 * An answer without a child is a failure even though the request itself went through, so callers
 * can rely on `data.child`.
 */
function taken(payload: Payload): Outcome<SavedChild> {
  if (payload?.child) return { data: { child: payload.child, targets: payload.fileUploadData } };
  return { failure: { message: requestTexts.unusable, fromService: false } };
}

export async function createChild(input: CreateChildInput): Promise<Outcome<SavedChild>> {
  const { data, failure } = await sendMutation<APIsChildAddChildMutation>(addChildMutation, input);
  return failure ? { failure } : taken(data.createChild);
}

/** Saving replaces the whole record, so the change is made to the child as the service has it now. */
export async function updateChild(id: string, change: (now: Child) => UpdateChildInput): Promise<Outcome<SavedChild>> {
  // readChild and `change` can throw, while sendMutation also returns failures; either way the
  // caller gets an Outcome.
  try {
    const now = await readChild(id);
    // Without a record no input can be built, so nothing is sent.
    if (!now) return { failure: gone(CHILD_TEXTS.closed) };
    const { data, failure } = await sendMutation<APIsChildEditChildMutation>(editChildMutation, change(now));
    return failure ? { failure } : taken(data.updateChild);
  } catch (error) {
    return { failure: failureOf(error) };
  }
}
