/*
 * Logs users in, registers them and lets them change a password. A login opens a session by adding
 * a random token to the state, while registering creates the user and opens none. A forgotten
 * password leads to a one-time code that goes out as a link by e-mail. A change asks for the
 * current password and leaves it to setPassword to end the other sessions.
 */
import { randomBytes } from 'node:crypto';
import { AuthenticationMethod } from '../../records/users';
import { signedInUser, type Resolvers } from '../context';
import { send } from '../messages';
import { newCode } from './codes';
import { isPasswordRight } from './passwords';
import { freeEmail, longEnough, newUser, setPassword, userByEmail } from './users';

interface RegisterInput {
  fullName?: string;
  username?: string;
  password?: string;
  hasSelectedTermsAndConditions?: boolean;
  authenticationMethod?: number;
}

export const accounts: Resolvers = {
  Mutation: {
    login(_, { input }: { input: { username?: string; password?: string } }, { state }) {
      const user = userByEmail(input.username, state);
      // An unknown address and a wrong password get the same message.
      if (!user || !isPasswordRight(input.password ?? '', user.password)) {
        throw new Error('Please enter valid credentials.');
      }
      const token = randomBytes(24).toString('base64url');
      state.sessions.push({ token, userId: user.id });
      // validatePin sends a user with too many wrong PINs back to the login, so the count has to
      // start anew here.
      user.pinFailures = 0;
      return { token, user };
    },

    register(_, { input }: { input: RegisterInput }, { state }) {
      // "Ada May Stone" gives the first name Ada and the last name "May Stone". A blank name
      // splits into one empty string, which the next line refuses.
      const [firstName, ...rest] = (input.fullName ?? '').trim().split(/\s+/);
      if (!firstName) throw new Error('Please enter your name.');
      if (!input.hasSelectedTermsAndConditions) throw new Error('Please accept the terms and conditions.');
      // The address and the password are checked while the argument is built, so a refusal leaves
      // no half-made user in the state.
      const user = newUser(state, {
        email: freeEmail(input.username, state),
        password: longEnough(input.password),
        firstName,
        lastName: rest.join(' '),
        authenticationMethod: input.authenticationMethod ?? AuthenticationMethod.noActivation,
      });
      return { user };
    },

    forgotPassword(_, { input }: { input: { email?: string } }, context) {
      const user = userByEmail(input.email, context.state);
      if (user) {
        const { code } = newCode(user, 'resetPassword', context);
        const link = `${context.address}/reset-password?code=${code}`;
        const text = `Hi ${user.firstName}, follow this link to choose a new password: ${link}`;
        send({ by: 'email', to: user.email, subject: 'Reset your password', text, link }, context);
      }
      // the same answer with and without an account: it must not tell who has one
      return { user: null };
    },

    changePassword(_, { input }: { input: { userId?: string; password?: string; oldPassword?: string } }, context) {
      const user = signedInUser(context);
      if (input.userId && input.userId !== user.id) throw new Error('This is not your account.');
      if (!isPasswordRight(input.oldPassword ?? '', user.password)) {
        throw new Error('The current password is incorrect.');
      }
      setPassword(user, input.password, context);
      return { user };
    },
  },
};
