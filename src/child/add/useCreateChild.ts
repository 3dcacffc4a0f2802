import { useRef } from 'react';

import type { CreateChildInput } from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import { createChild, type SavedChild } from '@/child/saving/saveChild';
import { failureOf, type Outcome } from '@/services/outcome';
import { fetchChildren } from '@/store/fetchChildren';

async function findChild({ firstName, lastName, dob }: CreateChildInput) {
  const children = await fetchChildren();
  return children.find(
    child => child.firstName === firstName && (child.lastName ?? '') === lastName && child.dob === dob,
  );
}

/**
 * Creates a child once. When the answer got lost, the next try first looks whether the child is there: nobody
 * wants to find the same baby twice.
 */
export function useCreateChild(): (input: CreateChildInput) => Promise<Outcome<SavedChild>> {
  const mayExist = useRef(false);

  return async input => {
    if (mayExist.current) {
      try {
        const existing = await findChild(input);
        if (existing) return { data: { child: existing } };
      } catch (error) {
        return { failure: failureOf(error) };
      }
    }
    const outcome = await createChild(input);
    mayExist.current = outcome.failure?.fromService === false;
    return outcome;
  };
}
