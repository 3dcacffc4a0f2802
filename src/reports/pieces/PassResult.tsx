/*
 * Draws a verdict as a mark with its text beside it, or the not-available text where no verdict is
 * given.
 */
import { View } from 'react-native';

import { NOT_AVAILABLE } from '@/common/utils/screening';
import { ResultMark } from '@/components/screening/ResultMark';
import { verdictText } from '@/components/screening/verdictText';
import { DefaultText } from '@/components/text/DefaultText';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { Colors } from '@/theme/Colors';

/**
 * The pass colour is used for a pass alone; a failed result is red whatever the caller hands in.
 */
type Props = { isPass?: boolean; passColor?: string };

export function PassResult({ isPass, passColor = Colors.themeGreen }: Props) {
  // Tests for undefined and not for a falsy value, since false is a real verdict and must reach
  // the mark below.
  if (isPass === undefined) return <DefaultText style={reportStyle.textCol}>{NOT_AVAILABLE}</DefaultText>;
  return (
    <View style={reportStyle.result}>
      <ResultMark isFlagged={!isPass} />
      <DefaultText color={isPass ? passColor : Colors.themeRed} style={reportStyle.resultText}>
        {verdictText(isPass)}
      </DefaultText>
    </View>
  );
}
