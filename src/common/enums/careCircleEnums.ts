/*
 * Numbers and labels for the roles in a child's care circle and for the answers to invitations,
 * each set built by `choices`.
 */
import { choices } from './choices';

/**
 * Both invitation sets at the end of `careCircleEnums` are this one object, so a change here
 * reaches both.
 */
const answerToInvitation = choices({
  PENDING: [1, 'Pending'],
  ACCEPTED: [2, 'Accepted'],
  REJECTED: [3, 'Rejected'],
});

export const careCircleEnums = {
  VillagerKind: choices({
    CARE_TAKER: [1, 'Caregiver'],
    OBSERVER: [2, 'Observer'],
    PHYSICIAN: [3, 'Physician'],
    PARENT: [4, 'Parent/Guardian'],
    DAYCARE: [5, 'Daycare'],
    NANNY: [6, 'Nanny'],
    FAMILY: [7, 'Family & Friends'],
  }),
  InvitationStatus: choices({
    INVITED: [1, 'Invited'],
    ACCEPTED: [2, 'Accepted'],
    REJECTED: [3, 'Rejected'],
  }),
  ParentInvitationStatus: answerToInvitation,
  CareProviderInvitationStatus: answerToInvitation,
};
