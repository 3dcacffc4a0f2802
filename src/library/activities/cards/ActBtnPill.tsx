/*
 * Draws a rounded button that is either selected or not. It keeps no state: the parent passes
 * `isPillSelected` and changes it in `onPress`, so that a row of them can hold one choice.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  /**
   * The default text stands in for undefined only; with null the pill has no text.
   */
  btnPillText?: string | null;
  isPillSelected?: boolean;
  onPress?: () => void;
  btnPillStyle?: StyleProp<ViewStyle>;
  pillTextStyle?: StyleProp<TextStyle>;
};

/** One of several choices in a row. */
export function ActBtnPill({
  btnPillText = 'Social/emo',
  isPillSelected = false,
  onPress,
  btnPillStyle,
  pillTextStyle,
}: Props) {
  // `btnPillStyle` comes last and so wins over the selected background too. `aria-pressed` tells
  // screen readers what is otherwise shown by colour alone.
  return (
    <Touchable
      onPress={onPress}
      aria-pressed={isPillSelected}
      reach={4}
      style={[styles.pill, isPillSelected && styles.selected, btnPillStyle]}
    >
      <DefaultText
        type={FONT_TYPE.MEDIUM}
        color={isPillSelected ? Colors.white : Colors.textPrimary}
        style={pillTextStyle}
      >
        {btnPillText}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    marginRight: 6,
    marginVertical: 6,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 30,
    backgroundColor: Colors.cyanPrimary,
  },
  selected: { backgroundColor: Colors.themeGreen },
});
