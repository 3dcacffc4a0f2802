import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/LoadFailed';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** Stands in for the form while the week's prompt is missing, and asks for it once more. */
export function PromptWaiting({ childId }: { childId: string }) {
  const getPrompt = useStoreActions(actions => actions.getSmartDetectionPromptData);
  const [state, setState] = useState<'asking' | 'failed' | 'none'>('asking');

  useEffect(() => {
    if (state !== 'asking') return;
    getPrompt({ childId }).then(
      () => setState('none'),
      () => setState('failed'),
    );
  }, [state, childId, getPrompt]);

  if (state === 'failed') return <LoadFailed what="this week’s idea" onRetry={() => setState('asking')} />;
  return (
    <View style={styles.waiting}>
      {state === 'asking' && <ActivityIndicator color={Colors.themeGreen} accessibilityLabel="Loading" />}
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { height: 240, justifyContent: 'center' } });
