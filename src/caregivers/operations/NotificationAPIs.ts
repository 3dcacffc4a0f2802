/*
 * Defines the GraphQL operations for notifications and for the invitations of clinics and
 * daycares, which can be read, accepted or declined. The notification hooks import the generated
 * modules, named after the operations, so a changed operation name or field reaches them through
 * those modules.
 */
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

/**
 * GraphQL demands at least one field of an object, and `clientMutationId` fills that place here.
 * The answer says nothing about the invitation's new state.
 */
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

/**
 * `kind`, `metadata` and `text` decide what a press opens, `isSeen` the card's colour and
 * `createdAt` the list it belongs to. Dropping one of them breaks that step.
 */
export const queryNotifications = graphql`
  query apiNotificationQuery {
    notifications {
      id
      kind
      metadata
      isSeen
      text
      title
      createdAt
    }
  }
`;

/**
 * `notifCount` becomes the number on the bell after a notification is pressed.
 */
export const mutationNotificationUpdate = graphql`
  mutation apiNotificationMutation($input: UpdateNotificationInput!) {
    updateNotification(input: $input) {
      clientMutationId
      notifCount
    }
  }
`;

/**
 * Used for marking all as read and for clearing all; the input's `isReadAll` tells them apart.
 */
export const mutationNotificationAction = graphql`
  mutation apiNotificationActionMutation($input: MarkAllNotificationsInput!) {
    markAllNotifications(input: $input) {
      success
      notifCount
    }
  }
`;

/**
 * The number for the bell is called `count` here, not `notifCount` as in the two mutations above.
 */
export const mutationClearNotification = graphql`
  mutation apiNotificationClearMutation($input: ClearNotificationInput!) {
    clearNotification(input: $input) {
      success
      count
    }
  }
`;

export const daycareInviteMutation = graphql`
  mutation apiParentInviteAuthMutation($input: AcceptParentInviteInput!) {
    parentAcceptInvitation(input: $input) {
      clientMutationId
    }
  }
`;

/**
 * Unlike the clinic's query, this one can't be sent without an id.
 */
export const getInviteUserDetails = graphql`
  query apiDayCareParentInviteAuthQuery($id: ID!) {
    parentInvitation(id: $id) {
      id
      status
      child {
        id
        firstName
      }
      parent {
        id
      }
      invitee {
        firstName
        id
      }
    }
  }
`;

export const declineClinicsInvitation = graphql`
  mutation apiDeclinePatientInvitationMutation($input: DeclinePatientInvitationInput!) {
    declinePatientInvitation(input: $input) {
      clientMutationId
    }
  }
`;

/**
 * Has no subfields, so the whole document comes back as a single value.
 */
export const queryDRC = graphql`
  query apiDayCareParentInviteDRCQuery($id: ID!) {
    getDrcHtmlForDaycare(parentInvitationId: $id)
  }
`;

/**
 * Takes an input type of its own, separate from the one for declining a clinic.
 */
export const declineDaycareInviteMutation = graphql`
  mutation apiDeclineParentInviteMutation($input: DeclineParentInvitationInput!) {
    declineParentInvitation(input: $input) {
      clientMutationId
    }
  }
`;
