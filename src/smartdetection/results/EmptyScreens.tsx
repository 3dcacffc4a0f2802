/*
 * Holds the screens that stand in for results when there are none, and the choice between them.
 * NothingDetected reads the video counts and ends in a waiting notice, a screen handed in by the
 * caller, WorkingEmptyScreen or DoctorEmptyScreen. The caller supplies the screen for a child
 * without videos because two such screens exist here, one for each place. Apart from
 * PastEmptyScreen, the screens can offer the upload button, and screenName is passed through to it
 * unchanged.
 */
import { type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SmartDetectionImages } from '@/assets/Images';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Picture } from '@/platform/Picture';
import { SmartProcessingWheel } from '@/smartdetection/results/SmartProcessingWheel';
import { smartTexts } from '@/smartdetection/smartTexts';
import { CommonTitle } from '@/smartdetection/titles/CommonTitle';
import { SmartUploadVideoBtn } from '@/smartdetection/upload/SmartUploadVideoBtn';
import type { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import type { SmartVideoCount } from '@/store/smartDetectionModel';
import { Colors } from '@/theme/Colors';
import { heightPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { subText1, subText2, zeroVideoProcessing } = TextConstant.SmartDetection;
const texts = smartTexts.empty;

type Screen = { screenName: string };
type WithCounts = { processingVideoData: SmartVideoCount };

/** There are no past reels. */
export function PastEmptyScreen() {
  return (
    <View style={styles.page}>
      <DefaultText size={FONT_SIZE.LARGE}>{texts.noReels}</DefaultText>
      <Wide source={SmartDetectionImages.DUCK_MILK} share={1 / 3} />
    </View>
  );
}

/** All detections, while no video was ever sent. */
export function HopperEmptyScreen({ screenName }: Screen) {
  // The wheel gets no count here, so it shows the picture for zero and no number. The sentence is
  // one text with a nested, coloured word, which lets it wrap as a single paragraph.
  return (
    <View style={[styles.page, styles.inset]}>
      <View style={styles.row}>
        <Picture source={SmartDetectionImages.GRASS_HOPPER} style={styles.hopper} />
        <View style={styles.beside}>
          <SmartProcessingWheel />
          <DefaultText style={styles.line}>
            {texts.crickets.before}
            <DefaultText color={Colors.themeGreen}>{texts.crickets.word}</DefaultText>
            {texts.crickets.after}
          </DefaultText>
        </View>
      </View>
      <DefaultText size={FONT_SIZE.SMALL} style={styles.note}>
        {texts.recommended}
      </DefaultText>
      <SmartUploadVideoBtn screenName={screenName} />
    </View>
  );
}

/** The results, while no video was ever sent. */
export function ResultEmptyScreen({ screenName }: Screen) {
  // The button below stands on the first screen of small phones, too.
  const height = Math.min(heightPixel(374), useWindowDimensions().height * 0.38);
  // The smaller of the two bounds wins. In a window 600 high the second bound is 228, so the
  // banner is never taller than that there, whatever heightPixel returns. The height changes with
  // the window, which is why it is set inline and not in the style sheet.
  return (
    <View>
      <Picture source={SmartDetectionImages.SMART_DETECTION_EMPTY_STATE} style={[styles.banner, { height }]} />
      <View style={[styles.page, styles.inset]}>
        <DefaultText style={styles.note}>{subText1}</DefaultText>
        <SmartUploadVideoBtn screenName={screenName} />
        <View style={styles.page}>
          <SmartProcessingWheel />
          <DefaultText>{zeroVideoProcessing}</DefaultText>
        </View>
        <DefaultText style={styles.note}>{subText2}</DefaultText>
      </View>
    </View>
  );
}

/**
 * The name of the screen and both switches are optional because SmartCarousel shows this inside
 * its own page, without the drawing and the button.
 */
type Working = WithCounts & Partial<Screen> & { hideImg?: boolean; hideBtn?: boolean };

/** Videos are being looked at. */
export function WorkingEmptyScreen({ processingVideoData, hideImg, hideBtn, screenName = 'current' }: Working) {
  // The default screenName only matters when a caller keeps the button but gives no name;
  // NothingDetected passes its own. Both flags hide something when true, so leaving them out shows
  // the full screen.
  return (
    <View style={[styles.page, styles.inset]}>
      {!hideImg && <Wide source={SmartDetectionImages.WORKING_GUY} share={1 / 4} />}
      <View style={styles.row}>
        <SmartProcessingWheel count={processingVideoData.processing_videos_count} />
        <DefaultText size={FONT_SIZE.LARGE}>{texts.processing}</DefaultText>
      </View>
      <DefaultText style={styles.note}>{texts.patience}</DefaultText>
      {!hideBtn && <SmartUploadVideoBtn screenName={screenName} />}
    </View>
  );
}

/** Every video has been looked at, and nothing was seen. */
export function DoctorEmptyScreen({ processingVideoData, screenName }: WithCounts & Screen) {
  // NothingDetected comes here once the total is not zero and no video is in processing. The text
  // is given the total, not the number in processing.
  return (
    <View style={[styles.page, styles.inset, styles.panel]}>
      <CommonTitle text1={texts.noneDetected} styleText1={styles.green} showInfoIcon />
      <DefaultText style={styles.note}>{texts.complete(processingVideoData.total_videos_count)}</DefaultText>
      <Wide source={SmartDetectionImages.FEMALE_DOC} share={1 / 4} />
      <SmartUploadVideoBtn screenName={screenName} />
    </View>
  );
}

type Choice = Screen & {
  counts: ReturnType<typeof useProcessingCounts>;
  /**
   * Used as a component by NothingDetected, so it may call hooks of its own, as ResultEmptyScreen
   * does.
   */
  whenNoneSent: (screen: Screen) => ReactNode;
};

/** Why there is nothing to see. */
export function NothingDetected({ counts, whenNoneSent: NoneSent, screenName }: Choice) {
  const { data, failure, reload } = counts;
  // Undefined means that the counts are not there, either still on their way or failed;
  // LoadWaiting gets the failure and the way to retry. Null is a different case and goes on to the
  // next line.
  if (data === undefined) return <LoadWaiting what="this page" failure={failure} onRetry={reload} />;
  // Catches counts that are null as well as a total of zero. It must come before the choice below,
  // which reads a field of data directly.
  if (!data?.total_videos_count) return <NoneSent screenName={screenName} />;
  // With 5 videos in total and 2 in processing the working screen is chosen; with 5 and 0 it is
  // the doctor. The capital letter makes JSX treat the constant as a component; it can share its
  // name with the type Screen because types and values have separate namespaces.
  const Screen = data.processing_videos_count > 0 ? WorkingEmptyScreen : DoctorEmptyScreen;
  return <Screen processingVideoData={data} screenName={screenName} />;
}

/** A drawing as wide as the window. `share`: how much of the window's height it takes. */
function Wide({ source, share }: { source: (typeof SmartDetectionImages)['DUCK_MILK']; share: number }) {
  // The hook renders again when the window changes, for instance on rotation. In a window 800
  // high, a share of 1/4 gives a height of 200, and "contain" fits the whole drawing into that
  // box.
  const { width, height } = useWindowDimensions();
  return <Picture source={source} resizeMode="contain" style={{ width, height: height * share }} />;
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16 },
  inset: { paddingHorizontal: 16, paddingVertical: 24 },
  panel: { marginTop: 23, backgroundColor: Colors.cumulus },
  row: { flexDirection: 'row', alignItems: 'center' },
  hopper: { width: 120, height: 120 },
  beside: { flex: 1, alignItems: 'center', gap: 8 },
  banner: {
    width: '100%',
    borderBottomLeftRadius: 17,
    borderBottomRightRadius: 17,
  },
  line: { textAlign: 'center', lineHeight: 20 },
  note: { textAlign: 'center', lineHeight: 20 },
  green: { color: Colors.themeGreen },
});
