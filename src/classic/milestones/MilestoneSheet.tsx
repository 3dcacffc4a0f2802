/*
 * Shows the text of a reached milestone and, below it, either the set of essential videos or the
 * form for a single one, depending on `isAgeEssential`. The single form moves from the saved film
 * to the picker, keeps the picked file in local state and hands it to `saveMilestone` on upload.
 * Only a successful save refreshes the item and closes the sheet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { EssentialVideos } from '@/classic/milestones/EssentialVideos';
import { SavedMedia } from '@/classic/milestones/MilestoneMedia';
import { saveMilestone } from '@/classic/milestones/saveMilestone';
import { SaveButton } from '@/components/button/SaveButton';
import { Touchable } from '@/components/button/Touchable';
import type { MilestoneSheetProps } from '@/components/navigation/classicScreens';
import { isFile, type OneFile, QMMediaPicker } from '@/components/picker/QMMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';

/** What can be done with a reached milestone that stands in the journal. */
export function MilestoneSheet(props: MilestoneSheetProps) {
  return (
    <>
      <DefaultText type={FONT_TYPE.BOLD} accessibilityRole="header">
        {props.behaviourData.behaviour.text}
      </DefaultText>
      {props.isAgeEssential ? <EssentialVideos {...props} /> : <OneVideo {...props} />}
    </>
  );
}

function OneVideo({ behaviourData, childId, onClose, handleUncheck, refreshIndividualItem }: MilestoneSheetProps) {
  const { behaviour, hasFile, fileKind, behaviourThumbnailsUrls } = behaviourData;
  // The empty object means that nothing is picked yet; `isFile` tells it apart from a real file,
  // both for the button and for the upload.
  const [picked, setPicked] = useState<OneFile>({});
  // `hasFile` counts only at the first render. Pressing replace just switches to the picker: the
  // saved film is not deleted, and nothing is sent before the upload.
  const [showPicker, setShowPicker] = useState(!hasFile);

  const { press: upload, busy } = usePress(async () => {
    // Repeats the condition of the disabled button, and also narrows `picked` to the file type
    // that `saveMilestone` takes.
    if (!isFile(picked)) return;
    // With `isResponded` set, a failed file upload ends the save there, as the milestone is
    // already recorded and would gain nothing from a second record.
    const { isSaved } = await saveMilestone({ milestone: behaviour, childId, file: picked, isResponded: true });
    // `saveMilestone` shows its own alerts, so none is needed here. The sheet stays open with the
    // file still picked, ready for another try.
    if (!isSaved) return;
    refreshIndividualItem(behaviour.id);
    onClose();
  });

  return (
    <>
      {showPicker ? (
        <>
          <DefaultText style={styles.text}>
            {'Great job completing this milestone!\nCapture a video for a moment'}
          </DefaultText>
          <QMMediaPicker media={picked} setMedia={setPicked} label="Add video" />
        </>
      ) : (
        <SavedMedia kind={fileKind} url={behaviourThumbnailsUrls?.file_url} onReplace={() => setShowPicker(true)} />
      )}
      <SaveButton text="Upload Video" inProg={busy} disabled={!isFile(picked)} onPress={upload} />
      <Touchable onPress={() => handleUncheck(behaviour)} style={styles.uncheck}>
        <Picture source={ImageIconFiles.CIRCLE_MINUS} style={styles.icon} />
        <DefaultText>Uncheck Milestone</DefaultText>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  text: { paddingTop: 12, textAlign: 'center', lineHeight: 22 },
  uncheck: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, marginBottom: 24 },
  icon: { width: 24, height: 24 },
});
