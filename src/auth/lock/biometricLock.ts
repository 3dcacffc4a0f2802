import { Enums } from '@/common/Enums';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { sendMutation } from '@/services/GraphqlClient';
import { LocalStorage } from '@/services/LocalStorage';
import { failureOf } from '@/services/outcome';
import updateProfileMutation, {
  type apiUpdateProfileMutation,
} from '@/settings/operations/__generated__/apiUpdateProfileMutation.graphql';

/** Whether a parent who has not passed the biometric prompt wants to do without it from now on. */
export function isLockUnwanted(): Promise<boolean> {
  const { Title, Description } = TextConstant.ContinueWithoutActivationAlert;
  return askYesNo({ title: Title, message: Description, no: 'Cancel', yes: 'Yes', isPublic: true });
}

/**
 * For who is signed out right after it. The sign-in leaves the phone first: should the answer get lost, or the app be
 * closed before it comes, a start without the lock must not open the record.
 */
export async function removeBiometricLock(): Promise<void> {
  const input = { isDeviceIdUpdated: false, authenticationMethod: Enums.UserAuthenticationMethods.NO_ACTIVATION };
  const { failure } = await LocalStorage.takeTokenOffPhone().then(
    () => sendMutation<apiUpdateProfileMutation>(updateProfileMutation, input),
    error => ({ failure: failureOf(error) }),
  );
  if (failure) showAlert('Error', failure.message, undefined, { isPublic: true });
}
