import type { APIsArticlesGetArtByCatQuery$data } from '@/library/operations/__generated__/APIsArticlesGetArtByCatQuery.graphql';

type Listed = NonNullable<NonNullable<APIsArticlesGetArtByCatQuery$data['getArticlesByCategory']>[number]>;

/** An article as a category lists it, beside the marks that the user has set for the child. */
export type ArticleEntry = Listed & { readonly article: NonNullable<Listed['article']> };

/** A favorite is one flat record. */
export type FavoriteArticle = Omit<ArticleEntry['article'], 'ageGroup'> &
  Pick<ArticleEntry, 'isSaved' | 'isRead'> & { readonly ageGroup?: string | null };

/** What any list or page knows of an article that can be opened or shared. */
export type ArticleLink = {
  readonly id: string;
  readonly title?: string | null;
  readonly url?: string | null;
  readonly category?: number | null;
};
