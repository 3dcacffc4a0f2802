import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';

import type { DashboardRoutes } from '@/common/routes';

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
