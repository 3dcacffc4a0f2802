/*
 * Works out the next full record from the stored one and a single change, and leaves its inputs
 * untouched. A time is taken over as given, while switches and days become the opposite of what
 * was seen. Everything else comes from the stored record, so a stale screen can't undo other
 * changes.
 */
import { NOTIFICATION_TYPE } from '@/common/Constants';
import { Enums } from '@/common/Enums';

export type NotificationPreferences = {
  enableAllSmsNotifications: boolean;
  enableAllWebNotifications: boolean;
  /** The milestone reminder. */
  journalWebNotifications: boolean;
  /** "HH:mm:ss" */
  notificationTimeLocalHours: string;
  userTimezone: string;
  /** By the values of `Enums.WeekDay`. */
  behaviourJournalNotificationDays: boolean[];
};

export type PreferenceChange =
  | { name: typeof NOTIFICATION_TYPE.TIME; value: string }
  | { name: typeof NOTIFICATION_TYPE.ACTIVEDAYS; value: number }
  | { name: Exclude<keyof typeof NOTIFICATION_TYPE, 'TIME' | 'ACTIVEDAYS'> };

const { CHOICE_LIST: week } = Enums.WeekDay;

/** `seen` is what the parent had before their eyes: a press on a switch that looked off means on. */
export function changeNotificationPreferences(
  stored: NotificationPreferences,
  change: PreferenceChange,
  seen = stored,
): NotificationPreferences {
  switch (change.name) {
    case 'TIME':
      return { ...stored, notificationTimeLocalHours: change.value };
    case 'ACTIVEDAYS': {
      // Makes a new list with an entry for each weekday: an empty list and a press on 2 give
      // false, false, true and four more false. Entries are placed by list order but flipped by
      // value, so CHOICE_LIST has to run in the order of its values, from 0.
      const days = week.map(({ value }) => stored.behaviourJournalNotificationDays[value] ?? false);
      days[change.value] = !seen.behaviourJournalNotificationDays[change.value];
      return { ...stored, behaviourJournalNotificationDays: days };
    }
    case 'JOURNALINGNOTIFICATIONS':
      return { ...stored, journalWebNotifications: !seen.journalWebNotifications };
    case 'SMSNOTIFICATIONS':
      return { ...stored, enableAllSmsNotifications: !seen.enableAllSmsNotifications };
    case 'CRITICALPUSHNOTIFCATIONS':
      return { ...stored, enableAllWebNotifications: !seen.enableAllWebNotifications };
  }
}
