/*
 * Shows one detected milestone with its video and saves the parent's answer to it. The answer on
 * display comes from the shared answers, with the detection's own behaviour as the starting value.
 * A press in SmartCarouselOptions runs confirm, which hands the answer to saveAnswer; only after a
 * successful save is the carousel told, through onConfirmed. With a reel on the page the card is a
 * compact row with a thumbnail, otherwise it has the full video above the words.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { isShown, type MilestoneStatus } from '@/components/milestone/answerMeanings';
import { answers, checklistId, saveAnswer } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import { DefaultText } from '@/components/text/DefaultText';
import saveBehaviourResponseMutation from '@/milestones/operations/__generated__/MilestoneAPIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { reasonOf } from '@/services/outcome';
import { NewBadge } from '@/smartdetection/NewBadge';
import { SmartCarouselOptions } from '@/smartdetection/results/SmartCarouselOptions';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartVideo } from '@/smartdetection/SmartVideo';
import type { Detection } from '@/smartdetection/types';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = {
  item: Detection;
  hasHighLightReel: boolean;
  onConfirmed: (behaviourId: string) => void;
};

const texts = smartTexts.confirm;
const { CHOICES } = Enums.BehaviourStatus;
/**
 * One object for all renders and cards, so that the fallback passed to useValue keeps its
 * identity; a literal in the call would be new each time.
 */
const nothing = {};

/** One milestone with the video in which it was seen. */
export function SmartMilestoneCarouselCards({ item, hasHighLightReel, onConfirmed }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const { behaviour, detectedCount } = item;
  const behaviourId = behaviour?.id ?? '';
  const name = behaviour?.text ?? '';
  // Looked up by child and milestone together, so the answers of two children to the same
  // milestone stay apart.
  const given = answers.useValue({ childId, id: checklistId(behaviourId) }, behaviour ?? nothing);
  // Drops null entries and takes the first upload left: from [null, a, b] it is a. With no uploads
  // seen is undefined, and the card shows the words without a video.
  const [seen] = item.uploadBehaviourFileUrls?.filter(upload => upload != null) ?? [];

  const confirm = (status: MilestoneStatus) => {
    // Taken once, so that checkedDate and day cannot differ when a save happens around midnight.
    const today = buildDateToSQLFmt(new Date());
    void saveAnswer({
      childId,
      behaviourId,
      answer: { status, checkedDate: today },
      day: today,
      mutation: saveBehaviourResponseMutation,
      // What somebody else has answered meanwhile stands; the parent's own answer can be put right.
      adapt: standing => (!given && isShown(standing.status) ? standing : { status, checkedDate: today }),
      // The stored answer can differ from the one pressed, because adapt may keep a standing one.
      // The milestone then still counts as confirmed, and the alert names the answer that was
      // kept. Comparing with status keeps the alert away in the usual case.
      onSaved: stored => {
        onConfirmed(behaviourId);
        if (stored.status !== status) showAlert(texts.isAnswered(name, CHOICES[stored.status] ?? ''));
      },
      // Does not call onConfirmed, so a failed save does not report the milestone as done.
      onFailed: failure => showAlert('ERROR', reasonOf(failure, answerTexts.notSaved(name))),
    });
  };

  // Built once and placed in either layout below. The badge needs a reel on the page and a count
  // of at most 1: a missing count is taken as 0 and gets it, a count of 2 does not.
  const words = (
    <View style={[styles.words, hasHighLightReel && styles.besideVideo]}>
      <DefaultText style={styles.text}>{behaviour?.text}</DefaultText>
      {hasHighLightReel && (detectedCount ?? 0) <= 1 && <NewBadge />}
    </View>
  );
  return (
    <View style={styles.card}>
      {hasHighLightReel ? (
        <View style={styles.row}>
          {seen && (
            <VideoThumbnail
              mediaUrl={seen.fileUrl}
              videoThumbnail={seen.videoThumbnail}
              containerStyle={styles.thumbnail}
            />
          )}
          {words}
        </View>
      ) : (
        <>
          {seen && <SmartVideo videoUrl={seen.fileUrl} videoThumbnail={seen.videoThumbnail} />}
          {words}
        </>
      )}
      <SmartCarouselOptions
        name={name}
        selectedOption={given?.status ?? behaviour?.status}
        setSelectedOption={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', gap: 12 },
  thumbnail: { width: 96, height: 96, borderRadius: 8 },
  words: { flexShrink: 1, minHeight: 60, gap: 6, alignItems: 'flex-start' },
  // As tall as the longest milestone, so that all cards of a pile have one height.
  besideVideo: { minHeight: 104 },
  text: { lineHeight: 20 },
});
