import { useEffect, useEffectEvent, useState } from 'react';

import invitationQuery, {
  type AddAnotherChildInvitationQuery,
  type AddAnotherChildInvitationQuery$data,
} from '@/onboarding/operations/__generated__/AddAnotherChildInvitationQuery.graphql';
import updateRelationMutation, {
  type AddAnotherChildUpdateRelationMutation,
} from '@/onboarding/operations/__generated__/AddAnotherChildUpdateRelationMutation.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery, mutate } from '@/services/GraphqlClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { whilePatient } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

type Invitation = NonNullable<AddAnotherChildInvitationQuery$data['invitation']>;

/** A caregiver who followed an invitation still has to say who they are to the child. */
export function useInvitedRelation() {
  const currentUser = useStoreState(state => state.currentUser);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  const [open, setOpen] = useState(false);
  const [relation, setRelation] = useState<number | null>(null);
  const [invitation, setInvitation] = useState<Invitation | null>();
  const id = currentUser?.caregiver_invitation_id;

  const fetchInvitation = async () => {
    if (!id) return;
    setInvitation(undefined);
    const reading = fetchQuery<AddAnotherChildInvitationQuery>(invitationQuery, { id }).then(
      answer => answer.invitation && setInvitation(answer.invitation),
      () => undefined,
    );
    await whilePatient(reading);
    // The parent may try again or go on; should it still come, it shows.
    setInvitation(former => former ?? null);
  };

  const askForRelation = useEffectEvent(() => {
    if (!id) return;
    setOpen(true);
    void fetchInvitation();
  });
  useEffect(() => askForRelation(), [currentUser]);

  const { press: updateRelation, busy } = usePress(() =>
    mutate<AddAnotherChildUpdateRelationMutation>({
      mutation: updateRelationMutation,
      input: { childId: invitation?.child?.id, relation },
      onSuccess: () => {
        fetchCurrentUser();
        setOpen(false);
      },
      onFailure: message => showAlert('Error', message),
    }),
  );

  return {
    open,
    close: () => setOpen(false),
    /** Undefined while it is on its way, null when it can't be had. */
    invitation,
    fetchInvitation: () => void fetchInvitation(),
    relation,
    setRelation,
    updateRelation,
    busy,
  };
}
