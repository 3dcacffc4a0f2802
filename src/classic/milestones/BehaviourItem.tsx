/*
 * Shows one milestone with its reference media, tips and the family's own video, and lets the
 * parent complete it, add a video or uncheck it. A picked file is held here until the save reports
 * that it has arrived, whereas the answer and the saved video come in as props and change when the
 * parent component refreshes. Unchecking, and completing a leftover milestone, are handed to
 * callbacks; other saves go through `saveMilestone`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { ReferenceMedia, SavedMedia } from '@/classic/milestones/MilestoneMedia';
import { saveMilestone } from '@/classic/milestones/saveMilestone';
import type { Milestone, MilestoneMedium } from '@/classic/milestones/types';
import { Enums } from '@/common/Enums';
import { SaveButton } from '@/components/button/SaveButton';
import { isFile, type OneFile, QMMediaPicker } from '@/components/picker/QMMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  item: Milestone;
  isResponded: boolean;
  /** What the family has filmed of it */
  ownMedia?: MilestoneMedium;
  childId: string;
  refreshData: () => void;
  handleUncheck: (milestone: Milestone) => void;
  /** Asks when a milestone of an earlier age was reached. */
  handleUpdateTimeFrame: (milestone: Milestone) => void;
};

/** One milestone: what it looks like, and whether the child does it. */
export function BehaviourItem({ item, isResponded, ownMedia, childId, ...handlers }: Props) {
  // An empty object means nothing is picked; `isFile` tells it from a real file.
  const [picked, setPicked] = useState<OneFile>({});
  // Puts the picker in the saved video's place while `ownMedia` is still set.
  const [isReplacing, setReplacing] = useState(false);
  // Converted first, because the strict comparison would fail on a number held as a string.
  const isLeftover = Number(item.state) === Enums.BehaviourState.LEFTOVER;

  const { press: save, busy } = usePress(async () => {
    const file = isFile(picked) ? picked : undefined;
    // The two results are handled apart, since the answer can be stored although the film didn't
    // get through.
    const { isSaved, hasFile } = await saveMilestone({ milestone: item, childId, file, isResponded });
    // A film that hasn't arrived stays here, to be sent again.
    if (hasFile) {
      // Both are reset together: with `isReplacing` left on, an empty picker would go on hiding
      // the saved video.
      setPicked({});
      setReplacing(false);
    }
    // This doesn't wait for the film, so the milestone can show as answered while an unsent film
    // is still held in `picked`.
    if (isSaved) handlers.refreshData();
  });

  // An answered milestone has only a new film to save, so its button waits for a file, while an
  // unanswered one can be completed without any. The link to uncheck disappears during a save,
  // which keeps the two requests from being started side by side.
  return (
    <View style={[styles.box, isResponded && styles.responded]}>
      <View style={styles.row}>
        {isResponded && <Picture source={ImagesFile.Milestone.CHECK_CIRCLE} style={styles.icon} />}
        <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
          {item.text}
        </DefaultText>
      </View>
      <ReferenceMedia {...item} />
      {item.hasActivity && <Tips tips={item.activities ?? []} />}
      {ownMedia && !isReplacing ? (
        <SavedMedia kind={ownMedia.file_kind} url={ownMedia.file_url} onReplace={() => setReplacing(true)} />
      ) : (
        <QMMediaPicker media={picked} setMedia={setPicked} onlyVideo label="Add video" />
      )}
      {isResponded ? (
        <>
          <SaveButton text="Save" inProg={busy} disabled={!isFile(picked)} onPress={save} />
          {!busy && (
            <DefaultText color={Colors.themeGreen} style={styles.link} onPress={() => handlers.handleUncheck(item)}>
              Uncheck Milestone
            </DefaultText>
          )}
        </>
      ) : (
        <SaveButton
          text="Complete"
          inProg={busy}
          onPress={isLeftover ? () => handlers.handleUpdateTimeFrame(item) : save}
        />
      )}
    </View>
  );
}

/**
 * Each tip's text is its React key, so tips must differ. With an empty list the heading still
 * shows.
 */
function Tips({ tips }: { tips: readonly string[] }) {
  return (
    <View style={styles.tips}>
      <View style={styles.row}>
        <Picture source={ImagesFile.Milestone.LIGHT_BULB} style={styles.icon} />
        <DefaultText color={Colors.themeGreen}>TIP</DefaultText>
      </View>
      {tips.map(tip => (
        <DefaultText key={tip} color={Colors.themeGreen} style={styles.tip}>
          {tip}
        </DefaultText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, paddingBottom: 32, borderRadius: 8, backgroundColor: Colors.inputBackground },
  responded: { backgroundColor: Colors.themeGreenLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1, lineHeight: 22 },
  tips: { gap: 6 },
  tip: { lineHeight: 20 },
  link: { alignSelf: 'center', paddingVertical: 8 },
});
