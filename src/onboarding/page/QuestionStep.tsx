/*
 * Lays out a question with its answers as buttons. The options come from the step's stored state,
 * the buttons go into the footer of the page, and the children fill the part that scrolls.
 */
import type { PropsWithChildren } from 'react';

import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import type { StepNumber } from '@/onboarding/onBoardData';
import { StepPage } from '@/onboarding/page/StepPage';
import { choose, useStep } from '@/onboarding/useStep';
import { Colors } from '@/theme/Colors';

/** A step with one question on a white page; choosing an answer moves on. */
export function QuestionStep({ number, children }: PropsWithChildren<{ number: StepNumber }>) {
  const { options, moveOn } = useStep(number);

  // The changed options are handed to `moveOn` directly, so it needn't wait for a render to know
  // the choice. An answer chosen earlier keeps its own colours when the step is seen again.
  const answers = options.map(option => (
    <PillButtonPrimary
      key={option.id}
      text={option.value}
      bgColor={option.selected ? Colors.dangerBg : Colors.cyanPrimary}
      textColor={option.selected ? Colors.white : Colors.textPrimary}
      onPress={() => moveOn({ options: choose(options, option) })}
    />
  ));

  return (
    <StepPage number={number} look="white" footer={answers}>
      {children}
    </StepPage>
  );
}
