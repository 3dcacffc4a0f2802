/*
 * Saves the profile form and decides where the parent goes next. The input is built from the form
 * and the loaded account, sent, and then compared with that same account to see whether email or
 * phone is new. A lost answer is looked into only when the email has changed, by asking the
 * service for the account as it is now.
 */
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { isLost } from '@/services/outcome';
import { accountNow } from '@/settings/code/accountNow';
import updateProfileMutation, {
  type apiUpdateProfileMutation,
} from '@/settings/operations/__generated__/apiUpdateProfileMutation.graphql';
import { profileInput } from '@/settings/profile/profileInput';
import type { useProfileForm } from '@/settings/profile/useProfileForm';
import { useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';

/**
 * At most one of these is called for a save; after a failure that is shown as an error, none is.
 */
type Next = {
  /** The account goes by it, so the parent logs in anew. */
  onNewEmail: () => void;
  /** The service takes it once its code has come back. */
  onNewPhone: (unverified: { phone: string; countryCode: string | null }) => void;
  /**
   * Also the way on when the phone was emptied, as there is no number left to confirm.
   */
  onSaved: () => void;
};

const unclearEmail = 'Your new email may have been saved anyway. Tap “Save Changes” again to be sure.';

/** Nothing when the service can't say. */
async function isEmailNow(email: string): Promise<boolean | undefined> {
  const account = await accountNow();
  return account === undefined ? undefined : account?.email?.toLowerCase() === email.toLowerCase();
}

export function useSaveProfile(form: ReturnType<typeof useProfileForm>, { onNewEmail, onNewPhone, onSaved }: Next) {
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);

  const save = async () => {
    if (!form.isValid) return;
    const { user } = form;
    const input = profileInput(form.values(), user ?? {});
    const hasNewEmail = input.email !== (user?.email ?? '');
    const { failure } = await sendMutation<apiUpdateProfileMutation>(updateProfileMutation, input);
    if (failure) {
      // False at once if the email is unchanged or the failure isn't a lost answer; otherwise
      // true, false or undefined from isEmailNow. True falls through to the success below.
      const hasArrived = hasNewEmail && isLost(failure) && (await isEmailNow(input.email));
      // Must come before the next check, which would take undefined for false and leave out the
      // hint.
      if (hasArrived === undefined) return showAlert('Error', `${failure.message} ${unclearEmail}`);
      if (!hasArrived) return showAlert('Error', failure.message);
    }
    // Comes before the refetch and the phone, because a new email ends in a new login.
    if (hasNewEmail) {
      const message = 'Your email has been updated. Please login again with your new email.';
      return showAlert('Success', message, [{ text: 'OK', onPress: onNewEmail }], { cancelable: false });
    }
    // Not awaited. The comparison below uses the account held since the save began, so the refetch
    // can't change its result.
    fetchCurrentUser();
    if (input.phone && input.phone !== user?.phone) onNewPhone(input);
    else onSaved();
  };

  return usePress(save, { loader: 'progress' }).press;
}
