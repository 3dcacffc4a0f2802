/*
 * Shows the first page of the editor, with the date, the note, the media and the flag for the
 * physician. The form belongs to the caller: this page reads `form` and sends the altered fields
 * through `change`. Its own state is just `today`, which drives the calendar. The rest of the
 * props, the state of the saving, goes on to `EditorPage`.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QMSTATICTEXTS } from '@/common/Constants';
import { mediaType } from '@/common/mediaType';
import { isEmpty } from '@/common/utils/text';
import { ChildProfileHeader } from '@/components/child/ChildProfileHeader';
import { ChoiceField } from '@/components/form/ChoiceField';
import { TextField } from '@/components/form/TextField';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { EditorPage, type Saving } from '@/journal/editor/EditorPage';
import { SwitchRow } from '@/journal/editor/SwitchRow';
import { useEditorHeader } from '@/journal/editor/useEditorHeader';
import type { EntryForm } from '@/journal/editor/useEntryForm';
import { savingTexts } from '@/journal/journalTexts';
import { isOnWay, storedIdOf } from '@/journal/saving/entryFiles';
import { showAlert } from '@/platform/alert';
import { DatePicker } from '@/platform/DatePicker';
import { dayOfDate } from '@/platform/plainDay';
import { nameScreen } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The two ways out differ: `goBack` serves the header and leaves directly, while `onCancel`, as
 * `JournalEntry` builds it, first asks whether the kept words may be given up.
 */
type Props = Saving & {
  form: EntryForm;
  change: (part: Partial<EntryForm>) => void;
  /** The words are from an earlier visit. */
  isDraft: boolean;
  goBack: () => void;
  onCancel: () => void;
};

/** The entry itself: when it was, what happened, and photos or videos of it. */
export function JEStepOne({ form, change, isDraft, goBack, onCancel, ...saving }: Props) {
  const { date, description, childMedia, deletedFileMedia } = form;
  /** While the calendar is open; the form can stay open over midnight. */
  const [today, setToday] = useState('');
  useEditorHeader(goBack, 'Back');
  useEffect(() => nameScreen('Journal Entry'), []);

  // The opposite of the condition under which `EditorPage` holds the form still. It is needed here
  // as well for the note's `editable`.
  const isWritable = !saving.inProg && !saving.isSaved;

  // Takes an item out by its position. A file that is on its way stays, and the parent is told
  // why. With media [a, b] where a is stored under '7', position 0 leaves [b] and adds a with the
  // id '7' to `deletedFileMedia`; if a has no stored id, the list just gets shorter.
  const removeMedia = (position: number) => {
    const removed = childMedia[position];
    if (isOnWay(removed)) return showAlert(savingTexts.fileOnWay.title, savingTexts.fileOnWay.message);
    const id = storedIdOf(removed);
    // Both lists go into one change, so that the form is not seen with the item gone from one and
    // not yet noted in the other.
    change({
      childMedia: childMedia.filter(item => item !== removed),
      deletedFileMedia: id ? [...deletedFileMedia, { ...removed, id }] : deletedFileMedia,
    });
  };

  // An empty `today` means a closed calendar. A press on the date field sets it, which opens the
  // calendar and gives its last day at once: a form opened on 3 May whose calendar is opened on 4
  // May allows 4 May. A picked day travels together with `isDayChosen`. The note decides whether
  // the entry can be saved; media alone don't enable the button.
  return (
    <EditorPage {...saving} canSave={!isEmpty(description)} onCancel={onCancel}>
      {!saving.isEdit && (
        <View style={styles.child}>
          <ChildProfileHeader />
        </View>
      )}
      {isDraft && (
        <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
          This is your draft from last time. It hasn’t been saved yet.
        </DefaultText>
      )}
      <ChoiceField
        label="Date"
        text={dayjs(date).format('MMM DD, YYYY')}
        isDate
        onPress={() => setToday(dayOfDate(new Date()))}
      />
      <DatePicker
        value={date}
        onChange={day => change({ date: day, isDayChosen: true })}
        maximum={today}
        open={today !== ''}
        onClose={() => setToday('')}
        accessibilityLabel="Date"
      />
      <TextField
        label="Jot a note..."
        value={description}
        onChangeText={text => change({ description: text })}
        editable={isWritable}
        multiline
        numberOfLines={4}
        autoCorrect
        fieldStyle={[styles.note, { borderColor: description ? Colors.themeGreen : Colors.borderColor }]}
      />
      {/* What is added or removed during a saving would not be part of it. */}
      <View style={{ pointerEvents: isWritable ? 'auto' : 'none' }}>
        <DefaultText>
          Add a photo/video <DefaultText style={styles.optional}>(optional)</DefaultText>
        </DefaultText>
        <QMAddMoreMediaPicker
          label="Add media"
          fileType={mediaType.ANY}
          media={childMedia}
          setMedia={media => change({ childMedia: media })}
          removeMultipleMedia={removeMedia}
        />
      </View>
      <SwitchRow
        text="Flag for physician"
        explanation={QMSTATICTEXTS.reviewWithPhysician}
        value={form.isReviewWithPhysician}
        onValueChange={isReviewWithPhysician => change({ isReviewWithPhysician })}
      />
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  child: { alignSelf: 'flex-start', maxWidth: '100%' },
  note: { height: 112 },
  optional: { fontStyle: 'italic', fontFamily: FONT_TYPE.REGULAR },
});
