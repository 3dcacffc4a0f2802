/*
 * Stands between the app and an error thrown while drawing: it swaps the children for a plain
 * text, then records the error and asks for a restart. Nothing sets `hasFailed` back, so the text
 * stays until the guard is mounted anew.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { askForRestart, crashTitle } from '@/app/crashHandlers';
import { recordError } from '@/platform/crashReporter';
import { Colors } from '@/theme/Colors';

type Props = { children: ReactNode };

/** React takes away everything that it can't draw. Without this the parent would be left with an empty page. */
export class DrawingGuard extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * React calls this while drawing, so it may only answer with the new state. Recording and asking
   * wait for `componentDidCatch`, which runs after the text is in place.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordError(error);
    askForRestart(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        <Text style={styles.text}>{crashTitle}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: Colors.loaderBg },
  text: { fontSize: 16, textAlign: 'center', color: Colors.textPrimary },
});
