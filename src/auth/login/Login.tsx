/*
 * Shows the log-in form together with the steps that may follow it. The fields live in useFields
 * and the flow in useLogin: accepted credentials either open the app through authHandler or raise
 * isPromptShown, which mounts the biometric step. The outcome of that step goes back to useLogin,
 * which opens the app, starts over or leaves due prompts in the store; the end of DuePrompt then
 * opens the app. The remote config picks one of two layouts, of which the warm one also offers
 * registration.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { authConst } from '@/auth/authConst';
import { isWarmWelcome } from '@/auth/entry/warmWelcome';
import { BiometricAuthentication } from '@/auth/lock/BiometricAuthentication';
import { DuePrompt } from '@/auth/lock/DuePrompt';
import { useLogin } from '@/auth/login/useLogin';
import type { SignedOutNavigation } from '@/common/routes';
import type { AuthHandler } from '@/common/types';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { required, withoutBlank } from '@/components/form/fieldRules';
import { FormField } from '@/components/form/FormField';
import { FormLink } from '@/components/form/FormLink';
import { FormScreen } from '@/components/form/FormScreen';
import { useFields } from '@/components/form/useFields';
import { OrLine } from '@/components/text/OrLine';
import { nameScreen } from '@/platform/sessionRecording';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

const texts = authConst.login;
const rules = { username: required(texts.required), password: required(texts.required) };

export function Login({ authHandler }: { authHandler: AuthHandler }) {
  const navigation = useNavigation<SignedOutNavigation>();
  const isWarm = isWarmWelcome(useStoreState(state => state.remoteConfig));
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const { field, isValid, reset } = useFields(rules);
  // The hook calls reset after a user has given up the biometric lock, when the log-in has to
  // start over.
  const login = useLogin(authHandler, reset);
  // Lets the return key of the email field move on to the password.
  const passwordInput = useRef<TextInput>(null);
  const username = field('username');
  const password = field('password');

  // Valid fields aren't enough: while the prompt is shown, the token of an earlier log-in still
  // waits for its outcome, and a second log-in would get in its way.
  const canLogIn = isValid && !login.isChangingMethod && !login.isPromptShown;
  // The return key of the password field ends here too, so the check can't be left to the disabled
  // button. When it fails, nothing is sent.
  const { press: onSubmit } = usePress(() => (canLogIn ? login.logIn(username.value, password.value) : undefined), {
    loader: 'full',
  });

  useOnFocus(() => {
    setStatusBarStyle(true);
    nameScreen('Login');
  });

  // Built once because the layouts place it differently: above the log-in button, or below it in
  // the warm one.
  const forgotPassword = <FormLink text={texts.forgotPassword} onPress={() => navigation.navigate('ForgotPassword')} />;

  return (
    <>
      <FormScreen title={texts.existing_account}>
        <FormField
          {...username}
          onChange={text => username.onChange(withoutBlank(text))}
          kind="email"
          label={texts.email}
          placeholder={texts.emailExample}
          onReturn={() => passwordInput.current?.focus()}
        />
        <FormField
          {...password}
          ref={passwordInput}
          kind="password"
          label={texts.password}
          placeholder={texts.passwordHint}
          onReturn={onSubmit}
          isLast
        />
        {!isWarm && forgotPassword}
        <ButtonPrimary
          text={texts.logIn}
          onPress={onSubmit}
          disabled={!canLogIn}
          buttonRadius={26}
          {...(isWarm && { bgColor: Colors.dangerBg, allowBtnShadow: false })}
        />
        {isWarm && (
          <>
            {forgotPassword}
            <View style={styles.or}>
              <OrLine text={texts.or} />
            </View>
            <ButtonPrimary
              text={texts.signUp}
              onPress={() => navigation.navigate('Register')}
              hasOutline
              buttonRadius={26}
            />
          </>
        )}
      </FormScreen>

      {login.isPromptShown && (
        <BiometricAuthentication
          onClose={login.onPromptPassed}
          onCancel={login.onPromptCancelled}
          onUnavailable={login.onPromptUnavailable}
        />
      )}
      <DuePrompt isLocked={login.isPromptShown} onEnd={login.onSuccessBiometric} />
    </>
  );
}

const styles = StyleSheet.create({ or: { marginBottom: 16 } });
