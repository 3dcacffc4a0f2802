import { Enums } from '@/common/Enums';

const { INVITED, ACCEPTED, REJECTED } = Enums.InvitationStatus;

export const invitationGone = 'This invitation is no longer available.';

/** The main button below an invitation: it can be pressed while that is open, and then says what became of it. */
export function answerButton(accept: string, status?: number | null) {
  const label = status === ACCEPTED ? 'Invitation Accepted' : status === REJECTED ? 'Invitation Declined' : accept;
  return { label, isOpen: status === INVITED };
}
