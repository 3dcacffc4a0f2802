/*
 * Shows the favourite activities of one age bracket at a time, grouped by category. PageByAge
 * supplies the bracket, useFavorites loads its list through loadFavorites, and sectionsOf turns
 * the flat list into sections for FavoriteList. The same hook hands out removeFromFav, which each
 * card receives.
 */
import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { getTabColor } from '@/common/getTabColor';
import { ActivityCard } from '@/library/cards/ActivityCard';
import { type CardActivity, wasTried } from '@/library/cards/cardActivity';
import { FavoriteList } from '@/library/FavoriteList';
import allActivitiesQuery, {
  type APIsDashboardAllActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardAllActivitiesQuery.graphql';
import { PageByAge } from '@/library/PageByAge';
import { readingTexts } from '@/library/readingTexts';
import { useFavorites } from '@/library/useFavorites';
import { Picture } from '@/platform/Picture';
import { fetchQuery } from '@/services/GraphqlClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';

/** The activities that a family has kept, by area. */
export function FavActivitiesSec() {
  const icon = <Picture source={ImageIconFiles.FAV_GREY} resizeMode="contain" style={{ width: 15, height: 18 }} />;
  // The key makes React mount a new Favorites for another bracket, so component state of the
  // former one is not carried over.
  return (
    <PageByAge tag="activity" icon={icon}>
      {age => <Favorites key={age.id} age={age} />}
    </PageByAge>
  );
}

function Favorites({ age }: { age: LibraryAgeGroup }) {
  const { list, failure, reload, removeFromFav } = useFavorites(age, loadFavorites);

  // A list that is not there yet is passed on as it is, while a loaded but empty one becomes an
  // empty array, so FavoriteList can tell the two apart.
  return (
    <FavoriteList
      sections={list && sectionsOf(list)}
      failure={failure}
      onRetry={reload}
      emptyText={readingTexts.noFavoriteActivities}
      renderItem={activity => <ActivityCard item={activity} ageGroup={age.age_group} removeFromFav={removeFromFav} />}
    />
  );
}

/**
 * The service picks out the favourites. A missing age bound is sent as 0, since null is not passed
 * on.
 */
async function loadFavorites(childId: string, { age_min, age_max }: LibraryAgeGroup) {
  const { showAllActivities } = await fetchQuery<APIsDashboardAllActivitiesQuery>(allActivitiesQuery, {
    childId,
    ageMin: age_min ?? 0,
    ageMax: age_max ?? 0,
    favOnly: true,
  });
  return (showAllActivities ?? []) as readonly CardActivity[];
}

/** What has been tried comes last. */
function sectionsOf(list: readonly CardActivity[]) {
  // Sections follow the order of the choice list, not of the activities. An activity whose
  // category is null, 0 or not among the choices lands in no section, and a category without
  // activities yields no section.
  return Enums.ActivitiesCategory.CHOICE_LIST.flatMap(({ label, value }) => {
    const ofArea = list.filter(({ category }) => value !== 0 && category === value);
    // Both filters keep the order they find: untried A, tried B, untried C become A, C, B.
    const data = [...ofArea.filter(one => !wasTried(one)), ...ofArea.filter(wasTried)];
    return data.length ? [{ title: label ?? '', color: getTabColor(label ?? '').labelColor, data }] : [];
  });
}
