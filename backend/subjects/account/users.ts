/*
 * Finds and creates users and guards the form of their addresses and passwords. freeEmail and
 * longEnough either return a value fit to be stored or throw, so callers can use them in place.
 * Passwords are hashed here, in newUser and setPassword, so callers pass plain text.
 */
import { newId, type State } from '../../records/state';
import { AuthenticationMethod, UserRole, type User } from '../../records/users';
import type { Context } from '../context';
import { hashPassword } from './passwords';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;

export function userByEmail(email: string | null | undefined, state: State): User | undefined {
  const wanted = email?.trim().toLowerCase();
  // Only the wanted address is normalised, so stored ones must already be trimmed and in lower
  // case, as freeEmail returns them.
  return state.users.find(user => user.email === wanted);
}

/** The address as it is kept; refused when it is none or belongs to an account */
export function freeEmail(email: string | null | undefined, state: State): string {
  const address = email?.trim().toLowerCase() ?? '';
  if (!EMAIL.test(address)) throw new Error('Please enter a valid email.');
  if (userByEmail(address, state)) throw new Error('An account with this email already exists.');
  return address;
}

/** `password` comes as plain text */
export function newUser(state: State, given: Partial<User> & Pick<User, 'email' | 'password'>): User {
  // The given values override the defaults, and the password comes last so that its hash replaces
  // the plain text.
  const user: User = {
    id: newId(state, 'UserType'),
    firstName: '',
    lastName: '',
    role: UserRole.parent,
    phone: null,
    countryCode: null,
    zipcode: null,
    race: null,
    isPhoneVerified: false,
    authenticationMethod: AuthenticationMethod.noActivation,
    pin: null,
    pinFailures: 0,
    deviceIds: [],
    showRatingPopup: false,
    ratingPopupShown: false,
    showTellAFriendPopup: false,
    securityPopupShownCount: 0,
    securityPopupToShowDate: null,
    isShowClinicalTeam: true,
    hasSeenMchatVideo: false,
    hasSeenMchatrfVideo: false,
    hasSeenSwycVideo: false,
    hasSeenAsqVideo: false,
    ...given,
    password: hashPassword(given.password),
  };
  state.users.push(user);
  return user;
}

/** Ends every other session of the user: whoever knew the old password is out */
export function setPassword(user: User, password: string | undefined, context: Context): void {
  // A password that is too short throws here, before any session has ended. Without a token in the
  // context no session matches, and all those of the user end.
  user.password = hashPassword(longEnough(password));
  context.state.sessions = context.state.sessions.filter(
    session => session.userId !== user.id || session.token === context.token,
  );
}

export function longEnough(password: string | undefined): string {
  if (!password || password.length < 8) throw new Error('Password should be minimum 8 characters');
  return password;
}
