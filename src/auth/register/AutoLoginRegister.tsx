/*
 * Wraps the registration form and logs in with the credentials it hands over. With a token the app
 * opens; a refusal or a failed request shows its message and leads to the log-in screen. The
 * promise of the log-in goes back to the form's side, which can wait for it.
 */
import { useNavigation } from '@react-navigation/native';

import { authConst } from '@/auth/authConst';
import autoLoginMutation, {
  type AutoLoginRegisterAuthMutation,
} from '@/auth/operations/__generated__/AutoLoginRegisterAuthMutation.graphql';
import { Register } from '@/auth/register/Register';
import type { Credentials } from '@/auth/register/useRegistration';
import type { SignedOutNavigation } from '@/common/routes';
import type { AuthHandler } from '@/common/types';
import { showAlert } from '@/platform/alert';
import { mutate } from '@/services/GraphqlClient';
import { useStoreActions } from '@/store/hooks';

/** Registration ends in the signed-in app, without a separate log-in. */
export function AutoLoginRegister({ authHandler }: { authHandler: AuthHandler }) {
  const navigation = useNavigation<SignedOutNavigation>();
  const setAllChild = useStoreActions(actions => actions.setAllChild);

  // The account exists by now, so the user can still log in by hand.
  const onRefused = (message: string) => {
    showAlert(message);
    // With pop, a Login screen already in the stack is returned to, and no second one is put on
    // top.
    navigation.navigate('Login', undefined, { pop: true });
  };

  const onRegisterSuccess = (credentials: Credentials) =>
    mutate<AutoLoginRegisterAuthMutation>({
      mutation: autoLoginMutation,
      input: credentials,
      onSuccess: ({ login }) => {
        // An answer without a token can arrive without any error, so it is turned into a refusal
        // here.
        if (!login?.token) return onRefused(authConst.login.refused);
        authHandler(true, login.token, false);
        setAllChild(null);
      },
      onFailure: onRefused,
    });

  return <Register onRegisterSuccess={onRegisterSuccess} />;
}
