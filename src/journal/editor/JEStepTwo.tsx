/*
 * Shows the second page of the editor: a row for each age essential it is given, then two
 * switches. Like the first page it reads `form` and writes through `change`, and it leaves the
 * saving to `EditorPage` and the caller. Leaving it means a change of the active page, not a
 * navigation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS } from '@/common/Constants';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { useWayBack } from '@/components/navigation/useWayBack';
import { DefaultText } from '@/components/text/DefaultText';
import { EditorPage, type Saving } from '@/journal/editor/EditorPage';
import { MilestoneImagePickerComponent } from '@/journal/editor/MilestoneImagePickerComponent';
import { explain, SwitchRow } from '@/journal/editor/SwitchRow';
import { useEditorHeader } from '@/journal/editor/useEditorHeader';
import type { EntryForm } from '@/journal/editor/useEntryForm';
import type { Behaviour } from '@/journal/saving/entry';
import { nameScreen } from '@/platform/sessionRecording';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = Saving & {
  form: EntryForm;
  change: (part: Partial<EntryForm>) => void;
  /**
   * If left out it becomes an empty list, and the page shows just its heading and the switches.
   */
  allBehaviours?: readonly Behaviour[];
  setPageActive: (page: number) => void;
};

/** First times that an entry tells of, with a video of each. */
export function JEStepTwo({ form, change, allBehaviours = [], setPageActive, ...saving }: Props) {
  // Serves the header, `useWayBack` and Cancel alike. The form lives in `JournalEntry`, so what
  // was set here is still there on the first page and after a return.
  const toFirstPage = () => setPageActive(1);
  useEditorHeader(toFirstPage);
  useWayBack(toFirstPage);
  // Runs once per mount. `JournalEntry` renders one page or the other, so coming back to this page
  // mounts it anew and names the screen again.
  useEffect(() => nameScreen('Journal Entry - Age Essentials'), []);

  // `canSave` has no condition here, and Cancel goes to the first page instead of giving up the
  // entry. The physician switch writes the same field as the one on the first page, so both show
  // one value.
  return (
    <EditorPage {...saving} canSave onCancel={toFirstPage}>
      <View style={styles.heading}>
        <DefaultText size={FONT_SIZE.LARGE} style={styles.title} accessibilityRole="header">
          Would you like to add any Age Essentials?
        </DefaultText>
        <ImageIcon
          source={ImageIconFiles.INFO}
          size={18}
          onPress={() => explain(QMSTATICTEXTS.ageEssential)}
          accessibilityLabel="About age essentials"
        />
      </View>
      {allBehaviours.map(behaviour => (
        <MilestoneImagePickerComponent key={behaviour.id} behaviour={behaviour} form={form} change={change} />
      ))}
      <SwitchRow
        text="Sensitive information"
        explanation={QMSTATICTEXTS.sensitiveInfo}
        value={form.isSensitive}
        onValueChange={isSensitive => change({ isSensitive })}
      />
      <SwitchRow
        text="Review with physician"
        explanation={QMSTATICTEXTS.reviewWithPhysician}
        value={form.isReviewWithPhysician}
        onValueChange={isReviewWithPhysician => change({ isReviewWithPhysician })}
      />
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
