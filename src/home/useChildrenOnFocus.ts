import { useLayoutEffect } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { useLoadChildren } from '@/child/selectedChild';
import { isInSmartDetectionAge } from '@/home/childAge';
import { useStoreActions, useStoreState } from '@/store/hooks';

/** Brings the children up to date on every way back to the tabs, for the top bar and all tabs at once. */
export function useChildrenOnFocus() {
  const child = useStoreState(state => state.child);
  const { setShowProgressLoader, setShowSmartDetection } = useStoreActions(actions => actions);
  const loadChildren = useLoadChildren();

  useOnFocus(() => {
    setShowProgressLoader(true);
    loadChildren()
      // What is there stays: the next way back asks again.
      .catch(() => undefined)
      .finally(() => setShowProgressLoader(false));
  });

  const isYoungEnough = isInSmartDetectionAge(child);
  useLayoutEffect(() => {
    if (child.id) setShowSmartDetection(isYoungEnough);
  }, [child.id, isYoungEnough, setShowSmartDetection]);
}
