/*
 * Draws one answer as a row that can be pressed, with a radio mark or a tick box before its label.
 * It holds no state: the parent says what is chosen and changes it on a press. A past answer keeps
 * its mark but can't be pressed.
 */
import { View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { RadioMark } from '@/components/form/RadioMark';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = {
  label: string;
  isChosen: boolean;
  /** One of several answers, or one of those that can go together. */
  kind?: 'radio' | 'checkbox';
  /**
   * A past row is disabled whatever this says.
   */
  disabled?: boolean;
  /** An earlier answer, only to look at */
  isPast?: boolean;
  /**
   * Can be left out, as a past row never calls it.
   */
  onPress?: () => void;
};

/**
 * `isPast` wins over `isChosen` for the row's own style, while the mark and the label still show
 * the choice.
 */
export function AnswerRow({ label, isChosen, kind = 'radio', disabled, isPast, onPress }: Props) {
  return (
    <Touchable
      accessibilityRole={kind}
      accessibilityLabel={label}
      aria-checked={isChosen}
      disabled={disabled || isPast}
      onPress={onPress}
      style={[ScreeningStyle.answer, isPast ? ScreeningStyle.pastAnswer : isChosen && ScreeningStyle.chosenAnswer]}
    >
      {kind === 'radio' ? <RadioMark isSelected={isChosen} color={Colors.themeRed} /> : <Box isTicked={isChosen} />}
      <DefaultText style={[ScreeningStyle.label, isChosen && ScreeningStyle.chosenLabel]}>{label}</DefaultText>
    </Touchable>
  );
}

/**
 * The frame is drawn either way, so the label has the same neighbour with or without a tick.
 */
function Box({ isTicked }: { isTicked: boolean }) {
  return (
    <View style={[ScreeningStyle.box, isTicked && ScreeningStyle.tickedBox]}>
      {isTicked && <IconComponent type={IconType.FontAwesome} name="check" size={14} color={Colors.white} />}
    </View>
  );
}
