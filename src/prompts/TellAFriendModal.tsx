/*
 * Asks the parent to share the app and reports the outcome to the service as YES or DELAYED. YES
 * goes out only after the share sheet reports that something was shared. The no button sends
 * nothing by itself: it opens the feedback sheet, and DELAYED follows from that sheet's onClose,
 * with or without a message. An answer that is accepted closes the prompt, whichever of the two it
 * was.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { SHAREBODY } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { openShareSheet } from '@/platform/share';
import { NoThanksPopUp } from '@/prompts/NoThanksPopUp';
import answerMutation, {
  type TellAFriendModalMutation,
} from '@/prompts/operations/__generated__/TellAFriendModalMutation.graphql';
import { PromptPage } from '@/prompts/PromptPage';
import { promptTexts } from '@/prompts/promptTexts';
import { mutate } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { YES, DELAYED } = Enums.TellAFriendResponse;
const texts = promptTexts.tellAFriend;

type Props = {
  /**
   * Called once the service has accepted an answer, not when a button is pressed.
   */
  close: () => void;
  /** The answer got lost: without a connection nobody is kept from the app. */
  putOff: () => void;
};

export function TellAFriendModal({ close, putOff }: Props) {
  const [isFeedbackOpen, setFeedbackOpen] = useState(false);

  const answer = (userResponse: number) =>
    mutate<TellAFriendModalMutation>({
      mutation: answerMutation,
      input: { userResponse },
      onSuccess: close,
      // A refusal by the service leaves the prompt open, so the parent can answer again. Any other
      // failure shows the message and then gives up through putOff.
      onFailure: (message, fromService) => {
        showAlert(message);
        if (!fromService) putOff();
      },
    });

  const share = usePress(async () => {
    const { title, message, STORE_LINK: url } = SHAREBODY;
    // A share sheet that fails counts as dismissed: no answer is sent and the prompt stays as it
    // was, with both buttons usable again.
    const outcome = await openShareSheet({ title, message, url }).catch(() => 'dismissed');
    if (outcome === 'shared') await answer(YES);
  });
  // Wired to the sheet's onClose rather than to the form's, which only sets the sheet to closed. A
  // dismissed sheet and a sent message therefore share this one path.
  const delay = usePress(() => {
    // Done before the answer is sent, so that after a refusal the question is in front again,
    // without the sheet over it.
    setFeedbackOpen(false);
    return answer(DELAYED);
  });

  return (
    <PromptPage
      title={texts.title}
      yes={{ text: texts.yes, onPress: share.press }}
      no={{ text: texts.no, onPress: () => setFeedbackOpen(true) }}
      disabled={share.busy || delay.busy}
      sheet={
        <QMActionSheet
          open={isFeedbackOpen}
          onClose={delay.press}
          accessibilityLabel={promptTexts.feedback.tellAFriend.title}
        >
          <NoThanksPopUp isTellAFriend onClose={() => setFeedbackOpen(false)} />
        </QMActionSheet>
      }
    >
      <Picture source={ImageIconFiles.LOVING} resizeMode="contain" style={styles.picture} />
      <DefaultText size={FONT_SIZE.XXX_LARGE} color={Colors.themeGreen} style={styles.text} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
        {texts.question}
      </DefaultText>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
        {texts.request}
      </DefaultText>
      <DefaultText type={FONT_TYPE.ITALIC} color={Colors.textCol} style={styles.text}>
        {texts.thanks}
      </DefaultText>
    </PromptPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 90 },
  text: { textAlign: 'center', lineHeight: undefined },
});
