import { StyleSheet, View } from 'react-native';

import { LoadWaiting } from '@/components/loading/LoadWaiting';
import type { Failure } from '@/services/outcome';
import { Colors } from '@/theme/Colors';

type Props = { failure?: Failure; onRetry: () => void };

/** A questionnaire before its first question. Nothing covers the way out meanwhile. */
export function Opening({ failure, onRetry }: Props) {
  return (
    <View style={styles.page}>
      <LoadWaiting what="the questions" failure={failure} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
