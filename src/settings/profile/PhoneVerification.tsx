/*
 * Takes the code that was sent to a new phone number and has the service verify it. useSentCode
 * gives the id of the sent code, which goes out together with the typed code and the number.
 * Success closes the sheet, loads the user again and returns to the settings. A refusal closes the
 * sheet with an alert, while a lost answer leaves it open for another try.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Navigation, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { isLost } from '@/services/outcome';
import { accountNow } from '@/settings/code/accountNow';
import { CODE_LENGTH, CodeEntry } from '@/settings/code/CodeEntry';
import { useSentCode } from '@/settings/code/useSentCode';
import verifyMutation, {
  type PhoneVerificationMutation,
} from '@/settings/operations/__generated__/PhoneVerificationMutation.graphql';
import codeQuery, {
  type PhoneVerificationQuery,
} from '@/settings/operations/__generated__/PhoneVerificationQuery.graphql';
import { useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  phoneNum: string;
  selectedCcode: string | null;
  navigation: Navigation<SettingsRoutes>;
  onClose: () => void;
};

export function PhoneVerification({ phoneNum, selectedCcode, navigation, onClose }: Props) {
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  // Kept as text, so leading zeros survive and the length can be compared with CODE_LENGTH.
  const [otp, setOtp] = useState('');
  // Gives back the id of the sent code, or undefined when the answer holds none.
  const { sendOtp, otpId } = useSentCode(async () => {
    const number = { phone: phoneNum, countryCode: selectedCcode };
    return (await fetchQuery<PhoneVerificationQuery>(codeQuery, number)).smsOtp?.id;
  });
  useOnFocus(() => nameScreen('Enter OTP'));
  /** The answer to this try, or to one before, was lost. */
  const mayBeVerified = useRef(false);

  // A first try can verify the number and lose its answer. If the next one is then refused, the
  // account is looked up, and finding this number on it counts as success.
  const { press: verify } = usePress(
    async () => {
      const { failure } = await sendMutation<PhoneVerificationMutation>(verifyMutation, {
        otpId: await otpId(),
        otp,
        phone: phoneNum,
      });
      // Once set it stays set, so it also covers a refusal several tries later.
      if (failure && isLost(failure)) mayBeVerified.current = true;
      // The account is read only after a failure, and only if some answer was lost; a plain
      // refusal costs no extra request. Without an account the comparison fails, and the try
      // counts as not verified.
      const isVerified = !failure || (mayBeVerified.current && (await accountNow())?.phone === phoneNum);
      // Without an answer, the code can be sent again.
      if (isVerified || failure.fromService) onClose();
      // Comes after closing, so the alert isn't asked for while the sheet is still meant to be
      // open.
      if (!isVerified) return showAlert('Error', failure.message);
      fetchCurrentUser();
      // With pop it goes back to the settings screen already in the stack instead of adding a
      // second one.
      navigation.navigate('Settings', undefined, { pop: true });
    },
    { loader: 'progress' },
  );

  return (
    <View style={styles.form}>
      <DefaultText size={FONT_SIZE.XX_LARGE} style={styles.text} accessibilityRole="header">
        Phone Verification
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        Please enter the verification code you just received on your mobile device.
      </DefaultText>
      <CodeEntry code={otp} onChange={setOtp} onResend={sendOtp} />
      <ButtonPrimary text="Continue" onPress={verify} disabled={otp.length < CODE_LENGTH} allowBtnShadow={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 16 },
  text: { textAlign: 'center' },
});
