/*
 * Shows a form that takes an answer back, either as a mistake or with a note. `useUnchecking`
 * holds the state of the form and does the sending; this component tells it which answer to send
 * and what follows a save, and draws the fields from what it returns. Ticking the mistake box
 * locks the note, and `isReady` governs both the colours of the button and whether it can be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { SaveButton } from '@/components/button/SaveButton';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import type { MilestoneStatus } from '@/components/milestone/answerMeanings';
import { dayOfAnswer } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import { useUnchecking } from '@/components/milestone/useUnchecking';
import { DefaultText } from '@/components/text/DefaultText';
import { useHeldCards } from '@/milestones/checklist/settling';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = answerTexts.uncheck;

type Props = {
  behaviourId: string;
  /**
   * `useStatusChange` keeps the child for whom the sheet was opened and passes it down to here.
   * Reading the selected child from the store instead could take back another child's answer after
   * a switch.
   */
  childId: string;
  /** The status to send. */
  uncheckOption: MilestoneStatus;
  /** Called once the service has taken the answer back. */
  onClose: () => void;
};

/** Asks why an answer is taken back. */
export function UncheckReasonModal({ behaviourId, childId, uncheckOption, onClose }: Props) {
  useHeldCards();
  const { isMistake, setMistake, note, setNote, isReady, submit, busy } = useUnchecking({
    behaviourId,
    childId,
    // The answer itself carries no date, as it is no longer one that counts as seen, yet the
    // request still gets a real day. That day is the one in Greenwich: 20:30 on 4 May at UTC-4 is
    // sent as 5 May.
    answerOn: now => ({ answer: { status: uncheckOption, checkedDate: '' }, day: dayOfAnswer(now) }),
    // The reason is read from what the hook hands over, not from `isMistake` of some render, so
    // the event matches the save that it reports. It is tracked before `onClose`, which lets the
    // owner close the sheet.
    onSaved: ({ isMistake: byMistake }) => {
      analyticsClient.track(`Unchecked Milestone - ${byMistake ? 'Mistake' : 'Description'}`, { type: 'Click' });
      onClose();
    },
  });

  // The words belong to the checkbox, so a press on them counts as well as one on the picture. The
  // note repeats its heading as a label, because a placeholder disappears once something is typed.
  return (
    <View style={styles.content}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={texts.byMistake}
        aria-checked={isMistake}
        onPress={() => setMistake(!isMistake)}
        style={styles.mistake}
      >
        <Picture
          source={isMistake ? ImagesFile.Milestone.CHECKBOX_CHECK_GREY : ImagesFile.Milestone.CHECKBOX_UNCHECK_GREY}
          tintColor={isMistake ? Colors.themeGreen : '#6B6B6B'}
          resizeMode="contain"
          style={styles.box}
        />
        <DefaultText size={FONT_SIZE.LARGE}>{texts.byMistake}</DefaultText>
      </Touchable>
      <DefaultText size={FONT_SIZE.LARGE}>{texts.leaveNote}</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.notice}>
        {texts.whoReadsIt}
      </DefaultText>
      <TextField
        value={note}
        onChangeText={setNote}
        isLocked={isMistake}
        multiline
        numberOfLines={4}
        placeholder={texts.placeholder}
        accessibilityLabel={texts.leaveNote}
      />
      <SaveButton
        text={texts.submit}
        inProg={busy}
        onPress={submit}
        disabled={!isReady}
        bgColor={isReady ? Colors.dangerBg : Colors.btnInActiveGrey}
        textColor={isReady ? Colors.white : Colors.textPrimary}
        allowBtnShadow={false}
      />
    </View>
  );
}

/**
 * The row of the checkbox is at least 48 high, twice its picture, which leaves more room for a
 * finger.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 32 },
  mistake: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  box: { width: 24, height: 24 },
  notice: { lineHeight: 20 },
});
