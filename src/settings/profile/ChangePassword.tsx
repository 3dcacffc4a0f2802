/*
 * Changes the password in two steps: first the current one is asked for, then the new one twice.
 * The first step merely wants something typed; whether it is right turns out when the service
 * answers the change. Success leads to a logout, and a refusal closes the form. After a lost
 * answer the form stays, and the password just sent is remembered as one that may now be in force.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import type { Navigation, SettingsRoutes } from '@/common/routes';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { newPasswordRule } from '@/components/form/accountRules';
import { required } from '@/components/form/fieldRules';
import { FormField } from '@/components/form/FormField';
import { FormLink } from '@/components/form/FormLink';
import { StrengthBar } from '@/components/form/StrengthBar';
import { useFields } from '@/components/form/useFields';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import changePasswordMutation, {
  type apiChangePasswordMutation,
} from '@/settings/operations/__generated__/apiChangePasswordMutation.graphql';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { navigation: Navigation<SettingsRoutes>; onClose: () => void; onLogout: () => void };

export function ChangePassword({ navigation, onClose, onLogout }: Props) {
  const [oldPassword, setOldPassword] = useState('');
  // Means that a current password was typed, not that it is correct. Nothing sets it back to
  // true's opposite while the second step is open, so that step keeps the old password it was
  // given.
  const [isChecked, setChecked] = useState(false);

  if (isChecked) return <NewPassword oldPassword={oldPassword} onClose={onClose} onLogout={onLogout} />;

  // The keyboard's return key gets here even while the button is disabled, so an empty field has
  // to be caught here too.
  const goOn = () => setChecked(oldPassword !== '');
  // The sheet is closed before the other screen opens, so it doesn't stay open behind it.
  const askForLink = () => {
    onClose();
    navigation.navigate('SettingsForgotPassword', { fromSettings: true, onLogout });
  };

  return (
    <View style={styles.form}>
      <Title text="Security Check" />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.explanation}>
        For your security, please enter your current password before making changes.
      </DefaultText>
      <FormField
        value={oldPassword}
        onChange={setOldPassword}
        error={undefined}
        kind="password"
        label="Current Password"
        placeholder="enter password"
        onReturn={goOn}
        isLast
      />
      <ButtonPrimary text="Next: Change Password" onPress={goOn} disabled={!oldPassword} allowBtnShadow={false} />
      <FormLink text="Forgot Password?" onPress={askForLink} />
    </View>
  );
}

/**
 * The keys are the names that NewPassword asks useFields for. That the two entries match is
 * checked there and not by a rule.
 */
const rules = { newPassword: newPasswordRule, confirmPassword: required('') };

function NewPassword({ oldPassword, onClose, onLogout }: Omit<Props, 'navigation'> & { oldPassword: string }) {
  const userId = useStoreState(state => state.currentUser?.id);
  const confirmationInput = useRef<TextInput>(null);
  const { field, isValid } = useFields(rules);
  const newPassword = field('newPassword');
  const confirmation = field('confirmPassword');
  // An empty confirmation doesn't count as different, so no error shows before anything is typed
  // in it.
  const isDifferent = confirmation.value !== '' && confirmation.value !== newPassword.value;
  const canSave = isValid && !isDifferent;

  /** A change whose answer was lost may have arrived. */
  const possible = useRef([oldPassword]);

  // Tries each password that may be in force as the old one. Say the old one is A and the answer
  // to a change to B was lost: the list is then A, B. A change to C is first sent with A, and if
  // the service refuses that, with B.
  const { press: save, busy } = usePress(async () => {
    // The return key of the last field calls this as well, past the disabled button.
    if (!canSave) return;
    const password = newPassword.value;
    let failure: Failure | undefined;
    for (const current of possible.current) {
      const input = { userId, password, oldPassword: current };
      ({ failure } = await sendMutation<apiChangePasswordMutation>(changePasswordMutation, input));
      // Goes on to the next candidate only after a refusal by the service. Success needs no
      // further try, and without an answer another try would tell nothing about this one.
      if (!failure?.fromService) break;
    }
    // Added to the list instead of replacing it, since the earlier password may still be the one
    // in force.
    if (failure && !failure.fromService) possible.current = [...possible.current, password];
    // Can't be dismissed without its button, so the logout after a success isn't skipped on
    // Android by tapping beside the alert or going back.
    const end = (title: string, message: string, onPress?: () => void) =>
      showAlert(title, message, [{ text: 'OK', onPress }], { cancelable: false });
    if (!failure) {
      end('Success', 'Your password has been changed. Please login again!', () => {
        onLogout();
        onClose();
      });
    } else {
      // Without an answer, what was typed can be sent again.
      end('Error', failure.message, failure.fromService ? onClose : undefined);
    }
  });

  return (
    <View style={styles.form}>
      <Title text="Change Password" />
      <FormField
        {...newPassword}
        kind="newPassword"
        label="New Password"
        placeholder="enter password"
        onReturn={() => confirmationInput.current?.focus()}
      />
      <FormField
        {...confirmation}
        ref={confirmationInput}
        error={isDifferent ? 'The passwords do not match' : undefined}
        kind="newPassword"
        label="Confirm New Password"
        placeholder="re-enter password"
        onReturn={save}
        isLast
      />
      <StrengthBar password={newPassword.value} />
      <ButtonPrimary text="Save Changes" onPress={save} disabled={!canSave || busy} allowBtnShadow={false} />
    </View>
  );
}

function Title({ text }: { text: string }) {
  return (
    <DefaultText size={FONT_SIZE.XX_LARGE} style={styles.title} accessibilityRole="header">
      {text}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  form: { paddingVertical: 16 },
  title: { textAlign: 'center', marginBottom: 16 },
  explanation: { textAlign: 'center', lineHeight: 22, marginBottom: 16 },
});
