/*
 * Collects the reason for unchecking a milestone and sends it with the request. There are two ways
 * to be ready: ticking the box for a mistake or typing a reason, and the box takes precedence over
 * the text. A failed request shows its message and leaves the form as it was; a successful one
 * closes it, after tracking the event if it was a mistake.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { uncheckMilestone } from '@/classic/milestones/saveMilestone';
import { type Milestone, milestoneIdOf } from '@/classic/milestones/types';
import { SaveButton } from '@/components/button/SaveButton';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Both the label of the checkbox and the name of the tracked event, so rewording it also renames
 * the event in the analytics.
 */
const byMistake = 'Checked off by mistake';

type Props = {
  /**
   * Asks only for the two ids and the text, so a caller can pass an object that is not a full
   * `Milestone`.
   */
  behaviour: Pick<Milestone, 'id' | 'behaviour_id'> & { readonly text?: string | null };
  childId: string;
  /** Called once the milestone is taken back. */
  onClose: () => void;
};

/** Asks why a milestone is taken back. */
export function UncheckReasonModal({ behaviour, childId, onClose }: Props) {
  // Survives ticking the box: the field then shows a fixed sentence and is locked, but this state
  // is untouched, so unticking brings the typed reason back.
  const [reason, setReason] = useState('');
  const [checkedOffByMistake, setMistake] = useState(false);
  // Blank text doesn't count: three spaces are trimmed to nothing and leave Submit disabled,
  // unless the box is ticked.
  const isReady = checkedOffByMistake || reason.trim() !== '';

  const { press: submit, busy } = usePress(async () => {
    // With the box ticked, neither the fixed sentence nor an earlier typed reason is sent, just an
    // empty text and the flag. Otherwise the reason goes out as typed, since the trimming above
    // serves only the check.
    const { failure } = await uncheckMilestone({
      behaviourId: milestoneIdOf(behaviour),
      childId,
      uncheckingText: checkedOffByMistake ? '' : reason,
      checkedOffByMistake,
    });
    if (failure) return showAlert(failure.message);
    // Comes after the failure check, so a refused request isn't counted and a retry doesn't count
    // twice.
    if (checkedOffByMistake) analyticsClient.track(byMistake, { type: 'Click' });
    onClose();
  });

  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        Want to uncheck the following milestone?
      </DefaultText>
      <DefaultText color={Colors.themeGreen} style={styles.text}>
        {behaviour.text}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        Please provide additional context for unchecking this milestone. This will help your physician determine if
        turther follow-up is necessary.
      </DefaultText>
      <DefaultText type={FONT_TYPE.ITALIC} style={styles.text}>
        Reasons will be viewable to your physician if you have added them as a caregiver.
      </DefaultText>
      <Touchable
        onPress={() => setMistake(!checkedOffByMistake)}
        accessibilityRole="checkbox"
        accessibilityLabel={byMistake}
        aria-checked={checkedOffByMistake}
        style={styles.mistake}
      >
        <Picture
          source={checkedOffByMistake ? ImagesFile.Milestone.CHECKBOX_CHECK : ImagesFile.Milestone.CHECKBOX_UNCHECK}
          style={styles.box}
        />
        <DefaultText>{byMistake}</DefaultText>
      </Touchable>
      <TextField
        value={checkedOffByMistake ? "I didn't mean to check this off." : reason}
        onChangeText={setReason}
        isLocked={checkedOffByMistake}
        multiline
        numberOfLines={4}
        placeholder="e.g. Cannot recreate behavior"
        fieldStyle={styles.field}
      />
      <SaveButton text="Submit" inProg={busy} disabled={!isReady} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, paddingBottom: 32 },
  text: { lineHeight: 20 },
  mistake: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  box: { width: 24, height: 24 },
  field: { height: 200 },
});
