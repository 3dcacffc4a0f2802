/*
 * Shows the posts from the route's parameters and keeps a local copy of them, which the list below
 * can change through `setJournals`. The week and month routes share one component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChildRoutes, ScreenProps } from '@/common/routes';
import { ViewDateWiseJournals } from '@/journal/days/ViewDateWiseJournals';
import type { Post } from '@/journal/post/post';
import { Colors } from '@/theme/Colors';

type Props = ScreenProps<ChildRoutes, 'WeekDetailedJournalView' | 'MonthDetailedJournalView'>;

/** The posts that the caller hands over, by day. */
export function WeekDetailedJournalView({ route }: Pick<Props, 'route'>) {
  const given = route.params.journals as readonly Post[];
  const [former, setFormer] = useState(given);
  const [journals, setJournals] = useState(given);
  // Compared by identity, so a render with the same array keeps local changes. A new empty array
  // is noted as `former` but leaves the shown posts in place.
  if (given !== former) {
    setFormer(given);
    if (given.length > 0) setJournals(given);
  }

  return (
    <View style={styles.page}>
      <ViewDateWiseJournals journals={journals} setJournals={setJournals} />
    </View>
  );
}

export const MonthDetailedJournalView = WeekDetailedJournalView;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
