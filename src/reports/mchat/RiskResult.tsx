import { View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { isAtRisk, type Risk, riskText } from '@/reports/mchat/riskTexts';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { ResultMark } from '@/reports/pieces/ResultMark';
import { Colors } from '@/theme/Colors';

/** `isOutdated`: a later result counts in its place. */
export function RiskResult({ risk, isOutdated = false }: { risk: Risk; isOutdated?: boolean }) {
  const isFlagged = isAtRisk(risk);
  const color = isOutdated ? Colors.textCol : isFlagged ? Colors.themeRed : Colors.textPrimary;

  return (
    <View style={[reportStyle.result, reportStyle.column]}>
      {risk.level != null && <ResultMark isFlagged={isFlagged} color={isOutdated ? Colors.textCol : undefined} />}
      <DefaultText color={color} style={reportStyle.resultText}>
        {riskText(risk)}
      </DefaultText>
    </View>
  );
}
