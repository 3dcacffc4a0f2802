import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import type { ChecklistRow } from '@/milestones/checklistRows';

type Options = {
  rows: readonly ChecklistRow[];
  /** The page was opened for the overdue milestones. */
  isWanted: boolean;
  /** It has gone there, or the parent has scrolled first. */
  onDone: () => void;
};

type ListProps = Pick<FlatListProps<ChecklistRow>, 'onScroll' | 'onScrollToIndexFailed'>;

/** Scrolls the checklist to the overdue milestones. */
export function useOverdueScroll({ rows, isWanted, onDone }: Options) {
  const list = useRef<FlatList<ChecklistRow>>(null);
  const index = rows.findIndex(({ kind }) => kind === 'overdue');
  const isThere = index >= 0;

  const onOverdueSection = () => {
    if (isThere) list.current?.scrollToIndex({ index });
  };
  const arrive = useEffectEvent(() => {
    onOverdueSection();
    onDone();
  });
  useEffect(() => {
    if (isWanted && isThere) arrive();
  }, [isWanted, isThere]);

  const listProps: ListProps = {
    onScroll: () => {
      if (isWanted) onDone();
    },
    // The rows so far down haven't been drawn yet: go about there, then exactly.
    onScrollToIndexFailed: ({ averageItemLength }) => {
      list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
      setTimeout(() => list.current?.scrollToIndex({ index, animated: false }), 100);
    },
  };
  return { list, listProps, onOverdueSection };
}
