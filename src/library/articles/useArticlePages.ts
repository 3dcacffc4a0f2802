/*
 * Loads a category's articles for the selected child and an age bracket, and keeps the pages
 * joined so far as one value. The first page comes through the child data hook and replaces
 * everything; each later page is added to what is there.
 */
import { addPage, sortData } from '@/library/articles/articlePages';
import type { ArticleEntry } from '@/library/articles/types';
import getArtByCat, {
  type APIsArticlesGetArtByCatQuery,
} from '@/library/operations/__generated__/APIsArticlesGetArtByCatQuery.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';

/** The articles of a category for an age, page by page, from the first one whenever the tab is opened. */
export function useArticlePages(category: number, age: LibraryAgeGroup) {
  const userId = useStoreState(state => state.currentUser?.id) ?? '';
  const selected = useStoreState(state => state.child.id) ?? '';

  const getPage = async (childId: string, ageGroupId: string, pageNum: number) => {
    const answer = await fetchQuery<APIsArticlesGetArtByCatQuery>(getArtByCat, {
      childId,
      userId,
      ageGroupId,
      pageNum,
      category,
    });
    // Entries without an article are dropped here, so the banner and the cards can rely on one
    // being present.
    return (answer.getArticlesByCategory ?? []).filter((entry): entry is ArticleEntry => Boolean(entry?.article));
  };

  const { data, failure, reload, setData } = useChildData(
    async childId => sortData(await getPage(childId, age.id, 1), category),
    {
      keys: [age.id],
      loader: 'progress',
      onError: ({ message, fromService }) => fromService && showAlert(message),
    },
  );

  const { press: loadMore, busy: isLoadingMore } = usePress(() => {
    // Does nothing before the first page is here or after an empty page has ended the list.
    if (!data?.hasMore) return undefined;
    // The list may have begun anew before the page is here.
    const append = (page: readonly ArticleEntry[]) => setData(now => (now === data ? addPage(now, page) : now));
    // With lastPage at 1 this asks for page 2. A failure only raises an alert and leaves the pages
    // as they were, so the next call asks for the same page again.
    return getPage(selected, age.id, data.lastPage + 1).then(append, error => showAlert(failureOf(error).message));
  });

  return { pages: data, failure, reload, loadMore, isLoadingMore };
}
