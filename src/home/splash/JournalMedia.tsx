import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { QMAddMoreMediaPicker } from '@/components/QMAddMoreMediaPicker';
import type { useJournalAnswer } from '@/home/splash/useJournalAnswer';
import { Colors } from '@/theme/Colors';

type Props = { entry: ReturnType<typeof useJournalAnswer>; labelColor: string };

/** The photos and videos of the answer, or a word on those that are missing. */
export function JournalMedia({ entry: { media, picker, missing, busy }, labelColor }: Props) {
  if (missing > 0) {
    return (
      <DefaultText style={styles.media} color={Colors.themeGreen1}>
        {`Your answer is saved, but ${missing === 1 ? '1 file wasn’t' : `${missing} files weren’t`} sent. Try again?`}
      </DefaultText>
    );
  }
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
