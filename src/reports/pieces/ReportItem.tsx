/*
 * Draws a label with its value below, for the rows of a report, and decides how the value is
 * coloured and whether it is marked as sensitive.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { Colors } from '@/theme/Colors';

type Props = {
  label: string;
  value: string | number;
  /**
   * Red needs both this and needsReview; a review flag that is null or left out keeps the normal
   * colour.
   */
  isResult?: boolean;
  /** Of a result. */
  needsReview?: boolean | null;
  /**
   * Has no effect on a result, whose text is passed on as not sensitive.
   */
  isSensitive?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A value under its name. */
export function ReportItem({ label, value, isResult = false, needsReview, isSensitive = false, style }: Props) {
  return (
    <View style={[reportStyle.column, style]}>
      <DefaultText style={reportStyle.innerTitle}>{label}</DefaultText>
      <DefaultText
        style={reportStyle.textCol}
        color={isResult && needsReview ? Colors.themeRed : Colors.textPrimary}
        isSensitive={isSensitive && !isResult}
      >
        {value}
      </DefaultText>
    </View>
  );
}
