/*
 * Lets a parent invite a clinic by mail address or by clinic code and reports the outcome in an
 * alert. The two inputs exclude each other: text in one locks the other, so a submission carries
 * one of them and an empty string for the other. Pressing the button runs the invitation through
 * usePress, which supplies the busy flag, and an accepted invitation ends in an alert whose button
 * closes the sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { links } from '@/common/links';
import type { Child } from '@/common/types';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { TextField } from '@/components/form/TextField';
import { CLINIC_CODE_LENGTH, inviteClinic } from '@/components/invite/inviteClinic';
import { DefaultText } from '@/components/text/DefaultText';
import { OrLine } from '@/components/text/OrLine';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { inviteClinicTexts as texts } from '@/reports/nextSteps/inviteClinicTexts';
import { QuestionBoxItem } from '@/reports/pieces/QuestionBoxItem';
import { openUrl } from '@/services/share';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { onClose: () => void; /** The selected one unless it is given. */ child?: Partial<Child> };

/** The content of a sheet in which a parent invites the child's clinic, by its address or by its code. */
export function InviteClinic({ onClose, child: given }: Props) {
  const [email, setEmail] = useState('');
  const [code, setCode] = useState('');
  const selected = useStoreState(state => state.child);
  // A child passed in wins over the one selected in the store. The consent text and the invitation
  // both use this value, so they speak of the same child.
  const child = given ?? selected;
  const hasOpenQuestion = useStoreState(state => state.keyboardVerticalOffset);
  // Runs only after an accepted invitation. A refused one leaves the fields as they are, so the
  // parent can correct the entry and try again. The sheet closes when the alert is confirmed, not
  // before.
  const sendInvitation = useSendInvitation(child, () => {
    setEmail('');
    showAlert(texts.invited, '', [{ text: texts.ok, onPress: onClose }]);
  });
  // The arrow function is made anew at each render and so sends the values currently in the
  // fields.
  const { press: onSubmit, busy } = usePress(() => sendInvitation(email, code), { loader: 'progress' });

  // An address needs just to be non-empty for the button to open up, and its form is not checked
  // here. A code must have its full length, which maxLength also keeps it from exceeding. To
  // switch from one input to the other, the parent first has to empty the one in use.
  return (
    <View style={[styles.form, hasOpenQuestion && styles.aboveKeyboard]}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <QuestionBoxItem questionData={TextConstant.ContactPrimaryCareDetails} titleColor={Colors.textPrimary} />
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.consent}>
        {texts.consent}
        {child.firstName}
        {texts.consentEnd}
        <DefaultText color={Colors.themeGreen} style={styles.link} onPress={() => void openUrl(links.privacy_Policy)}>
          {texts.privacyPolicy}
        </DefaultText>
      </DefaultText>
      <TextField
        label={texts.email}
        placeholder={texts.emailExample}
        value={email}
        onChangeText={setEmail}
        // Only one of the two is sent.
        isLocked={code !== ''}
        keyboardType="email-address"
        autoCapitalize="none"
        textContentType="emailAddress"
      />
      <OrLine text={texts.or} />
      <TextField
        label={texts.code}
        placeholder={texts.codeExample}
        value={code}
        onChangeText={setCode}
        isLocked={email !== ''}
        autoCapitalize="none"
        maxLength={CLINIC_CODE_LENGTH}
      />
      <ButtonPrimary
        text={texts.submit}
        onPress={onSubmit}
        disabled={busy || (!email && code.length < CLINIC_CODE_LENGTH)}
        allowBtnShadow={false}
      />
    </View>
  );
}

function useSendInvitation(child: Partial<Child>, onInvited: () => void) {
  const currentUser = useStoreState(state => state.currentUser);

  // Resolves in both cases after showing the outcome. A refusal is told by alert and is not
  // thrown.
  return async (clinicEmail: string, clinicIcode: string) => {
    // Chosen by the address alone, which is enough because the code can be filled only while the
    // address is empty.
    const unexplained = clinicEmail ? texts.emailRefused : texts.codeRefused;
    // The default steps in when no message is given, that is for undefined; a message that is
    // present is shown as it came.
    const { outcome, message = unexplained } = await inviteClinic({ child, currentUser }, { clinicEmail, clinicIcode });
    if (outcome === 'accepted') onInvited();
    else showAlert(message);
  };
}

/**
 * In the form's style list aboveKeyboard comes after form, so its bottom padding of 80 replaces
 * the 24 while an offset is set.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingBottom: 24 },
  aboveKeyboard: { paddingBottom: 80 },
  title: { textAlign: 'center' },
  consent: { lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
