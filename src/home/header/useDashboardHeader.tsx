import {
  type NavigationState,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { createContext, useLayoutEffect, useRef } from 'react';

import { FeatureFlags } from '@/common/FeatureFlags';
import type { Navigation } from '@/common/routes';
import { TopHeader } from '@/home/header/TopHeader';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

function openTab(state: NavigationState, dashboardKey: string): string | undefined {
  const tabs = state.routes.find(({ key }) => key === dashboardKey)?.state;
  return tabs?.routes[tabs.index ?? 0].name;
}

/** Whether strips part the home from the top bar, which then stands over them as on the other tabs. */
export const IsBelowStrips = createContext(false);

/**
 * Puts the top bar into the header of the tab bar's own route. The home has it in a top of its own, unless strips come
 * between the two; the classic one hasn't.
 */
export function useDashboardHeader(hasStrips: boolean) {
  const navigation = useNavigation<Navigation>();
  const route = useRoute();
  const tab = useNavigationState(state => openTab(state, route.key)) ?? 'HomeTab';
  const isFocused = useIsFocused();
  const isDark = useStoreState(state => state.isDarkStatusBar);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const headerShown = tab !== 'HomeTab' || hasStrips || !FeatureFlags.shouldShowNewUI;
  const wasShown = useRef(false);

  useFocusEffect(() => {
    setStatusBarStyle(true);
    return () => {
      setStatusBarStyle(false);
    };
  });

  // Before the tab is painted, or it would jump.
  useLayoutEffect(() => {
    // Another screen is sliding over the tabs: they keep their look. And all stacks are drawn again for new options.
    if (!isFocused || (!headerShown && !wasShown.current)) return;
    wasShown.current = headerShown;
    const backgroundColor = isDark ? Colors.themeGreen1 : Colors.white;
    navigation.setOptions({
      headerShown,
      header: () => <TopHeader isDark={isDark} backgroundColor={backgroundColor} />,
    });
  }, [navigation, isFocused, headerShown, isDark]);
}
