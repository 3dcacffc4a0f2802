/*
 * Announces that a screening can be taken and offers the button to begin it. The tool's name goes
 * into the heading as given, and the dates of the window are worked out from the latest screening.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { type Dated, nextWindow } from '@/classic/screenings/nextWindow';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  screeningTool: string;
  /** Whose next window is open now */
  latestScreeningData?: Dated;
  onPress: () => void;
  /**
   * Applied after the own text style to both heading and dates, so it can override the centring.
   */
  style?: StyleProp<TextStyle>;
};

export function BeginScreening({ screeningTool, latestScreeningData, onPress, style }: Props) {
  // When there is no window, the line of dates is dropped and the rest of the banner stays.
  const window = nextWindow(latestScreeningData);

  return (
    <View style={styles.banner}>
      <DefaultText size={FONT_SIZE.XX_LARGE} style={[styles.text, style]} accessibilityRole="header">
        {`A New ${screeningTool} Screening Is Available`}
      </DefaultText>
      {window && (
        <DefaultText size={FONT_SIZE.XX_LARGE} style={[styles.text, style]}>
          {`${window.start} - ${window.end}`}
        </DefaultText>
      )}
      <ButtonPrimary text="Begin Screening" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 16, paddingVertical: 20, paddingHorizontal: 20 },
  text: { textAlign: 'center' },
});
