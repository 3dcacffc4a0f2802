import { useNavigation } from '@react-navigation/native';

import { navigateToHome } from '@/common/NavigationShortcuts';
import type { CaregiverRoutes, Navigation } from '@/common/routes';
import { useStoreActions, useStoreState } from '@/store/hooks';

/** The child whom an invitation is about, if it is among the user's, and where to go once the invitation is accepted. */
export function useInvitedChild(childId?: string) {
  const navigation = useNavigation<Navigation>();
  const child = useStoreState(state => state.allChild?.find(({ id }) => id === childId));
  const { setChild, resetAgeGroup } = useStoreActions(actions => actions);

  const select = () => {
    if (!child) return;
    setChild(child);
    resetAgeGroup();
  };

  return {
    isKnown: child !== undefined,
    select,
    openCareCircle: (screen: keyof CaregiverRoutes) => {
      select();
      navigation.navigate('CaregiversNavigation', { screen });
    },
    goHome: () => navigateToHome(navigation),
  };
}
