import { useEffect, useEffectEvent, useState } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { failureOf } from '@/services/outcome';
import { useStore, useStoreState } from '@/store/hooks';
import { useLoadChildren } from '@/store/selectedChild';
import { useLoader } from '@/store/useLoader';

/** Brings the children up to date each time the screen comes to the front. Gives the way to do so at other times. */
export function useFreshChildren(): () => void {
  const store = useStore();
  const hasChild = useStoreState(state => Boolean(state.child.id));
  const showLoader = useLoader('progress', 'reading');
  const loadChildren = useLoadChildren();
  const [isLoading, setLoading] = useState(false);

  const load = () => {
    setLoading(true);
    loadChildren()
      .catch(offerRetry)
      .finally(() => setLoading(false));
  };

  const offerRetry = (error: unknown) => {
    const { message } = failureOf(error);
    // With a child on show the parent can go on, and the next way here asks again.
    if (store.getState().child.id) return;
    showAlert(
      'We couldn’t load your children’s profiles',
      message,
      [{ text: 'Cancel' }, { text: 'Try Again', onPress: load }],
      { cancelable: false },
    );
  };

  useOnFocus(load);

  // On a slow connection nobody should wait for what is on show already.
  const mustWait = isLoading && !hasChild;
  const cover = useEffectEvent(() => showLoader(mustWait));
  useEffect(() => cover(), [mustWait]);

  return load;
}
