/*
 * Stores the answers that a signed-in user gives to the onboarding steps, one record for each user
 * and screen name. The first answer to a step creates the record with a new id, and later ones
 * overwrite it in place.
 */
import { newId } from '../../records/state';
import type { OnboardingAnswer } from '../../records/users';
import { signedInUser, type Resolvers } from '../context';

type AnswerInput = Partial<Omit<OnboardingAnswer, 'id' | 'userId'>>;

export const onboarding: Resolvers = {
  Mutation: {
    /** A step that is answered again keeps its record */
    userOnboardingResponse(_, { input }: { input: AnswerInput }, context) {
      const { state } = context;
      const user = signedInUser(context);
      const { screenName } = input;
      if (!screenName) throw new Error('The step has no name.');
      let answer = state.onboardingAnswers.find(other => other.userId === user.id && other.screenName === screenName);
      if (!answer) {
        const id = newId(state, 'UserOnboardingResponseType');
        answer = {
          id,
          userId: user.id,
          screenName,
          question: null,
          answer: null,
          isSkip: false,
          sequence: null,
        };
        state.onboardingAnswers.push(answer);
      }
      // What the input leaves out is reset and not kept: a step that was answered and is then sent
      // with isSkip alone ends with a null answer.
      answer.question = input.question ?? null;
      answer.answer = input.answer ?? null;
      answer.isSkip = input.isSkip ?? false;
      answer.sequence = input.sequence ?? null;
      return { userOnboardingResponse: answer };
    },
  },
};
