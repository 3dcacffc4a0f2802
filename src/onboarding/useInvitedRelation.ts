import { useEffect, useEffectEvent, useState } from 'react';

import { isEmpty } from '@/common/utils/text';
import invitationQuery, {
  type AddAnotherChildInvitationQuery,
  type AddAnotherChildInvitationQuery$data,
} from '@/onboarding/operations/__generated__/AddAnotherChildInvitationQuery.graphql';
import updateRelationMutation, {
  type AddAnotherChildUpdateRelationMutation,
} from '@/onboarding/operations/__generated__/AddAnotherChildUpdateRelationMutation.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery, mutate } from '@/services/GraphqlClient';
import { type Failure, failureOf, lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { whilePatient } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

type Answer = { invitation?: AddAnotherChildInvitationQuery$data['invitation']; failure?: Failure };

/** A caregiver who followed an invitation still has to say who they are to the child. */
export function useInvitedRelation() {
  const currentUser = useStoreState(state => state.currentUser);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  const [open, setOpen] = useState(false);
  const [relation, setRelation] = useState<number | null>(null);
  const [{ invitation, failure }, setAnswer] = useState<Answer>({});
  const id = currentUser?.caregiver_invitation_id;

  const fetchInvitation = async () => {
    if (!id) return;
    setAnswer({});
    const keep = (answer: Answer) => setAnswer(former => (former.invitation ? former : answer));
    const reading = fetchQuery<AddAnotherChildInvitationQuery>(invitationQuery, { id }).then(
      answer => keep({ invitation: answer.invitation ?? null }),
      error => keep({ failure: failureOf(error) }),
    );
    await whilePatient(reading);
    // The parent may try again or go on; should it still come, it shows.
    setAnswer(former => (isEmpty(former) ? { failure: lost(requestTexts.late) } : former));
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
    /** Undefined while it is on its way or has failed to come, null where it no longer exists */
    invitation,
    failure,
    fetchInvitation: () => void fetchInvitation(),
    relation,
    setRelation,
    updateRelation,
    busy,
  };
}
