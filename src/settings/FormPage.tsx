import { useHeaderHeight } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIos } from '@/platform/system';
import { Colors } from '@/theme/Colors';

/** A form on white that scrolls and stays above the keyboard. */
export function FormPage({ children }: PropsWithChildren) {
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();

  return (
    // iOS moves the scroll view's content by itself.
    <KeyboardAvoidingView
      style={styles.screen}
      behavior="padding"
      enabled={!isIos}
      keyboardVerticalOffset={headerHeight}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16 },
});
