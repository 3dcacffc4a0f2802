import { graphql } from '@/services/graphql';

/** A clinic's invitation to share a child's record; without an id the one that still waits for an answer. */
export const getClinicsInvitation = graphql`
  query apiClinicsInvitationQuery($id: ID) {
    patientInvitation(patientInvitationId: $id) {
      id
      parentsFirstName
      parentsLastName
      patientsFirstName
      patientsLastName
      status
      dob
      physician {
        id
        firstName
      }
      child {
        id
        firstName
      }
      invitee {
        id
        firstName
      }
      invitedUser {
        id
        firstName
      }
      clinic {
        name
        clinicLogoUrl
        id
      }
    }
  }
`;

export const acceptClinicsInvitation = graphql`
  mutation apiAcceptPatientInvitationMutation($input: AcceptPatientInviteInput!) {
    acceptPatientInvitation(input: $input) {
      clientMutationId
    }
  }
`;

/** Daycares that have taken part in a child's record and ask for more about the child. */
export const pendingDaycareInvitationQuery = graphql`
  query apiHomePendingDaycareInvitationQuery {
    pendingDaycareInvitations {
      id
      child {
        id
        firstName
        lastName
      }
      sentByError
    }
  }
`;
