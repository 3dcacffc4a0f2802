import type { ArticleRoutes, Navigation } from '@/common/routes';
import type { ArticleLink } from '@/library/articles/types';
import { openLink } from '@/services/LinkHelper';

/** An article without an address of its own is summed up in the app. */
export function openArticle(navigation: Navigation<ArticleRoutes>, { id, url, category }: ArticleLink) {
  if (url) void openLink(url, true);
  else navigation.navigate('ArticleSummary', { id, cat: category });
}
