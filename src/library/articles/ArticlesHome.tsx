/*
 * Shows the articles for an age as a set of category tabs, opening on the featured ones.
 * `PageByAge` supplies the age, `CategoryTabs` the category, and the innermost function joins both
 * into one list.
 */
import { Enums } from '@/common/Enums';
import type { ArticleRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { RenderTabScreen } from '@/library/articles/RenderTabScreen';
import { CategoryTabs } from '@/library/CategoryTabs';
import { PageByAge } from '@/library/PageByAge';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';

/**
 * Built once, since the choices don't depend on the child or the age. A missing label becomes an
 * empty string.
 */
const categories = Enums.ArticleCategory.CHOICE_LIST.map(({ label, value }) => ({ label: label ?? '', value }));

/** The articles by category, for an age. */
export function ArticlesHome({ navigation }: ScreenProps<ArticleRoutes, 'ArticlesHome'>) {
  useOnFocus(() => analyticsClient.track('All Articles', { type: 'View' }));

  // The age serves as the key, so another age mounts a fresh list instead of carrying over the
  // state of the former one.
  return (
    <PageByAge tag="article" onFavorites={() => navigation.navigate('FavArticles')}>
      {age => (
        <CategoryTabs
          categories={categories}
          initial={Enums.ArticleCategory.FEATURED}
          borderColor={Colors.borderColor}
          sceneColor={Colors.tipContainerBG}
        >
          {({ value }) => <RenderTabScreen key={age.id} category={value} ageGroup={age} />}
        </CategoryTabs>
      )}
    </PageByAge>
  );
}
