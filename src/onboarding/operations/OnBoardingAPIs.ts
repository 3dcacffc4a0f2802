/*
 * Holds the mutation that sends one step's response and reads the stored fields back, among them
 * the screen name and the answer.
 */
import { graphql } from '@/services/graphql';

export const onBoardingAddStepMutation = graphql`
  mutation OnBoardingAPIsonBoardingAddStepMutation($input: UserOnboardingResponseMutationInput!) {
    userOnboardingResponse(input: $input) {
      userOnboardingResponse {
        id
        screenName
        question
        answer
        isSkip
        sequence
      }
    }
  }
`;
