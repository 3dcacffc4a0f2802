/*
 * Sends the dismissal of the first steps for the selected child and, once confirmed, empties them
 * in the store. The returned function and the app state listener share one `press`. Both read the
 * store at the moment they run, not at the last render.
 */
import { useEffect, useEffectEvent } from 'react';

import dismissgetStartedMutation, {
  type HomeMainAPIsDismissgetStartedMutation,
} from '@/home/operations/__generated__/HomeMainAPIsDismissgetStartedMutation.graphql';
import { showAlert } from '@/platform/alert';
import { currentAppState, listenToAppState } from '@/platform/appState';
import { pauseTouches } from '@/platform/touchPause';
import { sendMutation2 } from '@/services/GraphqlClient';
import { useStore, useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';

/** Lets the first steps go: at the parent's wish, or by itself when the parent leaves the app or comes back to it. */
export function useDismissGetStarted(): () => void {
  const store = useStore();
  const setGetStartedData = useStoreActions(actions => actions.setGetStartedData);

  const { press } = usePress(async () => {
    // Kept for the comparison after the answer.
    const { id: childId } = store.getState().child;
    if (!childId) return;
    const { data, failure } = await sendMutation2<HomeMainAPIsDismissgetStartedMutation>(dismissgetStartedMutation, {
      childId,
    });
    // Other failures pass without a word, and the steps stay.
    if (failure?.fromService) showAlert('Error', failure.message);
    const isDismissed = data?.getStartedDismissed?.dismissGetStarted;
    // If another child was chosen during the request, the list in the store may be that child's
    // and mustn't be emptied.
    if (!isDismissed || store.getState().child.id !== childId) return;
    // The page has another top from now on.
    pauseTouches();
    setGetStartedData([]);
  });

  const dismissIfAllowed = useEffectEvent(() => {
    // `every` is true for an empty list, hence the check of the length.
    const { getStartedData } = store.getState();
    if (getStartedData.length > 0 && getStartedData.every(({ dismiss }) => dismiss)) press();
  });
  useEffect(() => {
    // From active through inactive to background, only the last step counts. From active to
    // inactive and back to active, the return counts, because `last` also records inactive.
    let last: string = currentAppState();
    return listenToAppState(state => {
      if (state !== last && state !== 'inactive') dismissIfAllowed();
      last = state;
    });
  }, []);

  return press;
}
