import { Enums } from '@/common/Enums';
import type { ArticleEntry } from '@/library/articles/types';

/** What has come of a category so far. */
type ArticlePages = {
  /** Shown above the list */
  banner?: ArticleEntry;
  entries: readonly ArticleEntry[];
  lastPage: number;
  hasMore: boolean;
};

/** The first featured article stands in the banner; in the "Clinician's Corner" that is the clinician's own place. */
export function sortData(page: readonly ArticleEntry[], category: number): ArticlePages {
  const banner = page.find(({ article }) => article.isFeatured);
  const isPhysician = category === Enums.ArticleCategory.PHYSICIANSBLOG;
  const entries = isPhysician ? page : page.filter(entry => entry !== banner);
  return { banner, entries, lastPage: 1, hasMore: page.length > 0 };
}

/** An article that has moved on to the next page meanwhile is not shown twice. */
export function addPage(pages: ArticlePages, page: readonly ArticleEntry[]): ArticlePages {
  if (page.length === 0) return { ...pages, hasMore: false };
  const known = new Set([pages.banner, ...pages.entries].map(entry => entry?.id));
  const entries = [...pages.entries, ...page.filter(({ id }) => !known.has(id))];
  return { ...pages, entries, lastPage: pages.lastPage + 1 };
}
