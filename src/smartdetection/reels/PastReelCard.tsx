/*
 * Draws one past reel as a coloured row with its still, the age and number of videos, and how many
 * milestones are confirmed or pending. The still leads to the detail page, and the menu shares or
 * saves the film. The reel comes in as a prop and isn't changed here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { DefaultText } from '@/components/text/DefaultText';
import { analyticsClient } from '@/services/analyticsClient';
import { MediaMenu } from '@/smartdetection/MediaMenu';
import { shareTexts, useVideoSharing } from '@/smartdetection/sharing';
import { smartTexts } from '@/smartdetection/smartTexts';
import type { HighlightReel } from '@/smartdetection/types';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const texts = smartTexts.past;

/** The cards take these in turn. */
const looks = [
  { back: Colors.graphPillPurple, text: Colors.white, pending: Colors.themeBrightYellow },
  { back: Colors.graphPillGreen, text: Colors.white, pending: Colors.themeBrightYellow },
  { back: Colors.themeBrightYellow, text: Colors.textCol, pending: Colors.themeRed },
  { back: Colors.themeBrightSkyBlue, text: Colors.textCol, pending: Colors.themeRed },
];

/** `place`: in the list, from 0. */
export function PastReelCard({ reel, place }: { reel: HighlightReel; place: number }) {
  const navigation = useNavigation<Navigation>();
  const child = useSelectedChild();
  const { share, save } = useVideoSharing();
  // Missing when the reel has no file. The menu isn't drawn then, so `onShare` and `onSave` run
  // only with an address.
  const videoUrl = reel.fileUrl?.file_url;
  // The remainder keeps the index within `looks`: with four looks, place 5 takes index 1, the
  // green one. Looks can be added without a change here.
  const { back, text, pending } = looks[place % looks.length];
  // A missing count is taken as 0, so a reel without counts shows nothing pending.
  const total = reel.totalMilestonesDetected ?? 0;
  const confirmed = reel.milestonesConfirmed ?? 0;

  // The whole reel travels along because the detail page reads it from these parameters and has no
  // query for it.
  const open = () =>
    navigation.navigate('SmartDetectionInternalNavigation', {
      screen: 'HighlightReelDetailScreen',
      params: { highlightReelData: reel },
    });
  const onShare = () => {
    analyticsClient.track('Smart Detection: HighLightReel Video share', { type: 'Click' });
    share([videoUrl], shareTexts.reel(child, reel.age));
  };
  const onSave = () => {
    analyticsClient.track('Smart Detection: HighLightReel Video Save', { type: 'Click' });
    save([videoUrl], `${reel.age ?? ''} HighlightReel`);
  };

  // The pending part shows only while the total is greater: 6 detected and 4 confirmed give 2,
  // whereas equal counts give none, and a negative number can't appear. It is nested text, so it
  // keeps its own colour within the line.
  return (
    <View style={[styles.card, { backgroundColor: back }]}>
      <VideoThumbnail
        mediaUrl={videoUrl}
        videoThumbnail={reel.fileUrl?.thumbnail_url}
        useFullScreen={false}
        setOpenFullScreen={open}
        containerStyle={styles.picture}
      />
      <View style={styles.words}>
        <DefaultText color={text}>{texts.videos(reel.age, reel.numberOfVideosUsed)}</DefaultText>
        <DefaultText type={FONT_TYPE.MEDIUM} color={text} style={styles.counts}>
          {texts.counts(total, confirmed)}
          {total > confirmed && (
            <>
              {', '}
              <DefaultText color={pending}>{texts.pending(total - confirmed)}</DefaultText>
            </>
          )}
        </DefaultText>
      </View>
      {videoUrl && <MediaMenu color={text} onShare={onShare} onSave={onSave} />}
    </View>
  );
}

/**
 * The words take the width left between the still and the menu, so a long text wraps and doesn't
 * push the menu out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  picture: { width: 84, height: 84, borderRadius: 8 },
  words: { flex: 1, gap: 6 },
  counts: { lineHeight: 20 },
});
