/*
 * Lays out the information page about detection in videos: an optional explainer film, one long
 * text pieced together from the constants, and below it the block with the parents' words. It
 * takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { config } from '@/common/config';
import { DefaultText } from '@/components/text/DefaultText';
import { YouTubePlayer } from '@/components/video/YouTubePlayer';
import { SmartDetectionConst } from '@/smartdetection/checklist/SmartDetectionConst';
import { WhatOtherSaying } from '@/smartdetection/checklist/WhatOtherSaying';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { LINE_HEIGHTS, FONT_SIZE } from '@/theme/StyleMetrics';

const texts = SmartDetectionConst.smartDetectionInfo;

/** What detection in videos is good for. */
export function SmartDetectionInfo() {
  // With `config.explainerVideo` empty the whole framed box goes, so no black area of 240 stays
  // behind. The leads are nested in the outer text to run on in its lines. Only the second has no
  // space after it here, since its constant ends with one.
  return (
    <View style={styles.page}>
      {config.explainerVideo !== '' && (
        <View style={styles.video}>
          <YouTubePlayer videoId={config.explainerVideo} />
        </View>
      )}
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.text}>
        {texts.text1}
        <Lead text={texts.StoptheGuesswork} /> {texts.text2}
        <Lead text={texts.SharewithyourDoctor} />
        {texts.text3}
        <Lead text={texts.createMemories} /> {texts.text4}
      </DefaultText>
      <WhatOtherSaying />
    </View>
  );
}

const Lead = ({ text }: { text: string }) => <DefaultText size={FONT_SIZE.LARGE}>{text}</DefaultText>;

const styles = StyleSheet.create({
  page: { paddingBottom: 150 },
  video: {
    height: 240,
    marginBottom: 25,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.black,
  },
  text: { lineHeight: LINE_HEIGHTS.LARGE },
});
