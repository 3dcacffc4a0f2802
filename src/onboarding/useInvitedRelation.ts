/*
 * Asks an invited caregiver for their relation to the child and saves it. The invitation id of the
 * current user starts the loading of the invitation and sets open; the relation comes in through
 * setRelation, and updateRelation sends it with the child's id from the invitation.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import invitationQuery, {
  type AddAnotherChildInvitationQuery,
} from '@/onboarding/operations/__generated__/AddAnotherChildInvitationQuery.graphql';
import updateRelationMutation, {
  type AddAnotherChildUpdateRelationMutation,
} from '@/onboarding/operations/__generated__/AddAnotherChildUpdateRelationMutation.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery, mutate } from '@/services/GraphqlClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useLoaded } from '@/store/useLoaded';
import { usePress } from '@/store/usePress';

/**
 * Without an id no request is made. Both ways of having no invitation give null, which leaves
 * undefined to mean that loading isn't over.
 */
async function fetchInvitation(id?: string | null) {
  if (!id) return null;
  const { invitation } = await fetchQuery<AddAnotherChildInvitationQuery>(invitationQuery, { id });
  return invitation ?? null;
}

/** A caregiver who followed an invitation still has to say who they are to the child. */
export function useInvitedRelation() {
  const currentUser = useStoreState(state => state.currentUser);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  const [open, setOpen] = useState(false);
  const [relation, setRelation] = useState<number | null>(null);
  const id = currentUser?.caregiver_invitation_id;
  const { data: invitation, failure, reload } = useLoaded(() => fetchInvitation(id), { key: id });

  const askForRelation = useEffectEvent(() => {
    if (id) setOpen(true);
  });
  // Runs for each new currentUser and not just for a new id, so a user fetched again who still
  // carries an invitation opens this once more after close.
  useEffect(() => askForRelation(), [currentUser]);

  // Needs the invitation loaded and a relation set before the press, as both go into the input
  // unchecked.
  const { press: updateRelation, busy } = usePress(() =>
    mutate<AddAnotherChildUpdateRelationMutation>({
      mutation: updateRelationMutation,
      input: { childId: invitation?.child?.id, relation },
      onSuccess: () => {
        fetchCurrentUser();
        setOpen(false);
      },
      // open and relation stay as they are, so the same choice can be sent again.
      onFailure: message => showAlert('Error', message),
    }),
  );

  return {
    open,
    close: () => setOpen(false),
    /** Undefined while it isn't there yet, null where it no longer exists */
    invitation,
    failure,
    reload,
    relation,
    setRelation,
    updateRelation,
    busy,
  };
}
