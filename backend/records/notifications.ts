/**
 * The numbers by which notifications are told apart, and the shapes of the records about reaching
 * a user. A notification and a set of preferences each name their user by `userId`. Sent messages
 * are kept as records of their own, with no id. The state holds a list for each of the three
 * shapes, empty at the start.
 */
export const NotificationKind = {
  journal: 1,
  eisRecommendation: 2,
  inviteVillager: 3,
  invitePatient: 4,
  patientFeedback: 5,
  takeAssessment: 6,
  systemNotification: 7,
  retakeAssessment: 8,
  missingMilestones: 9,
  invitePhysician: 10,
  caretakerAddedJournal: 11,
  missingMilestonesAfterBirthday: 12,
  inviteParent: 13,
  takeMchatAssessment: 14,
  villagerAccepted: 15,
  unreviewedNotificationsDaycare: 16,
  invitationFromDaycareError: 17,
  requestDaycare: 18,
  daycareAddedAssessment: 19,
  swycAssessmentReview: 20,
  studentDeleted: 21,
  clinicalHistory: 22,
  parentCompletedAssessment: 23,
  reminderToTakeAapScreening: 24,
  wcvNotesShared: 25,
  announcement: 26,
  updateMilestone: 27,
  milestoneDetected: 28,
  highlightReel: 29,
  futureUpdate: 30,
  requestAppointment: 31,
  swycReminderStart: 32,
  swycReminderEnd: 33,
  mchatReminderStart: 34,
  mchatReminderEnd: 35,
  productManagerNotification: 36,
  swycReminder3Days: 37,
} as const;

export interface Notification {
  id: string;
  userId: string;
  /** of whom it tells; it goes with the child */
  childId: string | null;
  /**
   * Typed as a plain number, so the compiler doesn't tie it to `NotificationKind`: take it from
   * there by name.
   */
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
  /**
   * The type fixes no length, so code that reads it by position must allow for a missing entry.
   */
  behaviourJournalNotificationDays: boolean[];
}

/** An e-mail or text message that a real service would have sent */
export interface SentMessage {
  /** whose doing it was; null without a sign-in */
  userId: string | null;
  by: 'email' | 'sms';
  to: string;
  subject: string;
  text: string;
  link?: string;
  code?: string;
  at: string;
}
