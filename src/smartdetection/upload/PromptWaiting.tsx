/*
 * Requests a child's prompt and shows waiting, a failure or a note that there is none. The prompt
 * itself isn't drawn here: `SmartUploadVideo` reads it from the store.
 */
import { StyleSheet, View } from 'react-native';

import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import { useStoreActions } from '@/store/hooks';
import { useLoaded } from '@/store/useLoaded';

/** Stands in for the form while the week's prompt is missing, and asks for it once more. */
export function PromptWaiting({ childId }: { childId: string }) {
  const getPrompt = useStoreActions(actions => actions.getSmartDetectionPromptData);
  // An answer without a prompt becomes an empty array, which is truthy and leads to the note; null
  // would look like loading still.
  const { data, failure, reload } = useLoaded(async () => (await getPrompt({ childId })) ?? [], { key: childId });

  return (
    <View style={styles.waiting}>
      {data ? (
        <DefaultText style={styles.none}>{smartTexts.upload.noIdea}</DefaultText>
      ) : (
        <LoadWaiting what="this week’s idea" failure={failure} onRetry={reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 240, justifyContent: 'center' },
  none: { paddingHorizontal: 32, textAlign: 'center', lineHeight: 20 },
});
