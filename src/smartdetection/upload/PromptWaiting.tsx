import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/loading/LoadFailed';
import { DefaultText } from '@/components/text/DefaultText';
import { type Failure, failureOf } from '@/services/outcome';
import { smartTexts } from '@/smartdetection/smartTexts';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** Stands in for the form while the week's prompt is missing, and asks for it once more. */
export function PromptWaiting({ childId }: { childId: string }) {
  const getPrompt = useStoreActions(actions => actions.getSmartDetectionPromptData);
  const [state, setState] = useState<'asking' | 'none' | Failure>('asking');

  useEffect(() => {
    if (state !== 'asking') return;
    getPrompt({ childId }).then(
      () => setState('none'),
      error => setState(failureOf(error)),
    );
  }, [state, childId, getPrompt]);

  if (typeof state === 'object')
    return <LoadFailed what="this week’s idea" failure={state} onRetry={() => setState('asking')} />;
  return (
    <View style={styles.waiting}>
      {state === 'asking' ? (
        <ActivityIndicator color={Colors.themeGreen} accessibilityLabel="Loading" />
      ) : (
        <DefaultText style={styles.none}>{smartTexts.upload.noIdea}</DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 240, justifyContent: 'center' },
  none: { paddingHorizontal: 32, textAlign: 'center', lineHeight: 20 },
});
