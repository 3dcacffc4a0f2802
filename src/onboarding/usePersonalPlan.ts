import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { useWayBack } from '@/components/navigation/useWayBack';
import { enterHome } from '@/onboarding/enterHome';
import { finishOnBoarding } from '@/onboarding/progress';
import type { StepNavigation } from '@/onboarding/stepRoutes';
import { failureOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { useLoadChildren } from '@/store/selectedChild';

export const TICK_MS = 1300;
const GAIN = 33.33;
const LAST_LOOK_MS = 3000;

/** Lets the plan grow before the parent's eyes, then opens the home screen. */
export function usePersonalPlan() {
  const navigation = useNavigation<StepNavigation>();
  const [progress, setProgress] = useState(0);
  const loadChildren = useLoadChildren();
  // Without the children the home screen loads them itself.
  useOnFocus(() => void loadChildren().catch(failureOf));

  useEffect(() => {
    void finishOnBoarding();
    const timer = setInterval(() => setProgress(reached => Math.min(100, reached + GAIN)), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  // All is answered: there is no way back from here.
  useWayBack(() => undefined);

  const isDone = progress >= 100;
  const end = useEffectEvent(() => enterHome(navigation));
  useEffect(() => {
    if (!isDone) return undefined;
    const timer = setTimeout(() => end(), LAST_LOOK_MS);
    return () => clearTimeout(timer);
  }, [isDone]);

  return { progress, isDone, name: useChildName() };
}

/** One child after the other; the last one stays. */
function useChildName(): string {
  const children = useStoreState(state => state.allChild);
  const [turn, setTurn] = useState(0);
  const names = (children ?? []).map(child => child.firstName ?? '');
  const isLast = turn >= names.length;

  useEffect(() => setTurn(0), [children]);
  useEffect(() => {
    if (isLast) return undefined;
    const timer = setTimeout(() => setTurn(turn + 1), TICK_MS);
    return () => clearTimeout(timer);
  }, [turn, isLast, children]);

  return names[Math.max(0, turn - 1)] ?? '';
}
