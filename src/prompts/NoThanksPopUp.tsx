/*
 * Collects a message and sends it with the problem type of the prompt it belongs to. After a
 * rating prompt it then runs updateShowRatingPopup and thanks the parent in an alert, whose button
 * calls onClose. After a tell-a-friend prompt it calls onClose directly, and the screen around it
 * sends the answer. A failed send leaves the form open with its text.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import helpMutation, {
  type NoThanksPopUpMutation,
} from '@/prompts/operations/__generated__/NoThanksPopUpMutation.graphql';
import { promptTexts } from '@/prompts/promptTexts';
import { updateShowRatingPopup } from '@/prompts/updateShowRatingPopup';
import { sendMutation } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { RATING, TELL_A_FRIEND } = Enums.ProblemType;

type Props = { onClose: () => void; isTellAFriend?: boolean };

/** Asks a parent who has said no what could be better; the content of a sheet, which keeps it above the keyboard. */
export function NoThanksPopUp({ onClose, isTellAFriend = false }: Props) {
  const [message, setMessage] = useState('');
  const texts = isTellAFriend ? promptTexts.feedback.tellAFriend : promptTexts.feedback.rating;

  const thank = () => {
    const { heading, body, buttonText } = QMSTATICTEXTS.RatingFeedbackPopup.ratingFeedbackAlert;
    // An empty message also disables the send button while the alert is up.
    setMessage('');
    // onClose is handed to the alert's button, so the form stays until the thanks have been
    // acknowledged.
    showAlert(heading, body, [{ text: buttonText, onPress: onClose }], { cancelable: false });
  };

  /** Pressed again because of what follows it, the same message must not arrive twice. */
  const accepted = useRef('');

  const send = async () => {
    // If the message was accepted but thank never ran, a second press skips the mutation and
    // repeats only the step after it. An edited message differs from the accepted one and is sent
    // anew. The initial empty string can't match, because the button is disabled without text.
    if (accepted.current !== message) {
      const { failure } = await sendMutation<NoThanksPopUpMutation>(helpMutation, {
        questionHelp: message,
        problemType: isTellAFriend ? TELL_A_FRIEND : RATING,
      });
      // Returns before accepted is set, so the next press sends the same text again.
      if (failure) return showAlert('Error', failure.message);
      accepted.current = message;
    }
    if (isTellAFriend) onClose();
    else await updateShowRatingPopup(thank);
  };
  const { press: onSend, busy } = usePress(send, { loader: 'progress' });

  return (
    <View style={styles.form}>
      <DefaultText size={FONT_SIZE.X_LARGE} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
        {texts.text}
      </DefaultText>
      <TextField
        label={promptTexts.feedback.label}
        multiline
        numberOfLines={4}
        fieldStyle={styles.message}
        value={message}
        onChangeText={setMessage}
        placeholder={texts.placeholder}
      />
      <ButtonPrimary text={texts.send} onPress={onSend} disabled={!message || busy} allowBtnShadow={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { minHeight: 165 },
  form: { gap: 16, paddingVertical: 16 },
  text: { lineHeight: 20 },
});
