import { ChildrenList } from '@/components/child/ChildrenList';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { failureOf } from '@/services/outcome';
import { useStore, useStoreActions, useStoreState } from '@/store/hooks';
import { useLoadChildren } from '@/store/selectedChild';

/** The child switcher, as the headers with a child's name open it. */
export function ChildrenSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const store = useStore();
  const allChild = useStoreState(state => state.allChild) ?? [];
  const setAllChild = useStoreActions(actions => actions.setAllChild);
  const loadChildren = useLoadChildren();

  const onArchiveChild = (id: string, isArchived: boolean) => {
    // As they are now: other children may have changed while the service took its time.
    const children = store.getState().allChild ?? [];
    setAllChild(children.map(child => (child.id === id ? { ...child, isArchived } : child)));
    // In place of a list still on its way, which doesn't know of the change.
    loadChildren().catch(failureOf);
  };

  return (
    <QMActionSheet open={open} onClose={onClose} accessibilityLabel="Children">
      <ChildrenList childrenData={allChild} onClose={onClose} onArchiveChild={onArchiveChild} />
    </QMActionSheet>
  );
}
