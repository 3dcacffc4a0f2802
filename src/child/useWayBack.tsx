/*
 * Keeps two ways back in step with the current page: a button in the navigation header and a
 * listener on the platform's back button. Both lead from a later page to the general one through
 * setPage; only the header button can also open the home.
 */
import { useEffect, useLayoutEffect } from 'react';

import { ImageIconFiles } from '@/assets/Images';
import { type ChildNavigation, openHome } from '@/child/childRoutes';
import type { AddChildPage } from '@/child/useAddChild';
import { isEmpty } from '@/common/utils/text';
import { ImageIcon } from '@/components/ImageIcon';
import { listenToBackButton } from '@/platform/backButton';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** From the second page to the first; from there to the home, once there are children to see. */
export function useWayBack(
  navigation: ChildNavigation,
  page: AddChildPage,
  setPage: (page: AddChildPage) => void,
) {
  const hasHome = useStoreState(state => !isEmpty(state.allChild));
  const isFirstPage = page === 'general';

  // A layout effect sets the header before the screen is painted, so a page change doesn't first
  // show the former page's button.
  useLayoutEffect(() => {
    const goBack = () => (isFirstPage ? openHome(navigation) : setPage('general'));
    navigation.setOptions({
      headerLeft: () =>
        (hasHome || !isFirstPage) && (
          <ImageIcon
            source={ImageIconFiles.BACK_BUTTON_ROUND}
            style={{ tintColor: Colors.white }}
            onPress={goBack}
            accessibilityLabel="Back"
          />
        ),
    });
  }, [navigation, hasHome, isFirstPage, setPage]);

  // On the first page nothing is registered, so this hook leaves the back button alone there. The
  // listener's return value serves as the effect's cleanup.
  useEffect(() => {
    if (isFirstPage) return undefined;
    return listenToBackButton(() => {
      setPage('general');
      return true;
    });
  }, [isFirstPage, setPage]);
}
