/*
 * Asks why an achieved milestone is to be taken back and submits the new answer with that reason.
 * `UncheckSheet` opens as soon as an option is given and shows `UncheckReasonModal`, whose state
 * and submission come from `useUnchecking`. The reason is a tick for a mistake or a written note.
 * Closing is left to the owner through `onClose`, both on dismissal and after saving.
 */
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { SaveButton } from '@/components/button/SaveButton';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { isShown, type MilestoneStatus } from '@/components/milestone/answerMeanings';
import { useUnchecking } from '@/components/milestone/useUnchecking';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { OrLine } from '@/components/text/OrLine';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { smartTexts } from '@/smartdetection/smartTexts';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.uncheck;
const { CHECKBOX_CHECK_GREY, CHECKBOX_UNCHECK_GREY } = ImagesFile.Milestone;
const { NOT_YET, CHOICES } = Enums.BehaviourStatus;

type Milestone = { behaviourId: string; childId: string; onClose: () => void };

/** Opens while an achieved milestone is to be taken back to `uncheckOption`. */
export function UncheckSheet({ uncheckOption, ...milestone }: Milestone & { uncheckOption?: MilestoneStatus }) {
  // Openness is tested against undefined and not by truthiness, so an option with the value 0
  // would open the sheet too. NOT_YET only fills the required prop while the sheet is closed.
  return (
    <QMActionSheet open={uncheckOption !== undefined} onClose={milestone.onClose} accessibilityLabel={texts.title}>
      <UncheckReasonModal uncheckOption={uncheckOption ?? NOT_YET} {...milestone} />
    </QMActionSheet>
  );
}

function UncheckReasonModal({
  behaviourId,
  childId,
  uncheckOption,
  onClose,
}: Milestone & { uncheckOption: MilestoneStatus }) {
  const { isMistake, setMistake, note, setNote, isReady, submit, busy } = useUnchecking({
    behaviourId,
    childId,
    // The day is worked out from the `now` that the hook passes in, not from the moment the sheet
    // was opened.
    answerOn: now => {
      const day = buildDateToSQLFmt(now);
      // `day` is today in either case, but the answer itself carries a date only if the new status
      // is one that `isShown` accepts.
      return { answer: { status: uncheckOption, checkedDate: isShown(uncheckOption) ? day : '' }, day };
    },
    // Only a mistake is tracked; a written note closes the sheet without an event. The sheet
    // closes from this callback and not straight from the button's press.
    onSaved: reason => {
      if (reason.isMistake) analyticsClient.track('Checked off by mistake', { type: 'Click' });
      onClose();
    },
  });

  // The tick and the note are alternatives, so ticking locks the text field. Whether the button
  // can be pressed is decided by the hook's `isReady`.
  return (
    <View style={styles.form}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE}>
        {texts.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {texts.switching(CHOICES[uncheckOption])}
      </DefaultText>
      <DefaultText type={FONT_TYPE.ITALIC} color={Colors.textCol} style={styles.text}>
        {texts.whoReadsIt}
      </DefaultText>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={texts.byMistake}
        aria-checked={isMistake}
        onPress={() => setMistake(!isMistake)}
        style={styles.mistake}
      >
        <Picture source={isMistake ? CHECKBOX_CHECK_GREY : CHECKBOX_UNCHECK_GREY} style={styles.box} />
        <DefaultText>{texts.byMistake}</DefaultText>
      </Touchable>
      <OrLine text={texts.or} />
      <TextField
        value={note}
        onChangeText={setNote}
        isLocked={isMistake}
        multiline
        numberOfLines={4}
        placeholder={texts.placeholder}
      />
      <SaveButton text={texts.submit} inProg={busy} onPress={submit} disabled={!isReady} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14, paddingTop: 8, paddingBottom: 40 },
  text: { lineHeight: 20 },
  mistake: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  box: { width: 24, height: 24 },
});
