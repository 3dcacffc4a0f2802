/*
 * Keeps the header's back arrow and the device's back button in step with the two pages of the
 * form. Both effects depend on the page, so each page change replaces the arrow's action and adds
 * or removes the button listener.
 */
import { useEffect, useLayoutEffect } from 'react';

import { ImageIconFiles } from '@/assets/Images';
import type { AddChildPage } from '@/child/add/useAddChild';
import { openHome } from '@/child/childRoutes';
import type { Navigation } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';
import { ImageIcon } from '@/components/ImageIcon';
import { listenToBackButton } from '@/platform/backButton';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** From the second page to the first; from there home once there are children to see, else to where it was opened. */
export function useWayBack(
  navigation: Navigation,
  page: AddChildPage,
  setPage: (page: AddChildPage) => void,
) {
  const hasHome = useStoreState(state => !isEmpty(state.allChild));
  const isFirstPage = page === 'general';

  // A layout effect runs before the screen is painted, so the arrow of the previous page does not
  // flash up. The arrow is left out in one case: the first page, no children yet and nothing to go
  // back to.
  useLayoutEffect(() => {
    const leave = () => (hasHome ? openHome(navigation) : navigation.goBack());
    navigation.setOptions({
      headerLeft: ({ canGoBack }) =>
        (hasHome || canGoBack || !isFirstPage) && (
          <ImageIcon
            source={ImageIconFiles.BACK_BUTTON_ROUND}
            style={{ tintColor: Colors.white }}
            onPress={isFirstPage ? leave : () => setPage('general')}
            accessibilityLabel="Back"
          />
        ),
    });
  }, [navigation, hasHome, isFirstPage, setPage]);

  useEffect(() => {
    // On the first page no listener is set, and the back button takes its usual course.
    if (isFirstPage) return undefined;
    return listenToBackButton(() => {
      setPage('general');
      // Marks the press as handled, so that it does not also leave the screen.
      return true;
    });
  }, [isFirstPage, setPage]);
}
