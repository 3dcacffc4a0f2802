/*
 * Fetches tips for one child and age group, narrowed to a category or to bookmarks.
 */
import allTipsQuery, {
  type APIsDashboardAllTipsQuery,
} from '@/library/operations/__generated__/APIsDashboardAllTipsQuery.graphql';
import type { Tip } from '@/library/tips/types';
import { fetchQuery } from '@/services/GraphqlClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';

/** The tips for an age: those of a category, or the bookmarked ones. */
export async function getTips(
  childId: string,
  { id, age_min, age_max }: LibraryAgeGroup,
  wanted: { category: number } | { favOnly: true },
): Promise<readonly Tip[]> {
  // The query refuses null ages, hence the 0; `all` is true only for the group `all_ages`.
  const { showAllTips } = await fetchQuery<APIsDashboardAllTipsQuery>(allTipsQuery, {
    childId,
    ageMin: age_min ?? 0,
    ageMax: age_max ?? 0,
    ...wanted,
    all: id === 'all_ages',
  });
  // A null reply becomes an empty list, which callers show as having no tips.
  return (showAllTips ?? []) as readonly Tip[];
}
