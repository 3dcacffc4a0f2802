import { Enums } from '@/common/Enums';
import { TextConstant } from '@/components/TextConstant';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { sendMutation } from '@/services/GraphqlClient';
import updateProfileMutation, {
  type apiUpdateProfileMutation,
} from '@/settings/operations/__generated__/apiUpdateProfileMutation.graphql';

/** Whether a parent who has not passed the biometric prompt wants to do without it from now on. */
export function isLockUnwanted(): Promise<boolean> {
  const { Title, Description } = TextConstant.ContinueWithoutActivationAlert;
  return askYesNo({ title: Title, message: Description, no: 'Cancel', yes: 'Yes', isPublic: true });
}

/** Answers whether the account is without the lock now; the parent has been told when it is not. */
export async function removeBiometricLock(): Promise<boolean> {
  const { failure } = await sendMutation<apiUpdateProfileMutation>(updateProfileMutation, {
    isDeviceIdUpdated: false,
    authenticationMethod: Enums.UserAuthenticationMethods.NO_ACTIVATION,
  });
  if (failure) showAlert('Error', failure.message, undefined, { isPublic: true });
  return !failure;
}
