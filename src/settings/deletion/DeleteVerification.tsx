/*
 * Asks for the code that was sent by email and has the service delete the account with it.
 * `useSentCode` requests the code and keeps its id; submitting sends that id together with the
 * digits from `CodeEntry`. An answer can get lost after the service has acted, so the component
 * remembers such a loss and then asks whether the account still exists. The parent component hears
 * of the end only once the deletion is confirmed in one of these two ways.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { isLost } from '@/services/outcome';
import { accountNow } from '@/settings/code/accountNow';
import { CodeEntry } from '@/settings/code/CodeEntry';
import { useSentCode } from '@/settings/code/useSentCode';
import { SheetLink } from '@/settings/deletion/SheetLink';
import verifyMutation, {
  type DeleteVerificationMutation,
} from '@/settings/operations/__generated__/DeleteVerificationMutation.graphql';
import codeQuery, {
  type DeleteVerificationQuery,
} from '@/settings/operations/__generated__/DeleteVerificationQuery.graphql';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { close: () => void; onFinishDeleteAccount: () => void };

export function DeleteVerification({ close, onFinishDeleteAccount }: Props) {
  const email = useStoreState(state => state.currentUser?.email);
  const [otp, setOtp] = useState('');
  // A missing id is passed on as undefined, which `useSentCode` reports as an error while it keeps
  // the former id.
  const { sendOtp, otpId } = useSentCode(async () => {
    const { smsOtp } = await fetchQuery<DeleteVerificationQuery>(codeQuery, { isEmail: true });
    return smsOtp?.id;
  });

  /** The account may be deleted already. */
  const wasLost = useRef(false);
  // Without a lost answer this is false at once and sends no request. The comparison with null is
  // strict because `accountNow` gives undefined when the service can't say, and that must not pass
  // for a deleted account.
  const isGone = async () => wasLost.current && (await accountNow()) === null;

  const { press: submit } = usePress(
    async () => {
      // On a further press after a loss the code may be used up, so sending it again could fail
      // although the account is gone.
      if (await isGone()) return onFinishDeleteAccount();
      const { failure } = await sendMutation<DeleteVerificationMutation>(verifyMutation, {
        otpId: await otpId(),
        otp,
        isEmail: true,
      });
      // Must come before the next line, where `isGone` reads it. A ref shows the new value within
      // this same run; state would not. After a loss, null from `accountNow` finishes the
      // deletion, while undefined shows the error and leaves the next press to ask again.
      if (failure && isLost(failure)) wasLost.current = true;
      if (!failure || (await isGone())) onFinishDeleteAccount();
      else showAlert('Error', failure.message);
    },
    { loader: 'progress' },
  );

  return (
    <View style={styles.form}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} style={styles.text} accessibilityRole="header">
        Account Delete Verification
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text} isSensitive>
        {`We have sent a confirmation code to your email, ${email}, please enter the code to confirm the deletion of your account.`}
      </DefaultText>
      <CodeEntry code={otp} onChange={setOtp} onResend={sendOtp} />
      <ButtonPrimary text="Submit" onPress={submit} disabled={!otp} allowBtnShadow={false} />
      <SheetLink text="Cancel" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 16 },
  text: { textAlign: 'center', lineHeight: 22 },
});
