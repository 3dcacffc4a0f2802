/*
 * Collects the details of a new account, the consent and the wish for a biometric lock, and starts
 * the registration. The button and the return key of the password field both lead to onCreate.
 * Without the biometric wish it submits at once; with it, the biometric step is shown first and
 * calls the same submit when it is complete. Either way the account is made by one call of
 * useRegistration's register, which works on the values passed in at render.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { authConst } from '@/auth/authConst';
import { BiometricAuthentication } from '@/auth/lock/BiometricAuthentication';
import { CheckRow } from '@/auth/register/CheckRow';
import { type Credentials, useRegistration } from '@/auth/register/useRegistration';
import { links } from '@/common/links';
import type { SignedOutNavigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { emailRule, nameRule, newPasswordRule } from '@/components/form/accountRules';
import { withoutBlank } from '@/components/form/fieldRules';
import { FormField } from '@/components/form/FormField';
import { FormScreen } from '@/components/form/FormScreen';
import { StrengthBar } from '@/components/form/StrengthBar';
import { useFields } from '@/components/form/useFields';
import { DefaultText } from '@/components/text/DefaultText';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { openLink } from '@/services/LinkHelper';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const texts = authConst.register;
/**
 * The keys name the fields: field() is called with them, and isValid covers all three.
 */
const rules = { name: nameRule, email: emailRule, password: newPasswordRule };

/**
 * Gets the credentials so that the caller can log in with them; the promise allows waiting for
 * that log-in.
 */
type Props = { onRegisterSuccess: (credentials: Credentials) => Promise<void> };

export function Register({ onRegisterSuccess }: Props) {
  const navigation = useNavigation<SignedOutNavigation>();
  const isBiometricSupported = useStoreState(state => state.isBiometricSupported);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const [hasAgreed, setHasAgreed] = useState(false);
  // Only a wish until the biometric step is passed. Its check box appears only where biometrics
  // are supported, so elsewhere this stays false and onCreate submits directly.
  const [wantsBiometric, setWantsBiometric] = useState(false);
  const emailInput = useRef<TextInput>(null);
  const passwordInput = useRef<TextInput>(null);
  const { field, isValid } = useFields(rules);
  const name = field('name');
  const email = field('email');
  const password = field('password');

  // Going back to an existing Login keeps the stack from growing when a user switches between the
  // two screens. The registration gets this function too.
  const openLogin = () => navigation.navigate('Login', undefined, { pop: true });
  const registration = useRegistration(
    { name: name.value, email: email.value, password: password.value, hasAgreed, wantsBiometric },
    onRegisterSuccess,
    openLogin,
  );
  // The consent is a check box outside useFields, so isValid knows nothing of it and it has to be
  // added here.
  const canRegister = isValid && hasAgreed;
  // Has its own check because it is reached in two ways, from onCreate and from the biometric
  // step, and neither passes through the disabled state of the button.
  const { press: submit } = usePress(() => (canRegister ? registration.register() : undefined), { loader: 'full' });
  const onCreate = () => {
    // With a complete form and the biometric wish, only the prompt opens and nothing is sent yet.
    // With the wish but no consent, say, the other branch runs and submit does nothing, so the
    // prompt can't open over an incomplete form.
    if (wantsBiometric && canRegister) registration.showPrompt();
    else submit();
  };

  // Tied to focus and not to mounting, so coming back to this screen is tracked as another view.
  useOnFocus(() => {
    setStatusBarStyle(true);
    nameScreen('Register');
    analyticsClient.track('Create Account', { type: 'View' });
  });

  // The linked words in the consent row take their own taps, so opening the policy doesn't tick
  // the box, while a tap on the words around them does. The biometric step is mounted only while
  // it is shown, so each opening starts it afresh; cancelling leaves the form and its values in
  // place behind it.
  return (
    <>
      <FormScreen title={texts.createAccount}>
        <FormField
          {...name}
          kind="name"
          label={texts.yourName}
          placeholder={texts.nameExample}
          onReturn={() => emailInput.current?.focus()}
        />
        <FormField
          {...email}
          onChange={text => email.onChange(withoutBlank(text))}
          ref={emailInput}
          kind="email"
          label={authConst.login.email}
          placeholder={authConst.login.emailExample}
          onReturn={() => passwordInput.current?.focus()}
        />
        <FormField
          {...password}
          ref={passwordInput}
          kind="newPassword"
          label={authConst.login.password}
          onReturn={onCreate}
          isLast
        />
        <StrengthBar password={password.value} />

        <CheckRow
          isTicked={hasAgreed}
          onChange={setHasAgreed}
          label={`${texts.readAgree} ${texts.privacyPolicy}, ${texts.terms}`}
        >
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.words}>
            {texts.readAgree}{' '}
            <DefaultText style={styles.link} onPress={() => openLink(links.privacy_Policy)}>
              {texts.privacyPolicy}
            </DefaultText>
            ,
            <DefaultText style={styles.link} onPress={() => openLink(links.terms_Conditions)}>
              {texts.terms}
            </DefaultText>
          </DefaultText>
        </CheckRow>
        {isBiometricSupported && (
          <CheckRow isTicked={wantsBiometric} onChange={setWantsBiometric} label={texts.bioMetric}>
            <DefaultText type={FONT_TYPE.REGULAR} style={styles.words}>
              {texts.bioMetric}
            </DefaultText>
          </CheckRow>
        )}

        <View style={styles.button}>
          <ButtonPrimary
            text={texts.createAccount}
            onPress={onCreate}
            disabled={!canRegister}
            bgColor={Colors.dangerBg}
            buttonRadius={26}
            allowBtnShadow={false}
          />
        </View>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.already} onPress={openLogin}>
          {texts.alreadyAccount} <DefaultText style={styles.link}>{texts.logIn}</DefaultText>
        </DefaultText>
      </FormScreen>

      {registration.isPromptShown && (
        <BiometricAuthentication isAuthFlow onRegistrationComplete={submit} onCancel={registration.onPromptCancelled} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  words: { fontSize: 15, lineHeight: 22 },
  link: { fontSize: 15, color: Colors.themeGreen },
  button: { marginTop: 16 },
  already: { fontSize: 15, textAlign: 'center', paddingVertical: 14 },
});
