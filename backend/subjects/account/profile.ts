/*
 * Reads and changes what belongs to the signed-in user: the profile, the PIN, the devices and the
 * flags for popups and videos. The mutations change the user object of the context in place, so
 * there is no separate step to save it. A new phone number is not stored here but by verifyOtp,
 * once its code has come back. The query `me` gives out the record as JSON text with names of its
 * own, while UserType answers the few fields whose names or values differ from the stored ones.
 */
import { AuthenticationMethod, type User } from '../../records/users';
import { DAY_MS } from '../ages';
import { relationInvitation } from '../caregivers/invite';
import { signedInUser, type Context, type Resolvers } from '../context';
import { hashPassword, isPasswordRight } from './passwords';
import { freeEmail } from './users';

/**
 * With this many wrong PINs in a row validatePin refuses even the right one, until the count is
 * set back, as a login does.
 */
const PIN_FAILURES_ALLOWED = 3;

interface ProfileInput {
  firstName?: string;
  lastName?: string;
  race?: number;
  countryCode?: string;
  hasClearedCountryCode?: boolean;
  phone?: string;
  hasClearedPhone?: boolean;
  zipcode?: string;
  hasClearedZipcode?: boolean;
  email?: string;
  authenticationMethod?: number;
}

interface SeenVideosInput {
  userId?: string;
  hasSeenMchatVideo?: boolean;
  hasSeenMchatrfVideo?: boolean;
  hasSeenSwycVideo?: boolean;
  hasSeenAsqVideo?: boolean;
}

export const profile: Resolvers = {
  Query: {
    // A visitor who is not signed in gets null and no error.
    me: (_, __, context) => (context.user ? JSON.stringify(currentUser(context.user, context)) : null),
  },

  Mutation: {
    updateProfile(_, { input }: { input: ProfileInput }, context) {
      const user = signedInUser(context);
      const email = input.email?.trim().toLowerCase() ?? user.email;
      // An unchanged address must skip freeEmail, which would find the user's own account and
      // refuse it. The check comes before the other fields are set, so a refused address leaves
      // the profile as it was.
      if (email !== user.email) {
        user.email = freeEmail(email, context.state);
        // they were sent to the former address
        context.state.codes = context.state.codes.filter(({ userId }) => userId !== user.id);
      }
      // A blank first name keeps the former one, whereas an empty last name is accepted.
      user.firstName = input.firstName?.trim() || user.firstName;
      user.lastName = input.lastName ?? user.lastName;
      user.race = input.race ?? user.race;
      user.authenticationMethod = input.authenticationMethod ?? user.authenticationMethod;
      // An empty zipcode means no change; only the flag clears it, and the flag wins over a value
      // sent along with it.
      user.zipcode = input.hasClearedZipcode ? null : input.zipcode || user.zipcode;
      if (input.hasClearedPhone) Object.assign(user, { phone: null, isPhoneVerified: false });
      // a new number waits, with its dialling code, until the code that is sent to it has come back: see codes.ts
      const isNewPhone = Boolean(input.phone) && input.phone !== user.phone;
      // With +1 stored and a new number sent along with +49, the +1 stays, because it still
      // belongs to the old number. verifyOtp then writes the new number and its country code
      // together.
      if (!isNewPhone) user.countryCode = input.hasClearedCountryCode ? null : input.countryCode || user.countryCode;
      return { user };
    },

    updateUserProfile(_, { input }: { input: SeenVideosInput }, context) {
      const user = signedInUser(context);
      if (input.userId && input.userId !== user.id) throw new Error('This is not your account.');
      user.hasSeenMchatVideo = input.hasSeenMchatVideo ?? user.hasSeenMchatVideo;
      user.hasSeenMchatrfVideo = input.hasSeenMchatrfVideo ?? user.hasSeenMchatrfVideo;
      user.hasSeenSwycVideo = input.hasSeenSwycVideo ?? user.hasSeenSwycVideo;
      user.hasSeenAsqVideo = input.hasSeenAsqVideo ?? user.hasSeenAsqVideo;
      return { user };
    },

    addUserDevice(_, { input }: { input: { deviceRegistrationId?: string } }, context) {
      const user = signedInUser(context);
      const device = input.deviceRegistrationId;
      if (!device) throw new Error('The device has no registration id.');
      // A device that registers again is not listed twice.
      if (!user.deviceIds.includes(device)) user.deviceIds.push(device);
      return { success: true };
    },

    savePin(_, { input }: { input: { pin?: string } }, context) {
      const user = signedInUser(context);
      if (!/^\d{4}$/.test(input.pin ?? '')) throw new Error('Your PIN must have four digits.');
      // Hashed like a password, so that isPasswordRight can check it in validatePin.
      user.pin = hashPassword(input.pin!);
      user.pinFailures = 0;
      return { success: true };
    },

    validatePin(_, { input }: { input: { pin?: string } }, context) {
      const user = signedInUser(context);
      if (user.pinFailures >= PIN_FAILURES_ALLOWED) throw new Error('Too many wrong attempts. Please log in again.');
      // Without a PIN the result is false and counts as a wrong attempt too. A right PIN sets the
      // count back to 0, so two failures before it are forgotten.
      const success = user.pin !== null && isPasswordRight(input.pin ?? '', user.pin);
      user.pinFailures = success ? 0 : user.pinFailures + 1;
      return { success };
    },

    showSecurityMessage(_, __, context) {
      const user = signedInUser(context);
      user.securityPopupShownCount += 1;
      // Keeps only the UTC day: shown on 2026-03-01 at 22:00 UTC, the message may come back from
      // 2026-03-02 on, two hours later.
      user.securityPopupToShowDate = new Date(context.now().getTime() + DAY_MS).toISOString().slice(0, 10);
      return { user };
    },

    updateShowRatingPopup(_, { input }: { input: { setFalse?: boolean } }, context) {
      const user = signedInUser(context);
      if (input.setFalse) Object.assign(user, { showRatingPopup: false, ratingPopupShown: true });
      return { user };
    },

    tellAFriendMutation(_, __, context) {
      signedInUser(context).showTellAFriendPopup = false;
      return { success: true };
    },
  },

  UserType: {
    username: (user: User) => user.email,
    isSuperuser: () => false,
    // Tells whether there is a PIN without giving out its hash.
    isPinAdded: (user: User) => user.pin !== null,
    races: (user: User) => user.race,
  },
};

/** The record behind `me`, with the names of the wire */
function currentUser(user: User, context: Context) {
  // Dates in this form sort as text in the order of time, so show_security_message can compare
  // them as strings. A user without a date falls back to today and is shown the message at once,
  // provided that the account uses a PIN.
  const today = context.now().toISOString().slice(0, 10);
  return {
    id: user.id,
    firstName: user.firstName,
    lastName: user.lastName,
    email: user.email,
    phone: user.phone,
    zipcode: user.zipcode,
    countryCode: user.countryCode,
    race: user.race,
    authentication_method: user.authenticationMethod,
    child_count: context.state.ties.filter(tie => tie.userId === user.id && tie.isActive).length,
    caregiver_invitation_id: relationInvitation(context.state, user)?.id ?? null,
    rating_popup_shown: user.ratingPopupShown,
    show_rating_popup: user.showRatingPopup,
    show_tell_a_friend_popup: user.showTellAFriendPopup,
    show_security_message:
      user.authenticationMethod === AuthenticationMethod.pin && (user.securityPopupToShowDate ?? today) <= today,
    security_popup_shown_count: user.securityPopupShownCount,
    is_show_clinical_team: user.isShowClinicalTeam,
    has_seen_mchat_video: user.hasSeenMchatVideo,
    has_seen_mchatrf_video: user.hasSeenMchatrfVideo,
    has_seen_swyc_video: user.hasSeenSwycVideo,
  };
}
