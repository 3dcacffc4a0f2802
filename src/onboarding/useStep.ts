import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import type { OnBoardAnswers, OnBoardOption, StepNumber } from '@/onboarding/onBoardData';
import { addOnBoardingSteps, fetchOnBoardingScreenData, keepAnswers, screenNavigation } from '@/onboarding/progress';
import { routeAfter, type StepNavigation, type StepRoute } from '@/onboarding/stepRoutes';
import { usePress } from '@/store/usePress';

type Move = { options?: OnBoardOption[]; isSkip?: boolean; next?: StepRoute };

/** The options with only the given one chosen, or with none. */
export const choose = (options: OnBoardOption[], chosen?: OnBoardOption) =>
  options.map(option => ({ ...option, selected: option.id === chosen?.id }));

/** The parent's answers at one step of the personalisation, and the way on from it. */
export function useStep(number: StepNumber) {
  const navigation = useNavigation<StepNavigation>();
  const [answers, setAnswers] = useState<OnBoardAnswers>();
  // Read again on each visit: the parent may have changed later answers and come back.
  useOnFocus(() => void fetchOnBoardingScreenData(setAnswers));

  const key = `screen${number}` as const;
  const options = answers?.[key].options ?? [];

  const withOptions = (held: OnBoardAnswers, changed: OnBoardOption[]): OnBoardAnswers => ({
    ...held,
    [key]: { ...held[key], options: changed },
  });

  /** Marks choices that the parent has yet to confirm. They are kept, but not sent. */
  const mark = (changed: OnBoardOption[]) => {
    if (!answers) return;
    const next = withOptions(answers, changed);
    setAnswers(next);
    keepAnswers(next);
  };

  const { press: moveOn } = usePress(({ options: chosen = options, isSkip = false, next }: Move = {}) => {
    if (!answers || !navigation.isFocused()) return;
    const changed = withOptions(answers, chosen);
    setAnswers(changed);
    void addOnBoardingSteps(changed[key], isSkip);
    return screenNavigation(navigation, next ?? routeAfter(number), changed);
  });

  return { answers, options, mark, moveOn };
}
