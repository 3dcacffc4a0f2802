/*
 * Shows the note field of a milestone and, below it, a line that tells how saving stands. The
 * text, the state and the saving all belong to useNote; this component only connects them to the
 * field. Leaving the field saves, and the retry button calls the same function.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { type NoteOptions, useNote } from '@/milestones/detail/useNote';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Holds the placeholder and also the wording for each state, so a state that useNote adds needs an
 * entry under its own name here.
 */
const texts = detailTexts.note;

/** The family's own words on a milestone. */
export function MilestoneNote(options: NoteOptions) {
  const { note, state, save, onChangeText } = useNote(options);

  // The row for the state is rendered even when it is empty, because a live region has to exist
  // before its content changes for the change to be announced.
  return (
    <View style={styles.section}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE}>
        {TextConstant.mileStoneDetailText.LeaveANote}
      </DefaultText>
      <TextField
        value={note}
        onChangeText={onChangeText}
        onBlur={save}
        multiline
        numberOfLines={4}
        autoCorrect
        returnKeyType="done"
        blurOnSubmit
        placeholder={texts.placeholder}
        accessibilityLabel={TextConstant.mileStoneDetailText.LeaveANote}
      />
      <View accessibilityLiveRegion="polite" style={styles.state}>
        {state && (
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {texts[state]}
          </DefaultText>
        )}
        {state === 'unsaved' && (
          <Touchable onPress={save} accessibilityLabel={detailTexts.retry} reach={14}>
            <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen1}>
              {detailTexts.retry}
            </DefaultText>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The section's gap of 12 less 4 puts the state 8 below the field, and of its height of 20 only 4
 * count towards the section's own.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  /** Keeps its place, so that nothing below moves when it speaks. */
  state: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 20, marginTop: -4, marginBottom: -16 },
});
