/*
 * The records about a person who signs in, and the numbers for their role and way of signing in.
 * `User` is the centre: sessions, one-time codes and onboarding answers point to it by `userId`.
 * Nothing here enforces those links, so code that removes a user has to deal with the records that
 * name it.
 */
import type { Day } from './children';

export const AuthenticationMethod = { none: 0, pin: 1, biometric: 2, noActivation: 3 } as const;

export const UserRole = { parent: 1, daycare: 2, physician: 3 } as const;

export interface User {
  id: string;
  email: string;
  /** salt and scrypt hash, see account/passwords.ts */
  password: string;
  firstName: string;
  lastName: string;
  role: number;
  phone: string | null;
  countryCode: string | null;
  zipcode: string | null;
  race: number | null;
  isPhoneVerified: boolean;
  /**
   * A value of `AuthenticationMethod`, though the type lets any number through.
   */
  authenticationMethod: number;
  /** hashed as a password */
  pin: string | null;
  pinFailures: number;
  deviceIds: string[];
  showRatingPopup: boolean;
  ratingPopupShown: boolean;
  showTellAFriendPopup: boolean;
  securityPopupShownCount: number;
  securityPopupToShowDate: Day | null;
  isShowClinicalTeam: boolean;
  hasSeenMchatVideo: boolean;
  hasSeenMchatrfVideo: boolean;
  hasSeenSwycVideo: boolean;
  hasSeenAsqVideo: boolean;
}

export interface Session {
  token: string;
  userId: string;
}

/** Proves an e-mail address or a phone number, once */
export interface OneTimeCode {
  id: string;
  userId: string;
  /**
   * Keeps codes for different ends apart, so that a lookup can match the purpose as well as the
   * digits.
   */
  purpose: 'deleteAccount' | 'verifyPhone' | 'resetPassword';
  code: string;
  phone: string | null;
  countryCode: string | null;
  failures: number;
  createdAt: string;
}

export interface OnboardingAnswer {
  id: string;
  userId: string;
  screenName: string;
  question: string | null;
  answer: string | null;
  isSkip: boolean;
  sequence: number | null;
}
