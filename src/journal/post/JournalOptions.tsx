/*
 * Lists what can be done with one journal entry: edit it, share it or delete it. Editing moves to
 * the form with the entry's id, and sharing is left to the caller. Deleting asks first, then tells
 * the service, and once that has worked drops the entry's waiting files, what was kept of it and
 * its card in the list. A failed deletion stops before any of that and leaves the options open.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HomeShortcutImages, ImageIconFiles, Timeline } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import deleteJournal, {
  type APIsdeleteJournalMutation,
} from '@/journal/operations/__generated__/APIsdeleteJournalMutation.graphql';
import type { Entry, Post } from '@/journal/post/post';
import type { SetJournals } from '@/journal/post/SetJournals';
import { UploadPhotoVideo } from '@/journal/post/UploadPhotoVideo';
import { entryFiles, filesOfEntry } from '@/journal/saving/entryFiles';
import { forgetEntry } from '@/journal/saving/keptEntries';
import { findPost } from '@/journal/timeline/readPage';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { sendMutation } from '@/services/GraphqlClient';
import { sendDeletion } from '@/services/sendDeletion';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  close: () => void;
  journalData: Entry;
  /**
   * Used as the share row's handler as it stands: unlike after editing or deleting, nothing here
   * calls `close` afterwards.
   */
  share: () => void;
  setJournals: SetJournals;
  refreshIndividualItem: (journalId: string) => void;
};

const texts = {
  edit: 'Edit Post',
  share: 'Share Post',
  delete: 'Delete Post',
  question: 'Are you sure you want to delete the entry?',
};

/** What can be done with an entry of the journal. */
export function JournalOptions({ close, journalData, share, setJournals, refreshIndividualItem }: Props) {
  const navigation = useNavigation<Navigation>();
  const [isAddingMedia, setAddingMedia] = useState(false);
  const { id } = journalData;
  // A null date turns into undefined here. The deletion's look-up takes this value as both its
  // first and its last day, so it is narrowed to the entry's own day.
  const day = journalData.date ?? undefined;
  const childId = useStoreState(state => state.child.id) ?? '';

  const edit = () => {
    navigation.navigate('Child', { screen: 'EditJournalEntry', params: { journalId: id } });
    close();
  };

  const { press: remove } = usePress(
    async () => {
      // The first function sends the deletion, the second answers whether the entry can still be
      // found in the child's timeline. The look-up compares ids because a day can hold several
      // posts.
      const { failure } = await sendDeletion(
        () => sendMutation<APIsdeleteJournalMutation>(deleteJournal, { id }),
        async () => Boolean(await findPost(childId, { startDate: day, endDate: day }, post => post.id === id)),
      );
      // Returning here keeps the card, the unsent files and the open options, so the deletion can
      // be tried again.
      if (failure) return showAlert(failure.message);
      // Nothing that was still to be sent for it may wait on the phone.
      entryFiles.remove(filesOfEntry(id));
      // Not awaited: the card goes and the options close without waiting for this.
      void forgetEntry({ childId, id });
      // Given as a function because the list may have changed while the request ran; filtering a
      // list captured earlier would undo such changes.
      setJournals((journals: readonly Post[]) => journals.filter(post => post.id !== id));
      close();
    },
    { loader: 'progress' },
  );
  // Only "Yes" carries a handler, so "No" deletes nothing.
  const askToRemove = () => showAlert(texts.question, '', [{ text: 'Yes', onPress: remove }, { text: 'No' }]);

  const onMediaClosed = () => {
    setAddingMedia(false);
    close();
    refreshIndividualItem(id);
  };

  return (
    <View style={styles.options}>
      <Option icon={HomeShortcutImages.PENCIL_LARGE} text={texts.edit} onPress={edit} />
      <Option icon={Timeline.SHARE_GRAY} text={texts.share} onPress={share} />
      <Option icon={ImageIconFiles.DELETE} text={texts.delete} onPress={askToRemove} />
      <QMActionSheet open={isAddingMedia} onClose={onMediaClosed} accessibilityLabel="Add Video">
        <UploadPhotoVideo journalData={journalData} close={() => setAddingMedia(false)} />
      </QMActionSheet>
    </View>
  );
}

type OptionProps = { icon: PictureSource; text: string; onPress: () => void };

function Option({ icon, text, onPress }: OptionProps) {
  return (
    <Touchable onPress={onPress} style={styles.option}>
      <Picture source={icon} tintColor={Colors.textSecondary} resizeMode="contain" style={styles.icon} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE}>
        {text}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  options: { paddingBottom: 24 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
  icon: { width: 30, height: 30 },
});
