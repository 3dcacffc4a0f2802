import type { ComponentProps } from 'react';

import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { StepPage } from '@/onboarding/page/StepPage';
import type { StepRoute } from '@/onboarding/stepRoutes';
import { useStep } from '@/onboarding/useStep';

type Props = Omit<ComponentProps<typeof StepPage>, 'footer'> & {
  /** Where "Next" leads, if not to the step that follows. */
  next?: StepRoute;
};

/** A step that tells something and asks nothing. */
export function InformationStep({ next, ...page }: Props) {
  const { moveOn } = useStep(page.number);
  const footer = <PillButtonPrimary text={onBoardingTextConst.Next} onPress={() => moveOn({ next })} />;
  return <StepPage {...page} footer={footer} />;
}
