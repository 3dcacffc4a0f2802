/*
 * Offers a fixed list of choices as one radio group and reports the tapped choice's number to the
 * caller. It keeps no choice of its own: a tap shows up once the caller passes the new
 * `selectedValue` back.
 */
import { View } from 'react-native';

import { Enums } from '@/common/Enums';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';

type Props = {
  /** `Enums.OptionMCHAT`, as a number or as the service's text */
  selectedValue?: number | string | null;
  onOptionSelect?: (value: number) => void;
  /** Only shows the answer that was given. */
  isFollowup?: boolean;
  disabled?: boolean;
  label: string;
};

/** Yes or no */
export function Response({ selectedValue, onOptionSelect, isFollowup = false, disabled = false, label }: Props) {
  // Both sides are compared as text, so 1 and '1' choose the same row; null and undefined become
  // words that match no number.
  return (
    <View role="radiogroup" aria-label={label} style={ScreeningStyle.answers}>
      {Enums.OptionMCHAT.CHOICE_LIST.map(({ label: option, value }) => (
        <AnswerRow
          key={value}
          label={option}
          isChosen={String(value) === String(selectedValue)}
          disabled={disabled}
          isPast={isFollowup}
          onPress={() => onOptionSelect?.(value)}
        />
      ))}
    </View>
  );
}
