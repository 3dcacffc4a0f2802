/*
 * Introduces the developmental trend: a title with a small badge, a centred line, a chart and the
 * paragraphs.
 */
import { View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { PageTitle } from '@/milestones/research/PageTitle';
import { Paragraphs } from '@/milestones/research/Paragraphs';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = PoweredByConst.poweredBy6;

/** What the developmental trend is. */
export function PoweredBy6() {
  // The badge is placed absolutely, 18 points above and 24 to the right of the box around the
  // title. That box is only as wide as the title because it centres itself; stretched to the full
  // width, it would carry the badge off to the screen's edge.
  return (
    <>
      <View style={styles.betaTitle}>
        <PageTitle>{texts.title}</PageTitle>
        <View style={styles.badge}>
          <DefaultText size={FONT_SIZE.EXTRA_SMALL} color={Colors.white}>
            {texts.badge}
          </DefaultText>
        </View>
      </View>
      <DefaultText style={[styles.paragraph, styles.centred]}>{texts.context}</DefaultText>
      <ImageIconFiles.DEVTREND_CHART style={styles.drawing} />
      <Paragraphs parts={texts.context1} />
    </>
  );
}
