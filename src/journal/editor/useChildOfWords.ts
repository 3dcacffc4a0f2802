import { useState } from 'react';

import { savingTexts } from '@/journal/journalTexts';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { useStoreState } from '@/store/hooks';

/**
 * For whom a new entry is written. Words follow a child whom the parent chooses, never one to whom the app itself has
 * gone on, as it does when the record of the former one is closed.
 */
export function useChildOfWords() {
  const selected = useStoreState(state => state.child);
  const children = useStoreState(state => state.allChild);
  const [child, setChild] = useState(selected);
  const isOther = selected.id !== child.id;
  const isClosed = isOther && Boolean(child.id && children && !children.some(({ id }) => id === child.id));
  if (isOther && !isClosed && selected.id) setChild(selected);

  return {
    childId: child.id ?? '',
    /** Instead of a saving. */
    chooseOther: isClosed
      ? async () => {
          const { title, keeps, question, yes } = savingTexts.closedChild;
          const heading = title(child.firstName ?? '');
          if (!selected.id) return showAlert(heading, keeps);
          const name = selected.firstName ?? '';
          if (await askYesNo({ title: heading, message: question(name), no: 'Cancel', yes: yes(name) }))
            setChild(selected);
        }
      : undefined,
  };
}
