/*
 * Moves the list to the overdue heading if the route asks for it, and to the top when the tab is
 * pressed. overdueScroll stays set until the heading exists or the parent scrolls, whichever comes
 * first; done then clears it, so that later rows don't pull the list down.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import type { MilestoneRoutes, TabPageProps } from '@/common/routes';
import type { ChecklistRow } from '@/milestones/checklist/checklistRows';

export type ChecklistProps = TabPageProps<MilestoneRoutes, 'Checklist'>;

type ListProps = Pick<FlatListProps<ChecklistRow>, 'onScroll' | 'onScrollToIndexFailed'>;

/** Where the checklist stands when it is opened. */
export function useChecklistScroll({ navigation, route }: ChecklistProps, rows: readonly ChecklistRow[]) {
  const list = useRef<FlatList<ChecklistRow>>(null);
  const isWanted = route.params.overdueScroll;
  // -1 while nothing overdue has been loaded, which makes isThere false and lets the wish wait.
  const index = rows.findIndex(({ kind }) => kind === 'overdue');
  const isThere = index >= 0;

  const onOverdueSection = () => {
    if (isThere) list.current?.scrollToIndex({ index });
  };
  const done = () => navigation.setParams({ overdueScroll: false });
  const arrive = useEffectEvent(() => {
    onOverdueSection();
    done();
  });
  useEffect(() => {
    if (isWanted && isThere) arrive();
  }, [isWanted, isThere]);
  useEffect(
    () => navigation.addListener('tabPress', () => list.current?.scrollToOffset({ offset: 0, animated: false })),
    [navigation],
  );

  const listProps: ListProps = {
    // The parent was faster than the list.
    onScroll: () => {
      if (isWanted) done();
    },
    // The rows so far down haven't been drawn yet: go about there, then exactly.
    onScrollToIndexFailed: ({ averageItemLength }) => {
      // With an average of 80 and index 12 it jumps to 960, where the rows near the heading get
      // drawn; the second call then finds its exact place.
      list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
      setTimeout(() => list.current?.scrollToIndex({ index, animated: false }), 100);
    },
  };
  return { list, listProps, onOverdueSection };
}
