/*
 * Shows the week's prompt and the form from which a child's videos are sent. The list from
 * `useSmartUploads` holds both the picked files and their upload states; picks go in through
 * `keepPicked` and are sent through `sendSmartVideos`. While any video is sending, the thumbnails
 * and a progress view replace the picker and the button. Without a prompt, `PromptWaiting` takes
 * the place of the whole form.
 */
import { StyleSheet, View } from 'react-native';
import type { GraphQLTaggedNode } from 'relay-runtime';

import { Enums } from '@/common/Enums';
import { mediaType } from '@/common/mediaType';
import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { OrLine } from '@/components/text/OrLine';
import { analyticsClient } from '@/services/analyticsClient';
import { smartTexts } from '@/smartdetection/smartTexts';
import { PromptWaiting } from '@/smartdetection/upload/PromptWaiting';
import { SendingVideos } from '@/smartdetection/upload/SendingVideos';
import { keepPicked, sendSmartVideos, useSmartUploads } from '@/smartdetection/upload/smartUploads';
import { UploadProgress } from '@/smartdetection/upload/UploadProgress';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.upload;

type Props = {
  child: Child;
  /** Called once videos have arrived. */
  onClose: () => void;
  /** For analytics: where the parent comes from. */
  screenName?: string;
  /** Saves the videos; the checklist's card has its own. */
  mutation?: GraphQLTaggedNode;
};

/** What to film this week, and the videos to send for it. */
export function SmartUploadVideo({ child, onClose, screenName = 'Home Screen', mutation }: Props) {
  const prompt = useStoreState(state => state.smartPromptData);
  const videos = useSmartUploads(child.id);
  const { press: submit } = usePress(async () => {
    // All videos are handed over, including those that already have an upload id.
    const files = videos.map(({ file }) => file);
    // A falsy result ends here, with neither the event nor `onClose`, so the form stays and can
    // tell what wasn't sent.
    if (!(await sendSmartVideos(child.id, files, mutation))) return;
    analyticsClient.track(`Smart detection - video submitted from ${screenName} page`, {
      type: 'Click',
      success: true,
    });
    // From `SmartUploadSheet` this closes the sheet and then requests the processing count.
    onClose();
  });
  // Has to stay below the hooks, which must run in the same order at each render. `in` throws on
  // undefined, so `isEmpty` is tested first.
  if (isEmpty(prompt) || !('prompt' in prompt)) return <PromptWaiting childId={child.id} />;

  const isSending = videos.some(video => video.isSending);
  // Those with an upload id have arrived. With 5 videos of which 3 have one, the note after a
  // failure speaks of 5 - 3 = 2.
  const arrived = videos.filter(({ uploadId }) => uploadId).length;
  // Leads to the note only once nothing is sending; until then a failure shows just under its own
  // thumbnail.
  const hasFailed = videos.some(video => video.hasFailed);

  return (
    <View style={styles.form}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE} style={styles.title}>
        {prompt.title}
      </DefaultText>
      <View style={styles.band}>
        <DefaultText style={styles.theme}>{`THEME: ${prompt.theme ?? ''}`}</DefaultText>
        <DefaultText>{`PROE: ${Enums.PROE.CHOICES[prompt.proe ?? ''] ?? ''}`}</DefaultText>
      </View>
      <Point text={prompt.prompt ?? ''} />
      <OrLine text={texts.or} />
      <Point text={texts.favorite(child.firstName)} />
      <Point text={texts.playing(child.firstName)} />

      <View style={styles.sending}>
        {isSending ? (
          <SendingVideos videos={videos} />
        ) : (
          <QMAddMoreMediaPicker
            media={videos.map(({ file }) => file)}
            setMedia={media => keepPicked(child.id, videos, media)}
            fileType={mediaType.VIDEO}
            isLocal
            isSmartDetection
          />
        )}
        {!isSending && hasFailed && (
          <DefaultText style={styles.note}>{texts.notAllSent(videos.length - arrived)}</DefaultText>
        )}
        <DefaultText size={FONT_SIZE.SMALL} color={isSending ? Colors.textCol : Colors.dangerBg} style={styles.note}>
          {isSending ? texts.goesOn : texts.tip}
        </DefaultText>
        {isSending ? (
          <UploadProgress videos={videos} />
        ) : (
          <ButtonPrimary text={texts.submit} onPress={() => submit()} disabled={videos.length === 0} />
        )}
      </View>
    </View>
  );
}

function Point({ text }: { text: string }) {
  return (
    <View style={styles.point}>
      <View style={styles.dot} />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.pointText}>
        {text}
      </DefaultText>
    </View>
  );
}

/**
 * `band` cancels the form's side padding with its margin of -16 and pads itself by 16 again, so
 * its background reaches the form's edges while its text stays in line; these numbers belong
 * together. The dot's top margin centres it on the first line of text: (22 - 8) / 2 = 7.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 48 },
  title: { textAlign: 'center', textTransform: 'capitalize' },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.inputBackground,
  },
  theme: { flexShrink: 1 },
  point: { flexDirection: 'row', alignSelf: 'center', width: '86%', gap: 12 },
  dot: { width: 8, height: 8, marginTop: 7, borderRadius: 4, backgroundColor: Colors.themeGreen },
  pointText: { flex: 1, lineHeight: 22 },
  sending: { gap: 12 },
  note: { textAlign: 'center', lineHeight: 18 },
});
