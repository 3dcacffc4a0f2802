import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the parent has asked the phone for less motion; undefined until the phone has answered. */
export function useReducedMotion(): boolean | undefined {
  const [isReduced, setReduced] = useState<boolean>();

  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => setReduced(false));
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => subscription.remove();
  }, []);

  return isReduced;
}
