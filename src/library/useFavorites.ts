import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { bookmarks } from '@/store/marks';
import { useChildData } from '@/store/useChildData';

type Load<Item> = (childId: string, age: LibraryAgeGroup) => Promise<readonly Item[]>;

/** The bookmarked activities or tips for an age. */
export function useFavorites<Item extends { readonly id: string }>(age: LibraryAgeGroup, load: Load<Item>) {
  const selected = useStoreState(state => state.child.id) ?? '';
  const { data, failure, reload, setData } = useChildData(childId => load(childId, age), {
    keys: [age.id],
    loader: 'progress',
  });

  return {
    list: data,
    failure,
    reload,
    /** Told after every change of a bookmark: what the parent has taken back meanwhile stays. */
    removeFromFav: (id: string) =>
      setData(list => list.filter(one => one.id !== id || bookmarks.valueOf({ childId: selected, id }, one))),
  };
}
