/*
 * Puts the result of a screening into words with a mark beside it, or says that it is not
 * available.
 */
import { View } from 'react-native';

import { NOT_AVAILABLE } from '@/common/utils/screening';
import { DefaultText } from '@/components/text/DefaultText';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { ResultMark } from '@/reports/pieces/ResultMark';
import { Colors } from '@/theme/Colors';

export function AsqResult({ isPass }: { isPass?: boolean }) {
  // Has to come first: undefined is falsy, so further down a screening without a result would be
  // flagged and sent to the pediatrician.
  if (isPass === undefined) return <DefaultText style={reportStyle.textCol}>{NOT_AVAILABLE}</DefaultText>;
  return (
    <View style={reportStyle.result}>
      <ResultMark isFlagged={!isPass} />
      <DefaultText color={isPass ? Colors.themeGreen : Colors.themeRed} style={reportStyle.resultText}>
        {isPass ? 'Appears to meet expectation' : 'Discuss with pediatrician'}
      </DefaultText>
    </View>
  );
}
