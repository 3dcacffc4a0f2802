/*
 * Shows one risk as text, with a mark beside it if its level is known, and chooses the color from
 * the stage and from whether the result still counts.
 */
import { View } from 'react-native';

import { ResultMark } from '@/components/screening/ResultMark';
import { DefaultText } from '@/components/text/DefaultText';
import { isAtRisk, isLow, type Risk, riskText } from '@/reports/mchat/riskTexts';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { Colors } from '@/theme/Colors';

type Props = {
  risk: Risk;
  /** After the interview, only a low risk needs no red. */
  isFollowup?: boolean;
  /** A later result counts in its place. */
  isOutdated?: boolean;
};

export function RiskResult({ risk, isFollowup = false, isOutdated = false }: Props) {
  const isFlagged = isAtRisk(risk);
  // After the interview each known level but low is red, before it just high and moderate. An
  // unknown level stays uncolored in both cases. Being outdated overrides red below.
  const isRed = isFollowup ? risk.level != null && !isLow(risk) : isFlagged;
  const color = isOutdated ? Colors.textSecondary : isRed ? Colors.themeRed : Colors.textPrimary;

  return (
    <View style={[reportStyle.result, reportStyle.column]}>
      {risk.level != null && <ResultMark isFlagged={isFlagged} color={isOutdated ? Colors.textSecondary : undefined} />}
      <DefaultText color={color} style={reportStyle.resultText}>
        {riskText(risk)}
      </DefaultText>
    </View>
  );
}
