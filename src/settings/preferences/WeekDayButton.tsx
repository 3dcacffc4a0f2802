/*
 * Draws a round button for a weekday that looks filled while active. It holds no state: the caller
 * decides what is active and what a press does.
 */
import { StyleSheet } from 'react-native';

import { fingerReach, Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { text: string; active: boolean; onPress: () => void; disabled: boolean; accessibilityLabel: string };

/**
 * Half of this is both the corner radius and the ripple radius, 18 for 36, which keeps the two
 * circles equal.
 */
const SIZE = 36;

export function WeekDayButton({ text, active, ...press }: Props) {
  return (
    <Touchable
      {...press}
      aria-pressed={active}
      reach={fingerReach(SIZE)}
      android_ripple={{ borderless: true, radius: SIZE / 2 }}
      style={[styles.button, active && styles.active]}
    >
      <DefaultText
        type={active ? FONT_TYPE.SEMI_BOLD : FONT_TYPE.REGULAR}
        color={active ? Colors.white : Colors.textSecondary}
      >
        {text}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Width and height include the border, so dropping it in the active style doesn't change the
 * button's size.
 */
const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.inputBackground,
    backgroundColor: Colors.inputBackground,
  },
  active: { borderWidth: 0, backgroundColor: Colors.dangerBg },
});
