import { CHILD } from '@/common/Constants';
import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { showAlert } from '@/platform/alert';
import { dayOfDate } from '@/platform/plainDay';
import { keepEqual } from '@/services/keepEqual';
import { LocalStorage } from '@/services/LocalStorage';
import { fetchChildren } from '@/store/fetchChildren';
import { useStore, useStoreActions } from '@/store/hooks';

/** The selected child as the service has it now; without a choice the first of the list. Nothing: all stays as it is. */
export function childToSelect(children: Child[], selected: Partial<Child>): Child | undefined {
  return isEmpty(selected) ? children[0] : children.find(child => child.id === selected.id);
}

/** Selects the child that this phone remembers from an earlier start, unless one is selected. Fails on a broken record. */
export function useRestoreChild(): () => Promise<void> {
  const store = useStore();
  const setChild = useStoreActions(actions => actions.setChild);

  return async () => {
    const isMissing = () => isEmpty(store.getState().child);
    if (!isMissing()) return;
    const child: Partial<Child> | null = JSON.parse((await LocalStorage.getData(CHILD)) || 'null');
    // Another may have been chosen while the phone was looking.
    if (!isEmpty(child) && isMissing()) setChild(child);
  };
}

let latestRequest = 0;

/** Nothing when they were asked for again meanwhile: an older answer must not undo a newer one. */
async function fetchNewestChildren(): Promise<Child[] | undefined> {
  const request = ++latestRequest;
  const children = await fetchChildren();
  return request === latestRequest ? children : undefined;
}

const today = () => dayOfDate(new Date());
let loadedOn = today();

/**
 * Loads the user's children into the store and keeps the last choice selected, unless that child's record has been
 * closed to the user. Fails when the service does.
 */
export function useLoadChildren(): () => Promise<void> {
  const store = useStore();
  const setChild = useStoreActions(actions => actions.setChild);
  const setAllChild = useStoreActions(actions => actions.setAllChild);
  const restoreChild = useRestoreChild();
  const isSelectedMissing = (children: Child[]) => {
    const { child } = store.getState();
    return !isEmpty(child) && !childToSelect(children, child);
  };

  return async () => {
    const userId = store.getState().currentUser?.id;
    // It shows before the service has answered, and also when it doesn't.
    await restoreChild().catch(() => undefined);
    let children = await fetchNewestChildren();
    // The list may be older than a child who has just been added.
    if (children && isSelectedMissing(children)) children = await fetchNewestChildren();
    // Signed out meanwhile: the next person on this phone must not find these children.
    if (!children || store.getState().currentUser?.id !== userId) return;
    const { child, allChild } = store.getState();
    // A new day makes them all new: what shows an age counts it again.
    const isSameDay = loadedOn === today();
    loadedOn = today();
    setAllChild(isSameDay ? keepEqual(allChild, children) : children);
    if (isSelectedMissing(children)) {
      setChild(children.find(({ isArchived }) => !isArchived) ?? null);
      showAlert(`You no longer have access to ${child.firstName}’s record.`);
      return;
    }
    const next = childToSelect(children, child);
    if (next) setChild(isSameDay ? keepEqual(child, next) : next);
  };
}
