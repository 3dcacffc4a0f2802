/*
 * Loads all bookmarked tips for the chosen age in one request and divides them into sections by
 * category. A bookmark taken back on a card goes through `removeFromFav`, which shortens the
 * loaded list, and the sections are then worked out anew.
 */
import { FavoriteList } from '@/library/FavoriteList';
import { PageByAge } from '@/library/PageByAge';
import { readingTexts } from '@/library/readingTexts';
import { getTips } from '@/library/tips/getTips';
import { tipCategories } from '@/library/tips/tipCategories';
import { TipsCard } from '@/library/tips/TipsCard';
import type { Tip } from '@/library/tips/types';
import { useFavorites } from '@/library/useFavorites';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';

/** The tips that a family has kept, by category. */
export function FavTipSec() {
  return (
    <PageByAge tag="tips" isFavTab>
      {age => <Favorites key={age.id} age={age} />}
    </PageByAge>
  );
}

const loadFavorites = (childId: string, age: LibraryAgeGroup) => getTips(childId, age, { favOnly: true });

function Favorites({ age }: { age: LibraryAgeGroup }) {
  const { list, failure, reload, removeFromFav } = useFavorites(age, loadFavorites);

  return (
    <FavoriteList
      sections={list && sectionsOf(list)}
      failure={failure}
      onRetry={reload}
      emptyText={readingTexts.noFavoriteTips}
      renderItem={(tip, index) => <TipsCard item={tip} removeFromFav={removeFromFav} isFirst={index === 0} />}
    />
  );
}

/**
 * Keeps the order of `tipCategories` and drops categories without tips: with two tips on sleep and
 * none on safety, only the sleep section appears. When the last tip of a section goes, its heading
 * goes too.
 */
const sectionsOf = (list: readonly Tip[]) =>
  tipCategories
    .map(({ label, value }) => ({ title: label, data: list.filter(({ category }) => category === value) }))
    .filter(({ data }) => data.length > 0);
