/*
 * Turns each option into a pill button whose colours follow its selected flag and hands the whole
 * option back on a press; it keeps no state, so a highlight moves only when the caller passes new
 * options.
 */
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { Colors } from '@/theme/Colors';

type Props = { options: OnBoardOption[]; onChoose: (option: OnBoardOption) => void };

/** Answers to a question on a white page; choosing one moves on. */
export function AnswerButtons({ options, onChoose }: Props) {
  return options.map(option => (
    <PillButtonPrimary
      key={option.id}
      text={option.value}
      bgColor={option.selected ? Colors.dangerBg : Colors.cyanPrimary}
      textColor={option.selected ? Colors.white : Colors.textPrimary}
      onPress={() => onChoose(option)}
    />
  ));
}
