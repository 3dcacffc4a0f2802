/*
 * Takes an email address and asks the service for a password reset. The button and the keyboard's
 * return key share one handler, which sends the address only when the field is valid. What follows
 * a success depends on where the form stands: signed out, a plain alert is enough, while in the
 * settings the alert's button also calls onLogout. A failure shows its message and leaves the form
 * open for another try.
 */
import { authConst } from '@/auth/authConst';
import forgotPasswordMutation, {
  type ForgotPasswordComponentAuthMutation,
} from '@/auth/operations/__generated__/ForgotPasswordComponentAuthMutation.graphql';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { required, withoutBlank } from '@/components/form/fieldRules';
import { FormField } from '@/components/form/FormField';
import { useFields } from '@/components/form/useFields';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { mutate } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

const rules = { email: required(authConst.login.required) };

type Props = {
  /** Asked for by a signed-in user, whom a sent link signs out. */
  fromSettings?: boolean;
  onLogout?: () => void;
};

export function ForgotPasswordComponent({ fromSettings = false, onLogout }: Props) {
  const { field, isValid } = useFields(rules);
  const email = field('email');

  const sendLink = () =>
    mutate<ForgotPasswordComponentAuthMutation>({
      mutation: forgotPasswordMutation,
      input: { email: email.value },
      onSuccess: () => {
        const { sentTitle, sentMessage } = authConst.forgotPassword;
        if (fromSettings) {
          // OK is the only way out of this alert: if it could be dismissed by a tap beside it,
          // onLogout would not run.
          showAlert(sentTitle, sentMessage, [{ text: 'OK', onPress: onLogout }], { cancelable: false });
        } else {
          showAlert(sentTitle, sentMessage);
        }
      },
      onFailure: message => showAlert(message),
    });
  // The validity check is repeated here because the return key calls onSubmit even while the
  // button is disabled.
  const { press: onSubmit } = usePress(() => (isValid ? sendLink() : undefined), { loader: 'full' });

  useOnFocus(() => nameScreen('Reset Password - Enter Email'));

  return (
    <>
      <FormField
        {...email}
        onChange={text => email.onChange(withoutBlank(text))}
        kind="email"
        label={authConst.login.email}
        placeholder={authConst.login.emailExample}
        onReturn={onSubmit}
        isLast
      />
      <ButtonPrimary
        text={authConst.login.resetLink}
        onPress={onSubmit}
        disabled={!isValid}
        bgColor={Colors.dangerBg}
        buttonRadius={26}
        allowBtnShadow={false}
      />
    </>
  );
}
