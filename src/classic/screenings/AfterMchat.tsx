/*
 * Continues the card of the latest autism result with one of two blocks. When a follow-up is
 * offered it shows that recommendation, otherwise it shows the next steps and the date of the next
 * screening. Rescreening can appear in both. The parent screen decides what is offered and does
 * the starting; nothing is worked out here except the pass flag and the date text.
 */
import { StyleSheet, View } from 'react-native';

import { isMchatPass } from '@/classic/screenings/MCHATScreeningCard';
import { NextStepsButton } from '@/classic/screenings/NextStepsButton';
import { nextDateText } from '@/classic/screenings/nextWindow';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { OrLine } from '@/components/text/OrLine';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /** The latest one */
  result: Screening;
  /**
   * Takes precedence: when true, the next steps and next date are left out.
   */
  isFollowupOffered: boolean;
  isRescreenAvailable: boolean;
  onRescreen: () => void;
};

/** Joins the card of the latest autism result: what the parent can do now. */
export function AfterMchat({ result, isFollowupOffered, isRescreenAvailable, onRescreen }: Props) {
  // Either false or a button. React renders nothing for false, so the same value can stand in both
  // blocks without another test.
  const rescreen = isRescreenAvailable && <ButtonPrimary hasOutline text="Rescreen" onPress={onRescreen} />;

  if (isFollowupOffered) {
    return (
      <View style={[styles.box, styles.end]}>
        <DefaultText size={FONT_SIZE.X_LARGE} color={Colors.themeRed}>
          Based on this result, we recommend a follow-up MCHAT-R/F screening
        </DefaultText>
        {rescreen && (
          <>
            <OrLine text="OR" />
            {rescreen}
          </>
        )}
      </View>
    );
  }
  // The date bar closes this block, so it carries the rounded bottom corners here, while the box
  // above it stays square.
  return (
    <View>
      <View style={styles.box}>
        <NextStepsButton type={Enums.AssessmentKind.MCHAT} isPass={isMchatPass(result)} result={result} />
        {rescreen}
      </View>
      <View style={[styles.next, styles.end]}>
        <DefaultText size={FONT_SIZE.X_LARGE} color={Colors.white}>
          Next Screening Date:
        </DefaultText>
        <DefaultText size={FONT_SIZE.X_LARGE} color={Colors.white}>
          {nextDateText(result)}
        </DefaultText>
      </View>
    </View>
  );
}

/**
 * The result card rounds just its top corners and has the same light green, so box and card read
 * as one surface.
 */
const styles = StyleSheet.create({
  box: { gap: 30, padding: 16, backgroundColor: Colors.themeGreenLight },
  end: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  next: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 4,
    padding: 16,
    backgroundColor: Colors.themeGreen,
  },
});
