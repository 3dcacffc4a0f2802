import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/LoadFailed';
import type { Failure } from '@/services/outcome';
import { Colors } from '@/theme/Colors';

type Props = { failure?: Failure; onRetry: () => void };

/** A questionnaire before its first question. Nothing covers the way out meanwhile. */
export function Opening({ failure, onRetry }: Props) {
  if (failure) return <LoadFailed what="the questions" failure={failure} onRetry={onRetry} style={styles.page} />;
  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.white } });
