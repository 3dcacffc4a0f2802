/*
 * Explains the trend graph with a title, a square picture and two paragraphs, as the content of a
 * sheet.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HomeTrendImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Picture } from '@/platform/Picture';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { title, description1, description2 } = TextConstant.DevTrendTextInfo;

/** What the trend graph tells, and what it needs for it. */
export function DevTrendInfo() {
  // The hook renders again when the window changes, so the picture follows a rotation. A window
  // 400 wide gives a square of 320.
  const side = 0.8 * useWindowDimensions().width;

  return (
    <View style={styles.page}>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
        {title}
      </DefaultText>
      <Picture
        source={HomeTrendImages.DEV_TREND_INFO_IMG}
        resizeMode="contain"
        style={{ width: side, height: side, marginVertical: 20 }}
      />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {description1}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={[styles.text, styles.last]}>
        {description2}
      </DefaultText>
    </View>
  );
}

/**
 * The page sets no height and doesn't scroll by itself; it grows with its texts and leaves the
 * rest to its container.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 32 },
  text: { textAlign: 'center', lineHeight: 22 },
  last: { marginTop: 20 },
});
