/*
 * Draws the smart detection card of the checklist from the processing counts. The counts decide
 * which parts appear: the explanation, the review button, the number of videos in processing, or
 * an empty row in its place. Two local flags open the upload sheet and the information sheet, and
 * both openings are tracked as clicks first. The upload sheet and the status on the card are given
 * the same mutation.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ImageIconFiles, SmartDetection } from '@/assets/Images';
import { navigateToSmartDetection } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import uploadMutation from '@/home/operations/__generated__/HomeMainAPIsSuperAnnotateVideoUploadMutation.graphql';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { CardSectionsTitle } from '@/smartdetection/checklist/CardSectionsTitle';
import { SmartDetectionConst as texts } from '@/smartdetection/checklist/SmartDetectionConst';
import { SmartDetectionInfo } from '@/smartdetection/checklist/SmartDetectionInfo';
import { SmartUploadSheet } from '@/smartdetection/upload/SmartUploadSheet';
import { UploadStatus } from '@/smartdetection/upload/UploadStatus';
import { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The event text is the name under which a tap is counted, so rewording one starts a separate
 * count.
 */
const click = (event: string) => analyticsClient.track(event, { type: 'Click' });

/** The card on the milestone checklist: what detection in videos is, and how far the child's videos are. */
export function HomeSmartDetection() {
  const navigation = useNavigation<Navigation>();
  // Undefined until the first answer. The card then shows its title and subtitle without any
  // buttons, rather than a guess that would change a moment later.
  const { data: counts } = useProcessingCounts();
  const [isUploading, setUploading] = useState(false);
  const [isInfoOpen, setInfoOpen] = useState(false);

  const upload = () => {
    click('Smart detection - Home screen Video Upload Button clicked');
    setUploading(true);
  };
  const learnMore = () => {
    click('HomeScreen > Smart Detection Card: Learn more');
    setInfoOpen(true);
  };
  // Falls back to 0 while the counts are missing, so 0 alone doesn't prove that nothing is in
  // processing. This is why the parts below that want 0 also check counts.
  const inProcessing = counts?.processing_videos_count ?? 0;
  // Decides the look of the buttons as well: when there is something to review, that button is the
  // filled one and the upload button becomes an outline.
  const isReady = counts?.show_review_button ?? false;

  // With 2 videos in processing out of 5 and nothing to review, the card shows a filled upload
  // button and the line for 2 videos, but no "learn more". With 0 in processing and nothing to
  // review, it shows "learn more", the filled upload button and the empty row. A count of 1 takes
  // the singular word.
  return (
    <View style={styles.card}>
      <Picture source={SmartDetection.SMART_DETECTION_BG} style={styles.ground} />
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <CardSectionsTitle sectionTitle={texts.smartDetection} />
          <View style={styles.badge}>
            <DefaultText size={FONT_SIZE.EXTRA_SMALL} color={Colors.white}>
              {texts.beta}
            </DefaultText>
          </View>
        </View>
        <DefaultText size={fontPixel(24)} color={Colors.white} style={styles.subtitle}>
          {texts.subtitle}
        </DefaultText>

        {counts && (inProcessing === 0 || counts.total_videos_count === 0) && (
          <Touchable onPress={learnMore} accessibilityLabel={texts.learnMore} reach={10} style={styles.learnMore}>
            <DefaultText size={FONT_SIZE.SMALL} color={Colors.white}>
              {texts.learnMore}
            </DefaultText>
            <ImageIconFiles.ROUND_BG_QUE_MARK width={fontPixel(13)} height={fontPixel(13)} fill={Colors.white} />
          </Touchable>
        )}
        {counts && (
          <View style={styles.buttons}>
            {isReady && (
              <PillButtonPrimary
                text={texts.reviewResult}
                onPress={() => navigateToSmartDetection(navigation)}
                {...filled}
              />
            )}
            <PillButtonPrimary text={texts.uploadVideo} onPress={upload} {...(isReady ? outlined : filled)} />
          </View>
        )}
        {inProcessing > 0 && (
          <Touchable onPress={() => navigateToSmartDetection(navigation)} reach={15} style={styles.processing}>
            <DefaultText size={FONT_SIZE.SMALL} color={Colors.white}>
              {`${texts.processing} ${inProcessing} ${inProcessing === 1 ? texts.video : texts.videos}`}
            </DefaultText>
          </Touchable>
        )}
        {/* The same row with nothing in it: a tap is only counted. */}
        {counts && inProcessing === 0 && !isReady && (
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={() => click('SmartDetection what others are saying: HomeScreen')}
            style={styles.nothingInProcessing}
          />
        )}
      </View>
      <UploadStatus mutation={uploadMutation} />

      <SmartUploadSheet open={isUploading} onClose={() => setUploading(false)} mutation={uploadMutation} />
      <QMTitledActionSheet
        open={isInfoOpen}
        onClose={() => setInfoOpen(false)}
        headerTitle={texts.headerTitle}
        iconSize={36}
      >
        <SmartDetectionInfo />
      </QMTitledActionSheet>
    </View>
  );
}

/**
 * Shared by both looks, so that the two buttons keep the same height when they stand one above the
 * other.
 */
const pill = { padVertical: 14, allowBtnShadow: false };
/**
 * The look of the main action: review when results are ready, otherwise upload.
 */
const filled = { ...pill, bgColor: Colors.white, textColor: Colors.black };
/**
 * Has no background colour of its own, which leaves the button's default in force.
 */
const outlined = {
  ...pill,
  hasOutline: true,
  outlineBorderColor: Colors.outlineborder,
  outlineTextClr: Colors.white,
  fontFamily: FONT_TYPE.MEDIUM,
};

/**
 * The ground is absolute and the first child, so the content lies over it without being moved by
 * it, and the card's overflow cuts it to the rounded corners. The buttons take 60% of the width,
 * which leaves the picture visible at their side. The empty row needs its fixed height of 15,
 * since it has no content that would give it one to tap.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 18, overflow: 'hidden', backgroundColor: Colors.themeGreen1 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flexGrow: 1, justifyContent: 'center', paddingLeft: 24, paddingTop: 32, paddingBottom: 20 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: -3, marginBottom: 8 },
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 5, backgroundColor: Colors.dangerBg },
  subtitle: { lineHeight: fontPixel(30) },
  learnMore: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 7, height: 24, marginTop: 6 },
  buttons: { width: '60%', gap: 10, marginTop: 18 },
  processing: { alignSelf: 'flex-start', marginTop: 15, marginLeft: 18 },
  nothingInProcessing: { height: 15, marginTop: 10, marginLeft: 18 },
});
