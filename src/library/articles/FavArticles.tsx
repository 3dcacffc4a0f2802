/*
 * Fetches the articles a parent has kept for one child and age bracket and shows them as sections,
 * one per category. The age comes from the page wrapper, the child id from the data hook, and both
 * go into the query. Retrying after a failure and changing a mark on a card run the same reload,
 * so the sections follow what the service holds.
 */
import { useNavigation } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import type { ArticleRoutes, Navigation } from '@/common/routes';
import { RenderArticles } from '@/library/articles/RenderArticles';
import type { FavoriteArticle } from '@/library/articles/types';
import { FavoriteList } from '@/library/FavoriteList';
import getFavArticles, {
  type APIsArticlesGetFavArticlesQuery,
} from '@/library/operations/__generated__/APIsArticlesGetFavArticlesQuery.graphql';
import { PageByAge } from '@/library/PageByAge';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useChildData } from '@/store/useChildData';

/** The articles that the parent has kept for a child, by category. */
export function FavArticles() {
  return (
    <PageByAge tag="article" isFavTab>
      {age => <Favorites key={age.id} age={age} />}
    </PageByAge>
  );
}

function Favorites({ age }: { age: LibraryAgeGroup }) {
  const navigation = useNavigation<Navigation<ArticleRoutes>>();
  const { data, failure, reload } = useChildData(childId => getFavArticlesList(childId, age.id), {
    keys: [age.id],
    loader: 'progress',
    // Only failures reported by the service raise an alert here; the list is handed every failure
    // along with the retry.
    onError: ({ message, fromService }) => fromService && showAlert(message),
  });

  return (
    <FavoriteList
      sections={data}
      failure={failure}
      onRetry={reload}
      renderItem={article => <RenderArticles item={article} navigation={navigation} onChanged={reload} />}
    />
  );
}

async function getFavArticlesList(childId: string, ageGroupId: string) {
  const answer = await fetchQuery<APIsArticlesGetFavArticlesQuery>(getFavArticles, { childId, ageGroupId });
  const found = answer.getFavouriteArticles as readonly Record<string, readonly FavoriteArticle[]>[] | null;
  // Just the first record of the answer is read, and null or an empty array gives no sections. A
  // record with two category keys gives two sections, and a key without a label keeps its articles
  // under an empty title.
  return Object.entries(found?.[0] ?? {}).map(([category, data]) => ({
    title: Enums.ArticleCategory.CHOICES[category] ?? '',
    data,
  }));
}
