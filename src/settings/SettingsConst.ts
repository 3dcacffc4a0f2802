export const SettingsConst = {
  FAQS: 'FAQs',
  FORGOT_PASSWORD: 'Forgot Password',
  TELL_A_FRIEND: 'Tell a Friend',
  LOGOUT: 'Log Out',
} as const;

/** Titles of the headers. */
export const SettingNavigationConst = {
  SETTINGS: 'SETTINGS',
  FAQs: 'FAQs',
  PRIVACY: 'Privacy',
  PROFILE: 'Profile',
  FORGOT_PASSWORD: 'Forgot Password',
} as const;
