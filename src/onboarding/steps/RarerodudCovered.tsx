/*
 * Compares two milestone counts at step 11 in a bar chart below a short text. MilestoneCounts lays
 * out a row of bars and a row of names, tied together only by equal widths and gaps, and Bar fills
 * one column. The heights are fixed shares in the styles and aren't worked out from the counts, so
 * new counts need new shares.
 */
import { StyleSheet, View } from 'react-native';

import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { Bold } from '@/onboarding/page/Bold';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const texts = onBoardingTextConst.rarerodudCoveredText;

export function RarerodudCovered() {
  return (
    <InformationStep number={11} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.RarerodudHasYouCovered}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>
        {texts.description.regularText1}
        <Bold>{texts.description.boldText1}</Bold>
        {texts.description.regularText2}
      </DefaultText>
      <MilestoneCounts />
    </InformationStep>
  );
}

/** Both bars stand on one line; the lower one keeps its share where the chart has to be smaller. */
function MilestoneCounts() {
  // The names come in the same order as the bars; a swap in one row needs the same swap in the
  // other.
  return (
    <View style={styles.chart}>
      <View style={styles.bars}>
        <Bar count={texts.otherAppsCount} color={Colors.textPrimary} style={styles.otherBar} />
        <Bar count={texts.ownCount} color={Colors.white} style={styles.ownBar} />
      </View>
      <View style={styles.names}>
        <View style={styles.name}>
          <DefaultText>{texts.otherApps}</DefaultText>
        </View>
        <View style={styles.name}>
          <OnBoardingImages.RARERODUD_LOGO_WITH_TEXT height={64} accessibilityLabel="Rarerodud Vadezo" />
        </View>
      </View>
    </View>
  );
}

/**
 * style comes after the shared bar style and would win over its width and corners too.
 */
function Bar({ count, color, style }: { count: string; color: string; style: object }) {
  return (
    <View style={[styles.bar, style]}>
      <DefaultText type={FONT_TYPE.BOLD} size={24} color={color}>
        {count}
      </DefaultText>
      <DefaultText type={FONT_TYPE.MEDIUM} color={color}>
        {texts.milestones}
      </DefaultText>
    </View>
  );
}

/**
 * Shared by bars and names: with a gap of 32 in both centred rows, each name stands right under
 * its bar.
 */
const BAR_WIDTH = 117;

/**
 * Of the chart's height, 72 go to the names (64) and the gap (8). At most 312 are left for the
 * bars, which makes the lower one about 112; at the minimum of 250 they get 178 and the lower one
 * about 64. The percentages need the height that flex: 1 gives their row.
 */
const styles = StyleSheet.create({
  chart: { flexGrow: 1, minHeight: 250, maxHeight: 312 + 72, marginVertical: 'auto', gap: 8 },
  bars: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 32 },
  bar: {
    width: BAR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  otherBar: { height: '36%', backgroundColor: Colors.borderColor },
  ownBar: { height: '100%', backgroundColor: Colors.themeGreen },
  names: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  name: { width: BAR_WIDTH, height: 64, alignItems: 'center', justifyContent: 'center' },
});
