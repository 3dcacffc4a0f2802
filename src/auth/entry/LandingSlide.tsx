/*
 * Stacks the heading, picture, title and text of one landing slide in a single column. Everything
 * shown comes from the slide object passed in; nothing is remembered and no press is handled.
 */
import { StyleSheet, View } from 'react-native';

import type { LandingSlideTexts } from '@/auth/entry/landingSlides';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export function LandingSlide({ slide }: { slide: LandingSlideTexts }) {
  return (
    <View style={styles.slide}>
      <DefaultText type={FONT_TYPE.BOLD} style={styles.heading}>
        {slide.heading}
      </DefaultText>
      <Picture source={slide.picture} style={styles.picture} resizeMode="contain" />
      <DefaultText type={FONT_TYPE.BOLD} style={styles.title}>
        {slide.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {slide.text}
      </DefaultText>
    </View>
  );
}

/**
 * The picture takes whatever height the texts leave, but not less than 140, so long texts cannot
 * squeeze it away. The heading reserves at least 30 even when it has no text, which keeps that
 * strip above the picture.
 */
const styles = StyleSheet.create({
  slide: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 32, paddingTop: 24 },
  heading: { fontSize: FONT_SIZE.XX_LARGE, color: Colors.themeGreen1, textAlign: 'center', minHeight: 30 },
  picture: { flex: 1, width: '100%', minHeight: 140, marginVertical: 16 },
  title: { fontSize: FONT_SIZE.X_LARGE, textAlign: 'center' },
  text: { fontSize: FONT_SIZE.LARGE, lineHeight: 22, color: Colors.textCol, textAlign: 'center', marginTop: 8 },
});
