import { View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { ResultMark } from '@/reports/pieces/ResultMark';
import { Colors } from '@/theme/Colors';

export function AsqResult({ isFailed }: { isFailed: boolean }) {
  return (
    <View style={reportStyle.result}>
      <ResultMark isFlagged={isFailed} />
      <DefaultText color={isFailed ? Colors.themeRed : Colors.themeGreen} style={reportStyle.resultText}>
        {isFailed ? 'Discuss with pediatrician' : 'Appears to meet expectation'}
      </DefaultText>
    </View>
  );
}
