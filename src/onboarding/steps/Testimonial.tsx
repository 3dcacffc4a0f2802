/*
 * Shows a testimonial at step 15: stars, quotation, portrait and name, centred in one column. The
 * content is fixed, and moving on is left to InformationStep.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { IconType } from '@/theme/StyleMetrics';

/**
 * The capitals matter: JSX takes a lower-case tag for a built-in element, so these couldn't be
 * used as components under such names.
 */
const { QUOTE_OPEN, PEDIATRICIAN_IMG } = ImageIconFiles;
const texts = onBoardingTextConst.testiMonial;
/** On a small phone the whole page still shows at once. */
const PORTRAIT = 104;
/**
 * The numbers serve as keys and for their count. Another length needs another spoken label than
 * "Five stars", which is read once for the whole row.
 */
const stars = [1, 2, 3, 4, 5];

export function Testimonial() {
  return (
    <InformationStep number={15} look="green">
      <View style={styles.page}>
        <View style={styles.stars} accessible accessibilityLabel="Five stars">
          {stars.map(star => (
            <IconComponent key={star} type={IconType.FontAwesome} name="star" size={24} color={Colors.white} />
          ))}
        </View>
        <View style={styles.quote}>
          <QUOTE_OPEN style={styles.opening} />
          <QUOTE_OPEN style={styles.closing} />
          <DefaultText type={FONT_TYPE.MEDIUM} style={styles.text}>
            {texts.subText}
          </DefaultText>
        </View>
        <PEDIATRICIAN_IMG width={PORTRAIT} height={PORTRAIT} />
        <DefaultText style={styles.text}>{texts.name}</DefaultText>
      </View>
    </InformationStep>
  );
}

/**
 * Both quotation marks are one drawing, the closing one turned by 180 degrees. Being absolute,
 * they take no room in the column, and the negative offsets push them out past the corners of the
 * quotation.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  stars: { flexDirection: 'row', gap: 8 },
  quote: { paddingVertical: 20, paddingHorizontal: 8 },
  opening: { position: 'absolute', top: -28, left: -12 },
  closing: { position: 'absolute', bottom: -16, right: -12, transform: [{ rotate: '180deg' }] },
  text: { fontSize: fontPixel(20), lineHeight: fontPixel(28), color: Colors.white, textAlign: 'center' },
});
