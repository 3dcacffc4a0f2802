import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';

import type { DashboardRoutes } from '@/common/routes';

type State = TabNavigationState<DashboardRoutes>;

/** From a tab, back leads home; but who has followed a link from one tab to another comes back to the first. */
export const keepTabHistory = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const next = original.getStateForAction(state, action, options);
    if (action.type !== 'NAVIGATE' || !next?.index || next.index === state.index || !next.history) return next;
    const current = next.history[next.history.length - 1];
    return { ...next, history: [...state.history.filter(({ key }) => key !== current.key), current] };
  },
});
