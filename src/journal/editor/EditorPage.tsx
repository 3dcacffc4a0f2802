/*
 * Frames a page of the editor: the fields handed in as children, then the save button and Cancel,
 * all in one scrolling view. It holds no state; the progress of a saving comes in through `Saving`
 * and decides whether the fields take touches and whether the button or the word "Saved" is shown.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SaveButton } from '@/components/button/SaveButton';
import { AboveKeyboard } from '@/components/form/AboveKeyboard';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

export type Saving = {
  isEdit: boolean;
  inProg: boolean;
  isSaved: boolean;
  onLogJournalEntry: () => void;
};

/**
 * `canSave` stands apart from `Saving` because the pages differ: the first needs a note, the
 * second passes true.
 */
type Props = Saving & { canSave: boolean; onCancel: () => void; children: ReactNode };

/** What both pages of the editor have in common: room for the keyboard, and the buttons at the end. */
export function EditorPage({ isEdit, inProg, isSaved, onLogJournalEntry, canSave, onCancel, children }: Props) {
  // Cancel lies outside the view that is held still, so it can be pressed during a saving too.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        {/* What is on its way can't be changed any more. */}
        <View style={[styles.form, (inProg || isSaved) && styles.still]}>{children}</View>
        {isSaved ? (
          <DefaultText color={Colors.themeGreen} style={styles.saved}>
            Saved
          </DefaultText>
        ) : (
          <SaveButton
            text={isEdit ? 'Update Journal' : 'Log Entry'}
            inProg={inProg}
            disabled={!canSave}
            onPress={onLogJournalEntry}
          />
        )}
        <DefaultText color={Colors.textGrey} style={styles.cancel} onPress={onCancel} accessibilityRole="button">
          Cancel
        </DefaultText>
      </ScrollView>
    </AboveKeyboard>
  );
}

/**
 * `still` stops touches, but not typing into a field that already has the focus; the first page's
 * `editable` covers that.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16, paddingBottom: 48, gap: 16 },
  form: { gap: 16 },
  still: { pointerEvents: 'none' },
  saved: { height: 50, lineHeight: 50, textAlign: 'center' },
  cancel: { minHeight: 44, lineHeight: 44, textAlign: 'center' },
});
