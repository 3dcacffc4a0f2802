import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { helpMutation } from '@/prompts/operations/PromptOperations';

import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { usePress } from '@/common/usePress';
import { ButtonPrimary } from '@/components/ButtonPrimary';
import { DefaultText } from '@/components/DefaultText';
import { TextField } from '@/components/form/TextField';
import { showAlert } from '@/platform/alert';
import type { NoThanksPopUpMutation } from '@/prompts/operations/__generated__/NoThanksPopUpMutation.graphql';
import { promptTexts } from '@/prompts/promptTexts';
import { updateShowRatingPopup } from '@/prompts/updateShowRatingPopup';
import { mutate } from '@/services/GraphqlClient';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { RATING, TELL_A_FRIEND } = Enums.ProblemType;

type Props = { onClose: () => void; isTellAFriend?: boolean };

/** Asks a parent who has said no what could be better; the content of a sheet, which keeps it above the keyboard. */
export function NoThanksPopUp({ onClose, isTellAFriend = false }: Props) {
  const [message, setMessage] = useState('');
  const setShowProgressLoader = useStoreActions(actions => actions.setShowProgressLoader);
  const texts = isTellAFriend ? promptTexts.feedback.tellAFriend : promptTexts.feedback.rating;

  const thank = () => {
    const { heading, body, buttonText } = QMSTATICTEXTS.RatingFeedbackPopup.ratingFeedbackAlert;
    setMessage('');
    showAlert(heading, body, [{ text: buttonText, onPress: onClose }], { cancelable: false });
  };

  const { press: onSend, busy } = usePress(() => {
    setShowProgressLoader(true);
    return mutate<NoThanksPopUpMutation>({
      mutation: helpMutation,
      input: { questionHelp: message, problemType: isTellAFriend ? TELL_A_FRIEND : RATING },
      onSuccess: () => {
        setShowProgressLoader(false);
        if (isTellAFriend) onClose();
        else void updateShowRatingPopup(thank);
      },
      onFailure: error => {
        setShowProgressLoader(false);
        showAlert('Error', error);
      },
    });
  });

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
        minHeight={165}
        value={message}
        onChangeText={setMessage}
        placeholder={texts.placeholder}
      />
      <ButtonPrimary text={texts.send} onPress={onSend} disabled={!message || busy} allowBtnShadow={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 16 },
  text: { lineHeight: 20 },
});
