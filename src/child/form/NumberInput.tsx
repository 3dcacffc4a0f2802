/*
 * Shows a number between a minus and a plus button. The number belongs to the parent: a press
 * reports the neighbouring value through selectedNumber, and the display changes when that value
 * comes back as a prop. Each button is disabled at its own limit, so steps never lead further out
 * of the range.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { FULL_TERM } from '@/child/form/childForm';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Both limits are included. With 20 to 36, a value of 20 disables minus and 36 disables plus; a
   * value of 38 can still go down to 37, but not up.
   */
  min: number;
  max: number;
  /**
   * The current value on every render, not just a starting point. A parent that does not store
   * what selectedNumber reports leaves the number unchanged.
   */
  initialNumber: number;
  selectedNumber: (value: number) => void;
  /** What is counted, for screen readers. */
  label: string;
  /** How much each step is worth to the eye. */
  worth?: number;
};

/** Steps a number up and down. A value from outside the range can only step towards it. */
export function NumberInput({ min, max, initialNumber: value, selectedNumber, label, worth = 1 }: Props) {
  // worth affects the display alone: value 6 with worth 5 reads 30, and plus still reports 7.
  // FULL_TERM is shown as open-ended, since it covers that week and later ones.
  const shown = value === FULL_TERM ? '40+' : value * worth;

  return (
    <View style={styles.row}>
      <Step
        source={ImageIconFiles.CIRCLE_MINUS}
        label={`${label}: less`}
        disabled={value <= min}
        onPress={() => selectedNumber(value - 1)}
      />
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.value} accessibilityLabel={`${label}: ${shown}`}>
        {shown}
      </DefaultText>
      <Step
        source={ImageIconFiles.CIRCLE_PLUS}
        label={`${label}: more`}
        disabled={value >= max}
        onPress={() => selectedNumber(value + 1)}
      />
    </View>
  );
}

type StepProps = {
  source: (typeof ImageIconFiles)['CIRCLE_PLUS'];
  label: string;
  disabled: boolean;
  onPress: () => void;
};

function Step({ source, label, disabled, onPress }: StepProps) {
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={label}
      reach={4}
      style={disabled && styles.disabled}
    >
      <Picture source={source} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 40, height: 40 },
  disabled: { opacity: 0.3 },
  value: { minWidth: 56, paddingHorizontal: 8, textAlign: 'center' },
});
