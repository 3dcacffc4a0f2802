/*
 * Holds plain wording in one object that the compiler treats as read-only. Part of the privacy
 * group is taken from the shared PRIVACY constants, so a change there shows here too; the rest is
 * written out in place.
 */
import { PRIVACY } from '@/common/Constants';

/** The texts of the screen-lock settings and the PIN pad. */
export const lockTexts = {
  privacy: {
    statement: PRIVACY.PRIVACYSTATEMENT,
    screenLock: PRIVACY.SCREENLOCK,
    pin: { heading: 'Create a four digit PIN', subtitle: PRIVACY.PIN.subtitle },
    updatePin: 'Update PIN',
    confirmed: 'Changes confirmed',
    save: 'Save Changes',
  },
  create: {
    heading: 'Please create a pin',
    info: 'This PIN will be used to access your account for each session.',
  },
  validate: {
    heading: 'Enter 4-digit PIN',
    info: 'To protect your privacy and rights under HIPAA, Rarerodud Vadezo requires that you enter your four digit PIN to access your account for each session.',
  },
  // A function, since the count is known only after a failure; failedAttempts(2) starts with "2".
  failedAttempts: (count: number) => `${count} Failed PIN attempt`,
  notSaved: 'Your PIN couldn’t be saved. Please try again.',
  tooMany: { title: 'Oops!!', message: 'Too many wrong attempts' },
  forgotPin: 'Forgot pin?',
  logout: {
    text: 'Ensure your child is developing on schedule',
    button: 'Logout',
    back: 'Enter Pin',
  },
} as const;
