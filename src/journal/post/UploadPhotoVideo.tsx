/*
 * Lets the user pick videos and adds them to an existing post. The picks live in local state until
 * the button is pressed; then the post's type decides which of two uploads runs, and both answer
 * with an error text or undefined. An error keeps the picks and the sheet, while success clears
 * the picks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SaveButton } from '@/components/button/SaveButton';
import { type LocalFile, QMMultipleMediaPicker } from '@/components/picker/QMMultipleMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { addToEntry, addToMilestone } from '@/journal/post/addMedia';
import { isEntry, type Post } from '@/journal/post/post';
import { showAlert } from '@/platform/alert';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { journalData: Post; close: () => void };

const SHOWN_AS_SAVED = 3000;

/** Adds videos to a post that is in the journal already. */
export function UploadPhotoVideo({ journalData, close }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const [media, setMedia] = useState<LocalFile[]>([]);

  const { press: onUpdateMedia, busy } = usePress(async () => {
    if (media.length === 0) return showAlert('Please select a image/video');
    // `isEntry` also narrows the type: an entry is addressed by its own id, a milestone by that of
    // its behaviour.
    const error = isEntry(journalData)
      ? await addToEntry(journalData.id, childId, media)
      : await addToMilestone(journalData.behaviour?.id ?? '', childId, media);
    if (error !== undefined) return showAlert('Error', error);
    // A milestone keeps its picks on show for 3 seconds before they are cleared, and the sheet
    // stays open; an entry is cleared and closed at once.
    if (!isEntry(journalData)) await new Promise(resolve => setTimeout(resolve, SHOWN_AS_SAVED));
    setMedia([]);
    if (isEntry(journalData)) close();
  });

  return (
    <View style={styles.sheet}>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.title} accessibilityRole="header">
        Add Video to this Journal Entry
      </DefaultText>
      <QMMultipleMediaPicker media={media} setMedia={setMedia} onlyVideo />
      <SaveButton text="Upload Video" inProg={busy} onPress={onUpdateMedia} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingBottom: 32 },
  title: { textAlign: 'center' },
});
