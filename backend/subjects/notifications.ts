/*
 * Gives signed-in users their own notifications and the settings for them. Lists and counts are
 * worked out from the shared state on each call, and a mutation changes that state before it
 * counts, so the number it returns already includes the change. Settings are created when first
 * asked for, which means that even a query may write to the state.
 */
import type { Notification, NotificationPreferences } from '../records/notifications';
import { newId, type State } from '../records/state';
import type { User } from '../records/users';
import { signedInUser, type Resolvers } from './context';

interface PreferencesInput {
  enableAllSmsNotifications?: boolean;
  enableAllWebNotifications?: boolean;
  journalWebNotifications?: boolean;
  notificationTimeLocalHours?: string;
  userTimezone?: string;
  behaviourJournalNotificationDays?: boolean[];
}

export const notifications: Resolvers = {
  Query: {
    notifications: (_, __, context) => newestFirst(signedInUser(context), context.state),
    notificationsCount: (_, __, context) => unread(signedInUser(context), context.state),
    notificationPreferences: (_, __, context) => preferencesOf(signedInUser(context), context.state),
  },

  Mutation: {
    updateNotification(_, { input }: { input: { notificationId: string; isSeen?: boolean } }, context) {
      const user = signedInUser(context);
      // Leaving isSeen out marks it as read; an explicit false makes it unread again.
      ownNotification(input.notificationId, user, context.state).isSeen = input.isSeen ?? true;
      return { notifCount: unread(user, context.state) };
    },

    /** Marks all as read, or clears them all */
    markAllNotifications(_, { input }: { input: { isReadAll?: boolean } }, context) {
      const { state } = context;
      const user = signedInUser(context);
      if (input.isReadAll) {
        // The list is new but holds the stored objects, so this changes the state itself.
        for (const notification of newestFirst(user, state)) notification.isSeen = true;
      } else {
        // A missing isReadAll ends here too and removes the user's notifications, while those of
        // other users stay.
        state.notifications = state.notifications.filter(({ userId }) => userId !== user.id);
      }
      return { success: true, notifCount: unread(user, state) };
    },

    clearNotification(_, { input }: { input: { id: string } }, context) {
      const { state } = context;
      const user = signedInUser(context);
      // Looked up first, so an id that is unknown or belongs to someone else throws before
      // anything is removed.
      const cleared = ownNotification(input.id, user, state);
      state.notifications = state.notifications.filter(other => other !== cleared);
      return { success: true, count: unread(user, state) };
    },

    notificationPreferences(_, { input }: { input: PreferencesInput }, context) {
      const preferences = preferencesOf(signedInUser(context), context.state);
      const { journalWebNotifications, ...rest } = input;
      // The input calls this setting journalWebNotifications, the stored record
      // willReceiveWebNotifications.
      const given = { ...rest, willReceiveWebNotifications: journalWebNotifications };
      for (const [name, value] of Object.entries(given)) {
        // Null and undefined leave a setting as it was, but false is stored: an input of {
        // enableAllSmsNotifications: null, journalWebNotifications: false } only turns
        // willReceiveWebNotifications off.
        if (value != null) Object.assign(preferences, { [name]: value });
      }
      return { notificationPreferences: preferences };
    },
  },

  NotificationType: {
    /** A page of the service gets its whole address */
    metadata: ({ metadata }: Notification, _, { address }) =>
      metadata?.startsWith('/pages/') ? address + metadata : metadata,
  },
};

/**
 * The filter makes a new array, so sorting it leaves the order in the state alone.
 */
function newestFirst(user: User, state: State): Notification[] {
  return state.notifications
    .filter(({ userId }) => userId === user.id)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));
}

function unread(user: User, state: State): number {
  return state.notifications.filter(({ userId, isSeen }) => userId === user.id && !isSeen).length;
}

function ownNotification(id: string, user: User, state: State): Notification {
  const notification = state.notifications.find(other => other.id === id && other.userId === user.id);
  if (!notification) throw new Error('This notification is no longer available.');
  return notification;
}

/**
 * Returns the stored record and not a copy; the mutation relies on this when it assigns to it.
 */
function preferencesOf(user: User, state: State): NotificationPreferences {
  let preferences = state.notificationPreferences.find(({ userId }) => userId === user.id);
  if (!preferences) {
    preferences = {
      id: newId(state, 'NotificationPreferencesType'),
      userId: user.id,
      enableAllSmsNotifications: false,
      enableAllWebNotifications: true,
      willReceiveWebNotifications: true,
      notificationTimeLocalHours: '19:00:00',
      userTimezone: 'America/New_York',
      behaviourJournalNotificationDays: [true, false, false, true, false, false, false],
    };
    state.notificationPreferences.push(preferences);
  }
  return preferences;
}
