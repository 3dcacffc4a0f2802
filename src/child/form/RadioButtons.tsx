/*
 * Draws a labelled question with one selectable row per option. The selection is the parent's: a
 * press hands the whole option to onSelect, and the mark moves when selectedOption comes back
 * changed. Roles and the checked state tell screen readers what the colours and the mark tell the
 * eye.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { FormStyle } from '@/components/form/FormStyle';
import type { FormOption } from '@/components/form/options';
import { RadioMark } from '@/components/form/RadioMark';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Values must be unique within the list, as they serve both as React keys and for finding the
   * selected option.
   */
  options: FormOption[];
  selectedOption?: FormOption;
  /**
   * Called on every press, even on the selected option, so a handler with side effects must
   * compare first. A choice cannot be cleared by pressing it again.
   */
  onSelect: (option: FormOption) => void;
  label: string;
  hasIcon?: boolean;
  /**
   * Covers the complete row of each option, mark included, so a recording does not reveal the
   * choice. The question's label stays visible.
   */
  isSensitive?: boolean;
};

/** A question with a few answers to choose from. */
export function RadioButtons({ options, selectedOption, onSelect, label, hasIcon, isSensitive }: Props) {
  // Two options sit side by side; three or more fall back to the default column.
  return (
    <>
      <DefaultText style={FormStyle.formLabel}>{label}</DefaultText>
      <View role="radiogroup" aria-label={label} style={options.length > 2 ? undefined : styles.sideBySide}>
        {options.map(option => {
          // Compared by value and not by object, so an equal option built elsewhere still shows as
          // selected.
          const isSelected = option.value === selectedOption?.value;
          return (
            <View key={option.value} ref={isSensitive ? hideFromRecording : undefined} style={styles.option}>
              <Touchable
                onPress={() => onSelect(option)}
                accessibilityRole="radio"
                accessibilityLabel={option.label}
                aria-checked={isSelected}
                style={styles.area}
              >
                <RadioMark isSelected={isSelected} />
                {hasIcon && <Picture source={option.imageUrl} resizeMode="contain" style={styles.icon} />}
                <DefaultText size={FONT_SIZE.LARGE} color={isSelected ? Colors.themeGreen : Colors.textPrimary}>
                  {option.label}
                </DefaultText>
              </Touchable>
            </View>
          );
        })}
      </View>
    </>
  );
}

/**
 * flexShrink lets two long labels share a row instead of running off its edge.
 */
const styles = StyleSheet.create({
  sideBySide: { flexDirection: 'row', gap: 16 },
  option: { flexShrink: 1 },
  area: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 16 },
  icon: { width: 40, height: 40 },
});
