/**
 * Holds the wording of the settings page, and separately that of the screen headers, as literal
 * types. Some texts stand in both, such as 'Report a Problem', so changing a row leaves its header
 * as it was.
 */
export const SettingsConst = {
  PROFILE: 'Profile',
  MILESTONES_REMINDER: 'Milestones Reminder',
  PUSH_NOTIFICATION: 'Push Notifications',
  CRITICAL_NOTIFICATIONS: 'Critical Notifications',
  SMS_TEXT: 'SMS Text',
  FAQS: 'FAQs',
  REQUEST_A_FEATURE: 'Request a Feature',
  REPORT_A_PROBLEM: 'Report a Problem',
  DELETE_ACCOUNT: 'Delete Account',
  LOGOUT: 'Log Out',
  TELL_A_FRIEND: 'Tell a Friend',
  TIME: 'Time',
  FREQUENCY: 'Frequency',
} as const;

/** Titles of the headers. */
export const SettingNavigationConst = {
  SETTINGS: 'SETTINGS',
  FAQs: 'FAQs',
  REPORTAPROBLEM: 'Report a Problem',
  REQUEST_A_FEATURE: 'Request a Feature',
  PRIVACY: 'Privacy',
  PROFILE: 'Profile',
  FORGOT_PASSWORD: 'Forgot Password',
} as const;
