/*
 * Loads the tips of one category for one age and shows them as a list of cards with a disclaimer
 * at the end. What is drawn depends on the data first and the failure second: waiting, an empty
 * notice, or the list, with any failure shown beside tips already loaded.
 */
import { FlatList, StyleSheet } from 'react-native';

import { useOnFocus } from '@/common/useOnFocus';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { Disclaimer } from '@/components/text/Disclaimer';
import { EmptyFavArticleState } from '@/library/EmptyStates';
import { readingTexts } from '@/library/readingTexts';
import { getTips } from '@/library/tips/getTips';
import { TipsCard } from '@/library/tips/TipsCard';
import { analyticsClient } from '@/services/analyticsClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreActions } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

type Props = {
  /** `Enums.ParentTipsCategory` */
  category: number;
  ageGroupVal: LibraryAgeGroup;
};

/** The tips of one category. */
export function TipsTabScreens({ category, ageGroupVal: age }: Props) {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => {
    setStatusBarStyle(false);
    analyticsClient.track('All guidance / tips', { type: 'View' });
  });
  const { data, failure, reload } = useChildData(childId => getTips(childId, age, { category }), {
    keys: [age.id],
    loader: 'progress',
  });

  const load = { what: 'the tips', failure, onRetry: reload };
  // An empty list is truthy and passes this line, so it means that nothing has arrived yet. A
  // first load that fails ends here too, with its failure and retry passed on.
  if (!data) return <LoadWaiting {...load} />;
  // Data and a failure can exist together, as when a reload fails; the old tips then stay and the
  // notice becomes the list's header.
  const failed = failure && <LoadFailed {...load} />;
  // The failure comes first, so that an empty list is not presented as a plain lack of tips when
  // the last load failed.
  if (data.length === 0) return failed ?? <EmptyFavArticleState text={readingTexts.noTips} />;
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <TipsCard item={item} />}
      ListHeaderComponent={failed}
      ListFooterComponent={<Disclaimer />}
      showsVerticalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 16, paddingHorizontal: 16 } });
