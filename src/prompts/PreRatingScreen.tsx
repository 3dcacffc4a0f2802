/*
 * Asks for a store rating and leads to one of three ends. A yes is recorded through
 * updateShowRatingPopup, then the prompt closes and the store's review is requested. A no is
 * recorded the same way, then opens the feedback sheet, and the prompt closes when that sheet
 * does. If recording is put off, the prompt closes at once. Each end passes through finishLogin
 * before close, so a waiting log-in is not left hanging.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LogoImg } from '@/assets/Images';
import { IconComponent } from '@/components/icon/IconComponent';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { requestStoreReview } from '@/platform/review';
import { NoThanksPopUp } from '@/prompts/NoThanksPopUp';
import { PromptPage } from '@/prompts/PromptPage';
import { promptTexts } from '@/prompts/promptTexts';
import { updateShowRatingPopup } from '@/prompts/updateShowRatingPopup';
import { useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const texts = promptTexts.rating;
const STARS = [1, 2, 3, 4, 5];

type Props = {
  /**
   * Both DuePrompt and Prompt clear isReview here, which removes this screen and makes room for
   * the tell-a-friend prompt.
   */
  close: () => void;
  /** Finishes a log-in that waits for the end of this prompt. */
  onSuccessLogin?: () => void;
  /** The next prompt finishes the log-in. */
  isTellAFriend?: boolean;
  /** Shown in the signed-in app: there is no log-in to finish. */
  authPinValidation?: boolean;
};

export function PreRatingScreen({ close, onSuccessLogin, isTellAFriend = false, authPinValidation = false }: Props) {
  const [isFeedbackOpen, setFeedbackOpen] = useState(false);
  // A ref, because onFeedbackClosed may run from a render older than the change and must still see
  // it.
  const hasSentFeedback = useRef(false);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);

  // With isTellAFriend set, a log-in is left waiting: the next prompt calls the same callback when
  // it closes. Calling it here too would finish the log-in twice.
  const finishLogin = () => {
    if (!authPinValidation && !isTellAFriend) onSuccessLogin?.();
  };

  /** Without a connection nobody is kept from the app: the service has it ask again. */
  const putOff = () => {
    finishLogin();
    close();
  };

  // The prompt is closed before the review is requested, so a failing request shows an alert but
  // can't keep the parent here.
  const rateNow = usePress(() =>
    updateShowRatingPopup(() => {
      finishLogin();
      fetchCurrentUser();
      close();
      requestStoreReview().catch((error: Error) => showAlert(error.message));
    }, putOff),
  );
  // The sheet opens only from the first callback; putOff skips the feedback altogether.
  const decline = usePress(() => updateShowRatingPopup(() => setFeedbackOpen(true), putOff));

  // Only marks the feedback as sent and closes the sheet; the prompt itself is ended by
  // onFeedbackClosed.
  const onFeedbackSent = () => {
    hasSentFeedback.current = true;
    setFeedbackOpen(false);
  };
  /** However the sheet comes to close. */
  const onFeedbackClosed = () => {
    setFeedbackOpen(false);
    finishLogin();
    // A sheet dismissed without a message leaves the user's record as it was loaded.
    if (hasSentFeedback.current) fetchCurrentUser();
    close();
  };

  return (
    <PromptPage
      title={texts.title}
      yes={{ text: texts.yes, onPress: rateNow.press }}
      no={{ text: texts.no, onPress: decline.press }}
      disabled={rateNow.busy || decline.busy}
      sheet={
        <QMActionSheet
          open={isFeedbackOpen}
          onClose={onFeedbackClosed}
          accessibilityLabel={promptTexts.feedback.rating.title}
        >
          <NoThanksPopUp onClose={onFeedbackSent} />
        </QMActionSheet>
      }
    >
      <Picture source={LogoImg.LOGO} resizeMode="contain" style={styles.logo} />
      <DefaultText size={FONT_SIZE.XXX_LARGE} style={styles.title} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        {texts.request}
      </DefaultText>
      <View style={styles.stars}>
        {STARS.map(star => (
          <IconComponent key={star} type={IconType.FontAwesome} name="star" size={32} color={Colors.loaderBg} />
        ))}
      </View>
    </PromptPage>
  );
}

const styles = StyleSheet.create({
  logo: { width: '75%', height: 160 },
  title: { textAlign: 'center' },
  stars: { flexDirection: 'row', gap: 10, paddingVertical: 16 },
});
