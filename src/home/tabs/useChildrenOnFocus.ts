import { useLayoutEffect } from 'react';

import { isInSmartDetectionAge } from '@/common/utils/childAge';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useFreshChildren } from '@/store/useFreshChildren';
import { useOnReturn } from '@/store/useOnReturn';

/**
 * Brings the children up to date on every way back to the tabs, from another screen or another app, for the top bar and
 * all tabs at once. Gives the way to ask again while there is no child to show.
 */
export function useChildrenOnFocus(): () => void {
  const child = useStoreState(state => state.child);
  const setShowSmartDetection = useStoreActions(actions => actions.setShowSmartDetection);
  const loadChildren = useFreshChildren();

  useOnReturn(() => {
    if (child.id) loadChildren();
  });

  const isYoungEnough = isInSmartDetectionAge(child);
  useLayoutEffect(() => {
    if (child.id) setShowSmartDetection(isYoungEnough);
  }, [child.id, isYoungEnough, setShowSmartDetection]);

  return () => {
    if (!child.id) loadChildren();
  };
}
