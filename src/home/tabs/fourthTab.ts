import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import type { DashboardRoutes } from '@/common/routes';
import { isInSmartDetectionAge } from '@/common/utils/childAge';
import { useStoreActions, useStoreState } from '@/store/hooks';

type State = TabNavigationState<DashboardRoutes>;

const counterparts: Readonly<Record<string, string | undefined>> = {
  SmartDetection: 'Journal',
  Journal: 'SmartDetection',
} satisfies Partial<Record<keyof DashboardRoutes, keyof DashboardRoutes>>;

/** Whoever has the fourth tab open stays on it when another child brings another one. */
export const keepFourthTab = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForRouteNamesChange: (state, options) => {
    const next = original.getStateForRouteNamesChange(state, options);
    const { name } = state.routes[state.index];
    const counterpart = next.routes.find(route => route.name === counterparts[name]);
    return counterpart && !options.routeNames.includes(name)
      ? original.getStateForRouteFocus(next, counterpart.key)
      : next;
  },
});

/** Whether the selected child's fourth tab is the smart detection. Other screens read it from the store. */
export function useSmartDetectionTab(): boolean {
  const child = useStoreState(state => state.child);
  const former = useStoreState(state => state.showSmartDetection);
  const setShowSmartDetection = useStoreActions(actions => actions.setShowSmartDetection);
  const isShown = child.id ? isInSmartDetectionAge(child) : former;
  useLayoutEffect(() => void setShowSmartDetection(isShown), [isShown, setShowSmartDetection]);
  return isShown;
}
