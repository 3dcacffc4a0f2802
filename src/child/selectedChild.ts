import { fetchChildren } from '@/child/fetchChildren';
import { CHILD } from '@/common/Constants';
import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { LocalStorage } from '@/services/LocalStorage';
import { useStoreActions, useStore } from '@/store/hooks';

/**
 * Which child to select after the children were loaded: the one chosen last, with the record just
 * fetched; without a choice the first of the list. Nothing: the selection stays as it is.
 */
export function childToSelect(
  children: Child[],
  stored: string | null | undefined,
  selected: Partial<Child>,
): Partial<Child> | undefined {
  let chosen: Partial<Child> | null;
  try {
    chosen = JSON.parse(stored || 'null');
  } catch {
    return children[0];
  }
  if (chosen && !isEmpty(chosen)) return children.find(child => child.id === chosen.id) ?? chosen;
  return isEmpty(selected) ? children[0] : undefined;
}

/** Loads the user's children into the store and keeps the last choice selected. Fails when the service does. */
export function useLoadChildren(): () => Promise<Child[]> {
  const store = useStore();
  const setChild = useStoreActions(actions => actions.setChild);
  const setAllChild = useStoreActions(actions => actions.setAllChild);

  return async () => {
    const userId = store.getState().currentUser?.id;
    if (isEmpty(store.getState().child)) {
      // At a start, the last choice shows before the service has answered, and also when it doesn't.
      const last = childToSelect([], await LocalStorage.getData(CHILD), {});
      if (last) setChild(last);
    }
    const children = await fetchChildren();
    const stored = await LocalStorage.getData(CHILD);
    // Signed out meanwhile: the next person on this phone must not find these children.
    if (store.getState().currentUser?.id !== userId) return [];
    setAllChild(children);
    const next = childToSelect(children, stored, store.getState().child);
    if (next) setChild(next);
    return children;
  };
}
