/*
 * Wraps the shared media picker for the journal card, fed from the entry of useJournalAnswer, and
 * shuts out touches while that entry is busy.
 */
import { StyleSheet, View } from 'react-native';

import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import type { useJournalAnswer } from '@/home/splash/useJournalAnswer';

/**
 * Taken from the hook's return type, so a renamed or dropped field fails to compile here.
 */
type Props = { entry: ReturnType<typeof useJournalAnswer>; labelColor: string };

/** The photos and videos of the answer. */
export function JournalMedia({ entry: { media, picker, busy }, labelColor }: Props) {
  return (
    <View style={[styles.media, busy && styles.untouchable]}>
      <QMAddMoreMediaPicker
        {...picker}
        media={media}
        isJournalSplash
        label="Add photo/video (optional)"
        labelColor={labelColor}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  media: { flex: 1 },
  /** What is changed now would not be sent. */
  untouchable: { pointerEvents: 'none' },
});
