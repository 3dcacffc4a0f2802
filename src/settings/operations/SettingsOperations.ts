/*
 * Declares the operations for the profile, the notification preferences and the password.
 */
import { graphql } from '@/services/graphql';

/**
 * The input type's name has to match the service's schema letter for letter, so its spelling can't
 * be changed here alone.
 */
export const updateProfileMutation = graphql`
  mutation apiUpdateProfileMutation($input: UpdateProfleInput!) {
    updateProfile(input: $input) {
      user {
        id
        email
        username
        firstName
        lastName
        countryCode
        races
        isPhoneVerified
      }
    }
  }
`;

export const query = graphql`
  query apiQuery {
    notificationPreferences {
      id
      enableAllSmsNotifications
      enableAllWebNotifications
      notificationTimeLocalHours
      userTimezone
      behaviourJournalNotificationDays
      willReceiveWebNotifications
    }
  }
`;

/**
 * Selects the same fields as the query above, so a save answers with the full set of preferences;
 * a field added to one belongs in the other too.
 */
export const notificationMutation = graphql`
  mutation apiMutation($input: NotificationPreferencesMutationInput!) {
    notificationPreferences(input: $input) {
      notificationPreferences {
        id
        enableAllSmsNotifications
        enableAllWebNotifications
        notificationTimeLocalHours
        userTimezone
        behaviourJournalNotificationDays
        willReceiveWebNotifications
      }
    }
  }
`;

export const changePasswordMutation = graphql`
  mutation apiChangePasswordMutation($input: ChangePasswordInput!) {
    changePassword(input: $input) {
      user {
        id
      }
    }
  }
`;
