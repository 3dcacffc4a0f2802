/*
 * Puts a suggested milestone together as a card that can be folded to one line or turned to its
 * back. useSmartAnswer supplies the answer's status and day, and much of what is shown follows
 * from that status: the media, the date, the tip and the background. Both the answer and the media
 * get the owner's reload, as a changed suggestion comes back through data. Folding and turning are
 * states of the card alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { getTabColor } from '@/common/getTabColor';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { isAchieved, isShown } from '@/components/milestone/answerMeanings';
import { areaName } from '@/components/milestone/areas';
import { MilestoneOption } from '@/components/milestone/MilestoneOption';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { FlipCard } from '@/smartdetection/suggestions/FlipCard';
import { MilestoneCompletedDate } from '@/smartdetection/suggestions/MilestoneCompletedDate';
import { MilestoneInfo } from '@/smartdetection/suggestions/MilestoneInfo';
import { MilestoneInfoIcon } from '@/smartdetection/suggestions/MilestoneInfoIcon';
import { MilestoneMedia } from '@/smartdetection/suggestions/MilestoneMedia';
import { MilestoneTip } from '@/smartdetection/suggestions/MilestoneTip';
import { RandomHelpText } from '@/smartdetection/suggestions/RandomHelpText';
import { UncheckSheet } from '@/smartdetection/suggestions/UncheckSheet';
import { useSmartAnswer } from '@/smartdetection/suggestions/useSmartAnswer';
import type { Suggestion } from '@/smartdetection/types';
import { Colors } from '@/theme/Colors';

type Props = {
  data: Suggestion;
  /** Of what the card lies on. */
  backColor: string;
  reload: () => void;
};

/** A suggested milestone: how often, since when, a video of it, what helps, and on the back why it matters. */
export function SmartMilestoneCard({ data, backColor, reload }: Props) {
  const answer = useSmartAnswer(data, reload);
  const { status, day } = answer;
  const isDone = isAchieved(status);
  // An achieved milestone is finished when no video is wanted or one is there already. With
  // uploads offered and no file yet, the card still has something to ask for.
  const needsNothing = isDone && (!data.videoUploadOption || data.userUploadedMediaUrl?.has_file === true);
  // Only the first value counts: a finished card starts folded, but one that becomes finished
  // while in use stays open and gets the collapse button instead.
  const [isFolded, setFolded] = useState(needsNothing);
  const [isFlipped, setFlipped] = useState(false);
  const pale = getTabColor(areaName(data.area));
  // Movement is the one area whose label colour isn't used here; it takes the primary text colour.
  const onCard = pale.id === Enums.MilestoneUITabs.MOVEMENT ? Colors.textPrimary : pale.labelColor;
  const color = { ...pale, onFill: Colors.white, onCard };
  // A status above 0 gives the selected background, whether or not it amounts to achieved.
  const backgroundColor = status > 0 ? color.selectedBgCol : color.bgColor;

  // The hooks stand above this return, so folding doesn't change their order.
  if (isFolded) {
    return (
      <Touchable
        onPress={() => setFolded(false)}
        accessibilityLabel={data.text ?? ''}
        aria-expanded={false}
        style={[styles.folded, { backgroundColor }]}
      >
        <Picture source={ImagesFile.Milestone.CHECK_CIRCLE} tintColor={color.labelColor} style={styles.check} />
        <DefaultText lines={1} style={styles.text}>
          {data.text}
        </DefaultText>
        <ChevronIcon collapsed />
      </Touchable>
    );
  }

  // The corner is what turns the card, so a milestone without info gets none and stays on its
  // front.
  const corner = data.info ? (
    <MilestoneInfoIcon isFlipped={isFlipped} setIsFlipped={setFlipped} backColor={backColor} />
  ) : null;
  // Mirrors what MilestoneMedia decides: a file or the picker once achieved, otherwise the
  // example. The two have to agree, because the text moves aside for the corner only when no media
  // stands before it.
  const hasMedia = isDone ? data.videoUploadOption : data.fileKind;
  // Help towards a milestone ends once it is achieved. MilestoneTip relies on there being a tip or
  // an activity, which is checked here.
  const hasTip = !isDone && Boolean(data.tip || data.relatedActivity);
  // Shared by both faces, so date and tip are at hand on either side.
  const foot = (
    <>
      {isShown(status) && (
        <MilestoneCompletedDate day={day} onChange={answer.changeDay} showCompleteText={isDone} hasTip={hasTip} />
      )}
      {hasTip && <MilestoneTip data={data} />}
    </>
  );

  // Without an age bracket there are no answers to choose from. The uncheck sheet lies beside
  // FlipCard rather than in it, so turning the card neither rotates nor removes it; it follows
  // answer.unchecking.
  return (
    <>
      <FlipCard
        isFlipped={isFlipped}
        style={[styles.card, { backgroundColor }]}
        front={
          <>
            <View style={styles.head}>
              <MilestoneMedia data={data} color={color} answer={answer} reload={reload} />
              <DefaultText style={[styles.text, corner && !hasMedia && styles.besideCorner]}>{data.text}</DefaultText>
              {needsNothing && (
                <Touchable onPress={() => setFolded(true)} accessibilityLabel="Collapse" reach={13}>
                  <ChevronIcon />
                </Touchable>
              )}
            </View>
            {data.ageGroup && (
              <View style={styles.options}>
                <MilestoneOption
                  name={data.text ?? ''}
                  onPress={answer.choose}
                  selectedOption={status}
                  color={color}
                  buttonStyle={styles.option}
                  celebrates={isAchieved}
                />
              </View>
            )}
            {isDone && data.videoUploadOption && !data.userUploadedMediaUrl?.has_file && <RandomHelpText />}
            {foot}
            {corner}
          </>
        }
        back={
          <>
            <MilestoneInfo info={data.info ?? ''} />
            {foot}
            {corner}
          </>
        }
      />
      <UncheckSheet
        behaviourId={data.id}
        childId={answer.childId}
        uncheckOption={answer.unchecking}
        onClose={answer.closeUnchecking}
      />
    </>
  );
}

/**
 * besideCorner adds 28, the corner's width, to the head's padding of 12, so text without media
 * starts 40 from the edge, past the corner's mark, which ends at 29.
 */
const styles = StyleSheet.create({
  folded: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  check: { width: 20, height: 20 },
  text: { flex: 1, lineHeight: 20 },
  card: { borderWidth: 1, borderRadius: 12, borderColor: Colors.textSecondary, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  besideCorner: { paddingLeft: 28 },
  options: { paddingHorizontal: 12, paddingBottom: 12 },
  option: {
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(110, 60, 114, 0.35)',
  },
});
