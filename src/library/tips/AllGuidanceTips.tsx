/*
 * Shows the tips in three layers: the page supplies the chosen age, the tabs supply the category,
 * and the list loads what fits both. The list is keyed by the age, so another age mounts a fresh
 * one instead of reusing the old tips. The route may name the category to open with; otherwise it
 * is safety.
 */
import { useNavigation } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import type { HomeRoutes, Navigation, ScreenProps } from '@/common/routes';
import { CategoryTabs } from '@/library/CategoryTabs';
import { PageByAge } from '@/library/PageByAge';
import { shortLabel, tipCategories } from '@/library/tips/tipCategories';
import { TipsTabScreens } from '@/library/tips/TipsTabScreens';
import { Colors } from '@/theme/Colors';

type Props = Pick<ScreenProps<HomeRoutes, 'AllGuidanceTips'>, 'route'>;

/** Short tips for parents, by category. */
export function AllGuidanceTips({ route }: Props) {
  const navigation = useNavigation<Navigation>();
  // Names the parent navigator first and the favorites as a screen inside it.
  const openFavorites = () => navigation.navigate('HomeScreenInternalNavigation', { screen: 'FavTips' });

  return (
    <PageByAge tag="tips" onFavorites={openFavorites}>
      {age => (
        <CategoryTabs
          categories={tipCategories}
          initial={route.params?.otherData ?? Enums.ParentTipsCategory.SAFETY}
          labelOf={shortLabel}
          borderColor={Colors.themeGreenLight}
        >
          {({ value }) => <TipsTabScreens key={age.id} category={value} ageGroupVal={age} />}
        </CategoryTabs>
      )}
    </PageByAge>
  );
}
