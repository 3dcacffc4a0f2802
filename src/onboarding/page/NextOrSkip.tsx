import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { TextLink } from '@/onboarding/page/TextLink';
import { choose, type useStep } from '@/onboarding/useStep';

type Props = { options: OnBoardOption[]; moveOn: ReturnType<typeof useStep>['moveOn'] };

/** The ways on from a question that can be left open. Skipping takes back what was chosen before. */
export function NextOrSkip({ options, moveOn }: Props) {
  const isAnswered = options.some(option => option.selected);
  return (
    <>
      <PillButtonPrimary text={onBoardingTextConst.Next} disabled={!isAnswered} onPress={() => moveOn()} />
      <TextLink text={onBoardingTextConst.Skip} onPress={() => moveOn({ options: choose(options), isSkip: true })} />
    </>
  );
}
