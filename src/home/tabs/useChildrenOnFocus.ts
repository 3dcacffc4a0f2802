import { useStoreState } from '@/store/hooks';
import { useFreshChildren } from '@/store/useFreshChildren';
import { useOnReturn } from '@/store/useOnReturn';

/**
 * Brings the children up to date on every way back to the tabs, from another screen or another app, for the top bar and
 * all tabs at once. Gives the way to ask again while there is no child to show.
 */
export function useChildrenOnFocus(): () => void {
  const hasChild = useStoreState(state => Boolean(state.child.id));
  const loadChildren = useFreshChildren();

  useOnReturn(() => {
    if (hasChild) loadChildren();
  });

  return () => {
    if (!hasChild) loadChildren();
  };
}
