/*
 * Gives the children of a settings page a padded scroll area inside a wrapper that fills the
 * screen.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/form/AboveKeyboard';
import { Colors } from '@/theme/Colors';

/** A form on white that scrolls and stays above the keyboard. */
export function FormPage({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();

  // With "handled" a button in the form gets its tap while the keyboard is open; by default that
  // first tap would only close the keyboard. The inline bottom padding overrides the 16 of `page`:
  // an inset of 34 gives 58.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}
      >
        {children}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16 },
});
