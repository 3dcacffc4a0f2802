import {
  type NavigationState,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { FeatureFlags } from '@/common/FeatureFlags';
import type { Navigation } from '@/common/routes';
import { TopHeader } from '@/home/header/TopHeader';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/**
 * While there are first steps to take, the home stands under the header of all tabs; later it has a top of its own,
 * with the same bar over it. The classic home never has.
 */
export function useIsHomeUnderHeader(): boolean {
  const hasFirstSteps = useStoreState(state => state.getStartedData.length > 0 || state.isFirstSession);
  return hasFirstSteps || !FeatureFlags.shouldShowNewUI;
}

function openTab(state: NavigationState, dashboardKey: string): string | undefined {
  const tabs = state.routes.find(({ key }) => key === dashboardKey)?.state;
  return tabs?.routes[tabs.index ?? 0].name;
}

/** Puts the top bar into the header of the tab bar's own route. */
export function useDashboardHeader() {
  const navigation = useNavigation<Navigation>();
  const route = useRoute();
  const tab = useNavigationState(state => openTab(state, route.key)) ?? 'HomeTab';
  const isHomeUnderHeader = useIsHomeUnderHeader();
  const isFocused = useIsFocused();
  const isDark = useStoreState(state => state.isDarkStatusBar);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const headerShown = tab !== 'HomeTab' || isHomeUnderHeader;

  useFocusEffect(() => {
    setStatusBarStyle(true);
    return () => {
      setStatusBarStyle(false);
    };
  });

  // Before the tab is painted, or it would jump.
  useLayoutEffect(() => {
    // Another screen is sliding over the tabs: they keep their look.
    if (!isFocused) return;
    const backgroundColor = isDark ? Colors.themeGreen1 : Colors.white;
    navigation.setOptions({
      headerShown,
      header: () => <TopHeader isDark={isDark} backgroundColor={backgroundColor} />,
    });
  }, [navigation, isFocused, headerShown, isDark]);

  return { headerShown };
}
