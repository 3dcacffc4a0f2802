export const NotificationKind = {
  invitePatient: 4,
  inviteParent: 13,
  villagerAccepted: 15,
  announcement: 26,
  updateMilestone: 27,
} as const;

export interface Notification {
  id: string;
  userId: string;
  kind: number;
  title: string;
  text: string;
  metadata: string | null;
  isSeen: boolean;
  createdAt: string;
}

export interface NotificationPreferences {
  id: string;
  userId: string;
  enableAllSmsNotifications: boolean;
  enableAllWebNotifications: boolean;
  willReceiveWebNotifications: boolean;
  notificationTimeLocalHours: string;
  userTimezone: string;
  behaviourJournalNotificationDays: boolean[];
}

/** An e-mail or text message that a real service would have sent */
export interface SentMessage {
  by: 'email' | 'sms';
  to: string;
  subject: string;
  text: string;
  link?: string;
  code?: string;
  at: string;
}
