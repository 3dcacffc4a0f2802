/*
 * Puts a question to the parent and takes an answer in words, with photos or videos if wanted. The
 * state of the answer, from the text to the sending, lives in useJournalAnswer; this card draws it
 * and hands edits and presses back. item.screen chooses between a mint page with the picture above
 * the field and a white page with the picture at the foot. While the entry is busy the field is
 * locked, the media can't be touched and the cross is gone.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ImageIconFiles, Welcome } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { JournalMedia } from '@/home/splash/JournalMedia';
import type { JournalQuestion, SplashProps } from '@/home/splash/splashContents';
import { SplashFrame } from '@/home/splash/SplashFrame';
import { LowerEdge, SplashHeading, SplashPicture } from '@/home/splash/SplashParts';
import { useIsTyping } from '@/home/splash/useIsTyping';
import { useJournalAnswer } from '@/home/splash/useJournalAnswer';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The page, the start of the gradient and the wave over the picture have to share this colour, or
 * a seam would show where they meet.
 */
const MINT = '#CBF2EF';
const title = 'Thoughtful Thursday';

type Props = SplashProps<JournalQuestion> & { onFinish: () => void };

/** A question to the parent; the answer goes into the journal. */
export function SplashJournal({ item, showModal, setShowModal, onFinish }: Props) {
  const { data, screen } = item;
  // close is the plain setShowModal, not the one withheld from the frame while busy, so the hook
  // can close the card even then.
  const entry = useJournalAnswer({ question: data.question, onFinish, close: setShowModal });
  // The white layout drops its media row, its button and the picture's edge while this is true,
  // which leaves more room for the field. The mint layout takes no notice of it.
  const isTyping = useIsTyping();
  // canSend disables the send button in both layouts. The mint one also swaps the button for a
  // spinner while busy; the white one keeps the button and swaps just its label, so there canSend
  // alone decides whether a second press counts.
  const { text, answer, setAnswer, canSend, busy, send } = entry;

  const heading = (
    <SplashHeading picture={Welcome.PENCIL_LARGE} size={40} tint={screen ? undefined : Colors.graphPillGreen}>
      {title}
    </SplashHeading>
  );
  // Shows the text that the hook gives back, not data.question, so that what is read here agrees
  // with what the hook works on.
  const question = (
    <DefaultText
      type={FONT_TYPE.BOLD}
      size={FONT_SIZE.LARGE}
      color={screen ? Colors.themeGreen : Colors.textCol}
      style={styles.question}
    >
      {text}
    </DefaultText>
  );
  // The field starts lower in the mint layout, 80 against 110, where it shares the page with a
  // picture above it.
  const answerBox = (
    <TextField
      value={answer}
      onChangeText={setAnswer}
      isLocked={busy}
      multiline
      autoCorrect
      placeholder="Create a memory..."
      fieldStyle={{ minHeight: screen ? 80 : 110 }}
    />
  );
  const media = <JournalMedia entry={entry} labelColor={screen ? Colors.themeGreen : Colors.textCol} />;

  // Without a handler SplashFrame draws no cross, and its back action does nothing, so the parent
  // can't leave until busy ends. An undefined backgroundColor brings in the frame's default of
  // white.
  return (
    <SplashFrame
      showModal={showModal}
      setShowModal={busy ? undefined : setShowModal}
      accessibilityLabel={title}
      backgroundColor={screen ? MINT : undefined}
    >
      {screen ? (
        <>
          <Gradient
            stops={[
              [MINT, 0],
              [Colors.white, 1],
            ]}
            style={styles.strip}
          />
          <View style={styles.top}>
            {heading}
            {question}
          </View>
          <SplashPicture uri={data.imageUrl} style={styles.picture}>
            <View style={styles.wave}>
              <LowerEdge color={MINT} isWave />
            </View>
          </SplashPicture>
          <View style={styles.band}>
            {answerBox}
            <View style={styles.row}>
              {media}
              {busy ? (
                <ActivityIndicator size={35} color={Colors.themeGreen} accessibilityLabel="Saving" />
              ) : (
                <Touchable onPress={send} disabled={!canSend} accessibilityLabel="Send" style={styles.send}>
                  <Picture
                    source={ImageIconFiles.MESSAGE}
                    resizeMode="contain"
                    tintColor={canSend ? Colors.themeGreen : Colors.textSecondary}
                    style={styles.sendIcon}
                  />
                </Touchable>
              )}
            </View>
          </View>
        </>
      ) : (
        <>
          <View style={[styles.top, styles.plainTop]}>
            {heading}
            {question}
          </View>
          <View style={styles.band}>
            {answerBox}
            {!isTyping && (
              <View style={styles.row}>
                {media}
                <Touchable
                  onPress={send}
                  disabled={!canSend}
                  accessibilityLabel="Submit"
                  style={[styles.submit, !canSend && styles.inert]}
                >
                  {busy ? (
                    <ActivityIndicator size={40} color={Colors.white} accessibilityLabel="Saving" />
                  ) : (
                    <DefaultText type={FONT_TYPE.BOLD} color={Colors.white}>
                      Submit
                    </DefaultText>
                  )}
                </Touchable>
              </View>
            )}
          </View>
          <SplashPicture uri={data.imageUrl} style={styles.picture}>
            {!isTyping && <LowerEdge color={Colors.white} />}
          </SplashPicture>
        </>
      )}
    </SplashFrame>
  );
}

/**
 * The wave is a LowerEdge turned upside down: its flat side, drawn at the top, lands at the
 * bottom, and the mint seems to rise into the picture. The bottom of -1 makes it overlap the
 * picture's end by one unit, so no thin line is left between the two. inert merely dims the
 * button; the disabled prop is what stops the press.
 */
const styles = StyleSheet.create({
  strip: { height: 80 },
  top: { gap: 14, paddingHorizontal: 24, paddingBottom: 16, backgroundColor: Colors.white },
  plainTop: { paddingTop: 84 },
  question: { textAlign: 'center', lineHeight: 24 },
  picture: { flex: 1, minHeight: 160 },
  wave: { position: 'absolute', left: 0, right: 0, bottom: -1, transform: [{ scaleY: -1 }] },
  band: { width: '95%', alignSelf: 'center', gap: 8, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 60 },
  send: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: MINT,
  },
  sendIcon: { width: 32, height: 32 },
  submit: {
    width: 140,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.graphPillGreen,
  },
  inert: { opacity: 0.5 },
});
