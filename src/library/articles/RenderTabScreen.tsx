/*
 * Shows one category of articles for an age bracket as an endless list with a header. A hook
 * supplies the pages, and the screen turns them into a waiting view, an empty view or the list.
 * Reaching the end of the list asks the hook for the next page, and a failure can be retried from
 * any of these states.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { Enums } from '@/common/Enums';
import type { ArticleRoutes, Navigation } from '@/common/routes';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { RenderArticles } from '@/library/articles/RenderArticles';
import { PhysicianBanner, RenderBanner } from '@/library/articles/RenderBanner';
import { useArticlePages } from '@/library/articles/useArticlePages';
import { EmptyFavArticleState } from '@/library/EmptyStates';
import { atListEnd } from '@/platform/listEnd';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { Colors } from '@/theme/Colors';

type Props = {
  /** `Enums.ArticleCategory` */
  category: number;
  /**
   * Its id selects the articles, and a change of it loads the list anew.
   */
  ageGroup: LibraryAgeGroup;
};

/** The articles of one category. */
export function RenderTabScreen({ category, ageGroup }: Props) {
  const navigation = useNavigation<Navigation<ArticleRoutes>>();
  const { pages, failure, reload, loadMore, isLoadingMore } = useArticlePages(category, ageGroup);
  // In this category the featured entry only decides whether the clinician's header is shown; the
  // article itself stays in the list.
  const isPhysician = category === Enums.ArticleCategory.PHYSICIANSBLOG;

  // The waiting view and the failure notice share these, so both offer the same retry. Once pages
  // exist, a failure no longer hides them but stands above the list.
  const load = { what: 'the articles', failure, onRetry: reload };
  if (!pages) return <LoadWaiting {...load} />;
  const failed = failure && <LoadFailed {...load} />;
  if (!pages.banner && pages.entries.length === 0) return failed ?? <EmptyFavArticleState />;

  const top = (
    <>
      {failed}
      {pages.banner &&
        (isPhysician ? <PhysicianBanner /> : <RenderBanner item={pages.banner} navigation={navigation} />)}
    </>
  );
  // The list can be drawn with no entries at all: a first page holding a single featured article
  // gives a banner and an empty list, which is not the empty state.
  return (
    <FlatList
      data={pages.entries}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <RenderArticles item={item} navigation={navigation} isPhysician={isPhysician} />}
      initialNumToRender={4}
      // A page that arrives while the parent scrolls is drawn bit by bit.
      maxToRenderPerBatch={2}
      ListHeaderComponent={top}
      ListFooterComponent={isLoadingMore ? <ActivityIndicator color={Colors.themeGreen} /> : null}
      {...atListEnd(loadMore)}
      showsVerticalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { width: '95%', alignSelf: 'center', paddingTop: 12, paddingBottom: 32 },
});
