import { daycareTexts as texts } from '@/caregivers/invitations/daycareTexts';
import { invitationGone } from '@/caregivers/invitations/invitationStatus';
import { useInvitedChild } from '@/caregivers/invitations/useInvitedChild';
import getInviteUserDetails, {
  type apiDayCareParentInviteAuthQuery,
} from '@/caregivers/operations/__generated__/apiDayCareParentInviteAuthQuery.graphql';
import queryDRC, {
  type apiDayCareParentInviteDRCQuery,
} from '@/caregivers/operations/__generated__/apiDayCareParentInviteDRCQuery.graphql';
import declineDaycareInviteMutation, {
  type apiDeclineParentInviteMutation,
} from '@/caregivers/operations/__generated__/apiDeclineParentInviteMutation.graphql';
import daycareInviteMutation, {
  type apiParentInviteAuthMutation,
} from '@/caregivers/operations/__generated__/apiParentInviteAuthMutation.graphql';
import { showAlert } from '@/platform/alert';
import { whenNoneLeaves } from '@/platform/layerTurns';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { gone, type Outcome } from '@/services/outcome';
import { useLoaded } from '@/store/useLoaded';
import { usePress } from '@/store/usePress';

async function fetchInvitation(id: string) {
  const { parentInvitation } = await fetchQuery<apiDayCareParentInviteAuthQuery>(getInviteUserDetails, { id });
  if (!parentInvitation) throw gone(invitationGone);
  return parentInvitation;
}

/** The document in which the daycare says what it may do with the child's record */
export const fetchConsent = async (id: string) =>
  (await fetchQuery<apiDayCareParentInviteDRCQuery>(queryDRC, { id })).getDrcHtmlForDaycare;

type Sheet = { onClose: () => void; onCloseRefresh: () => void };
type Terms = { isScreeningPermitted: boolean; dataReleaseConsentForDaycare: boolean };

/** A daycare's invitation with its consent document, and the two answers to it. */
export function useDaycareInvitation(id: string, { onClose, onCloseRefresh }: Sheet) {
  const { data: invitation, failure, reload } = useLoaded(() => fetchInvitation(id), { key: id });
  const { data: consent } = useLoaded(() => fetchConsent(id), { key: id });
  const child = useInvitedChild(invitation?.child?.id);

  const isDone = (outcome: Outcome<unknown>) => {
    if (!outcome.failure) return true;
    showAlert(outcome.failure.message);
    // It may have been answered from another phone, or by this very request.
    reload();
    return false;
  };

  const showAlertPopUp = () =>
    showAlert(
      texts.thanks,
      texts.joined(invitation?.invitee?.firstName ?? '', invitation?.child?.firstName ?? ''),
      [
        { text: texts.ok, onPress: child.select },
        { text: texts.seeDetails, onPress: () => child.openCareCircle('Daycare') },
      ],
      { cancelable: false },
    );

  const accept = usePress(
    async (terms: Terms) => {
      const input = { id, ...terms };
      if (!isDone(await sendMutation<apiParentInviteAuthMutation>(daycareInviteMutation, input))) return;
      if (child.isKnown) {
        onCloseRefresh();
        whenNoneLeaves(showAlertPopUp);
      } else {
        onClose();
        child.goHome();
      }
    },
    { loader: 'progress' },
  );
  const decline = usePress(
    async () => {
      const input = { invitationId: id };
      const outcome = await sendMutation<apiDeclineParentInviteMutation>(declineDaycareInviteMutation, input);
      if (isDone(outcome)) onCloseRefresh();
    },
    { loader: 'progress' },
  );

  return {
    invitation,
    failure,
    reload,
    /** Undefined until it has come */
    consent,
    onAcceptInvite: accept.press,
    onDeclineInvite: decline.press,
  };
}
