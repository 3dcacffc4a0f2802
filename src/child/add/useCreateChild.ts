import { useRef } from 'react';

import type { CreateChildInput } from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import { createChild, NotSaved, type SavedChild } from '@/child/saving/saveChild';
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
export function useCreateChild(): (input: CreateChildInput) => Promise<SavedChild> {
  const mayExist = useRef(false);

  return async input => {
    if (mayExist.current) {
      const existing = await findChild(input);
      mayExist.current = false;
      if (existing) return { child: existing };
    }
    try {
      return await createChild(input);
    } catch (error) {
      mayExist.current = error instanceof NotSaved && !error.isRefused;
      throw error;
    }
  };
}
