/*
 * Issues one-time codes and redeems those for phone numbers and for deleting an account. smsOtp
 * makes a code with newCode and sends it; verifyOtp looks it up by id, user and purpose, checks
 * it, uses it up and only then acts on it. The codes live in state.codes, at most one for each
 * user and purpose after newCode has run. Codes for a new password are made here too, but
 * verifyOtp never looks for that purpose.
 */
import { randomBytes, randomInt } from 'node:crypto';
import { newId } from '../../records/state';
import type { OneTimeCode, User } from '../../records/users';
import { signedInUser, type Context, type Resolvers } from '../context';
import { send } from '../messages';
import { deleteAccount } from './deleteAccount';

const GUESSES_ALLOWED = 5;
const LIFETIME_MS = 60 * 60 * 1000;

interface VerifyInput {
  otpId?: string;
  otp?: string;
  phone?: string;
  isEmail?: boolean;
}

/** One-time codes: by text message they verify a phone number, by e-mail they confirm that the account is deleted */
export const codes: Resolvers = {
  Query: {
    smsOtp(_, args: { countryCode?: string; phone?: string; isEmail?: boolean }, context) {
      const user = signedInUser(context);
      if (args.isEmail) {
        const sent = newCode(user, 'deleteAccount', context);
        const text = `Your code to delete your account is ${sent.code}.`;
        send({ by: 'email', to: user.email, subject: 'Delete your account', text, code: sent.code }, context);
        return sent;
      }
      if (!args.phone) throw new Error('Please enter a phone number.');
      const sent = newCode(user, 'verifyPhone', context);
      // The number waits on the code and not on the user. This is the same object that newCode put
      // into the state, so the change is kept.
      sent.phone = args.phone;
      sent.countryCode = args.countryCode ?? null;
      const to = `${args.countryCode ?? ''}${args.phone}`;
      send({ by: 'sms', to, subject: '', text: `Your verification code is ${sent.code}.`, code: sent.code }, context);
      return sent;
    },
  },

  Mutation: {
    verifyOtp(_, { input }: { input: VerifyInput }, context) {
      const user = signedInUser(context);
      const purpose = input.isEmail ? 'deleteAccount' : 'verifyPhone';
      const sent = context.state.codes.find(
        code => code.id === input.otpId && code.userId === user.id && code.purpose === purpose,
      );
      if (!sent || !isAlive(sent, context)) throw new Error('This code is no longer valid. Please ask for a new one.');
      // Codes sent by e-mail have no phone, so the number is compared only for text messages. A
      // wrong number costs a guess just as a wrong code does.
      if (sent.code !== input.otp || (sent.phone !== null && sent.phone !== input.phone)) {
        sent.failures += 1;
        throw new Error('That code is incorrect.');
      }
      // Used up before anything happens, so that the same code cannot be redeemed twice.
      useUp(sent, context);
      if (purpose === 'deleteAccount') {
        deleteAccount(user, context.state);
        const text = 'Your account and everything in it have been deleted.';
        // Sent after the deletion, because deleteAccount drops the messages addressed to this
        // user.
        send({ by: 'email', to: user.email, subject: 'Your account has been deleted', text }, context);
      } else {
        Object.assign(user, { phone: sent.phone, countryCode: sent.countryCode, isPhoneVerified: true });
      }
      return { smsOtp: sent };
    },
  },
};

/**
 * Makes a code and puts it in place of any former one for the same user and purpose. A code to
 * type has four digits with leading zeros, so 42 becomes 0042; the one for a password link has 32
 * hex characters.
 */
export function newCode(user: User, purpose: OneTimeCode['purpose'], context: Context): OneTimeCode {
  const sent: OneTimeCode = {
    id: newId(context.state, 'SmsOtpType'),
    userId: user.id,
    purpose,
    code: purpose === 'resetPassword' ? randomBytes(16).toString('hex') : String(randomInt(10_000)).padStart(4, '0'),
    phone: null,
    countryCode: null,
    failures: 0,
    createdAt: context.now().toISOString(),
  };
  // a former code would be another chance to guess
  const isFormer = (code: OneTimeCode) => code.userId === user.id && code.purpose === purpose;
  context.state.codes = [...context.state.codes.filter(code => !isFormer(code)), sent];
  return sent;
}

export function isAlive(sent: OneTimeCode, context: Context): boolean {
  // The fifth wrong guess brings failures to 5, and from then on even the right code is refused. A
  // code that is exactly one hour old has expired.
  return sent.failures < GUESSES_ALLOWED && context.now().getTime() - Date.parse(sent.createdAt) < LIFETIME_MS;
}

export function useUp(sent: OneTimeCode, { state }: Context): void {
  state.codes = state.codes.filter(code => code !== sent);
}
