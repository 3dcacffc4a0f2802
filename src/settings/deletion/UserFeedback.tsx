/*
 * Asks why the account is to be deleted and sends the answer as a help request. Both a sent answer
 * and a skipped question end in the same callback, which in `AccountDeletion` brings up the code
 * step. Nothing is deleted here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { SheetLink } from '@/settings/deletion/SheetLink';
import feedbackMutation, {
  type UserFeedbackMutation,
} from '@/settings/operations/__generated__/UserFeedbackMutation.graphql';
import { usePress } from '@/store/usePress';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** `onSubmitFeedback`: the parent has said why, or doesn't want to. */
export function UserFeedback({ onSubmitFeedback }: { onSubmitFeedback: () => void }) {
  const [questionHelp, setQuestionHelp] = useState('');

  // `busy` locks both buttons while the request runs. If Skip stayed open, it could move on to the
  // next step while an answer is still on its way, and a failure would then be shown over that
  // step.
  const { press: submit, busy } = usePress(async () => {
    // The report of a problem uses the same `userHelp` field of the service; `problemType` marks
    // this one as belonging to a deletion.
    const { failure } = await sendMutation<UserFeedbackMutation>(feedbackMutation, {
      problemType: Enums.ProblemType.ACCOUNT_DELETION,
      questionHelp,
    });
    // A failure keeps the step and the typed text, so the user can submit again, or skip: the
    // deletion doesn't depend on the feedback getting through.
    if (failure) showAlert('Error', failure.message);
    else onSubmitFeedback();
  });

  return (
    <View style={styles.form}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.question} accessibilityRole="header">
        Before you leave, can we ask why you decided to delete your account?
      </DefaultText>
      <TextField
        label="Message"
        multiline
        numberOfLines={4}
        fieldStyle={styles.message}
        value={questionHelp}
        onChangeText={setQuestionHelp}
        placeholder="Briefly explain what we can do better"
      />
      <ButtonPrimary text="Submit" onPress={submit} disabled={!questionHelp || busy} allowBtnShadow={false} />
      <SheetLink text="Skip" onPress={onSubmitFeedback} disabled={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 16 },
  question: { textAlign: 'center' },
  message: { minHeight: 154 },
});
