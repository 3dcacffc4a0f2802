/*
 * Gathers the activity, tip and journal pages in one native stack, nested under a single root
 * route. The pages come from two other modules that are loaded on demand, and the header of each
 * is built from its own route. On gaining focus the stack sets the status bar style, which pages
 * inside may then change.
 */
import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';

import type { HomeRoutes, RootRoutes, ScreenProps } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions } from '@/components/navigation/navOptions';
import { navOptions2 } from '@/components/navigation/navOptions2';
import { useStoreActions } from '@/store/hooks';

/**
 * Shared loaders: a dynamic import of the same module resolves to the same instance, so the five
 * library pages cost one load.
 */
const library = () => import('@/library/screens');
const journal = () => import('@/journal/screens');

/**
 * Wrapped at module level so that the component types stay the same between renders; a new type
 * would make the navigator remount the page.
 */
const ActivitiesTabNavigation = lazyScreen(() => library().then(m => m.ActivitiesTabNavigation));
const FavActivitiesSec = lazyScreen(() => library().then(m => m.FavActivitiesSec));
const FavTipSec = lazyScreen(() => library().then(m => m.FavTipSec));
const TipsHome = lazyScreen(() => library().then(m => m.TipsHome));
const AllGuidanceTips = lazyScreen(() => library().then(m => m.AllGuidanceTips));
const JournalEntry = lazyScreen(() => journal().then(m => m.JournalEntry));
const JournalTimeline = lazyScreen(() => journal().then(m => m.JournalTimeline));

/**
 * Created once, outside the component, or a re-render would build another navigator and lose the
 * history inside it.
 */
const Stack = createNativeStackNavigator<HomeRoutes>();

/** What the home's doors and cards lead to. */
export function HomeScreenInternalNavigation({ route }: ScreenProps<RootRoutes, 'HomeScreenInternalNavigation'>) {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Focus is part of the effect's condition, so the style is set again on coming back to this
  // stack, not just on mounting.
  const isFocused = useIsFocused();
  // Before the screens inside say what suits their own headers.
  useLayoutEffect(() => {
    // Nothing is undone on losing focus; the page that comes next has to set its own style.
    if (isFocused) setStatusBarStyle(true);
  }, [isFocused, setStatusBarStyle]);

  // The first screen listed is the one shown when the caller names none. Inside options the
  // screen's route is called own, because route is the outer one, from which AllGuidanceTips takes
  // otherData as its initial param. The optional chaining covers opening the stack without params.
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="AllDevelopmentalActivities"
        component={ActivitiesTabNavigation}
        options={({ route: own }) => navOptions2({ route: own, isDark: true, title: 'Activities' })}
      />
      <Stack.Screen
        name="FavActivities"
        component={FavActivitiesSec}
        options={({ route: own }) => navOptions(own, true, false, 'Activities | Favorites')}
      />
      <Stack.Screen
        name="FavTips"
        component={FavTipSec}
        options={({ route: own }) => navOptions(own, true, false, 'Tips | Favorites')}
      />
      <Stack.Screen
        name="TipsHome"
        component={TipsHome}
        options={({ route: own }) => navOptions(own, true, false, 'Did You Know?')}
      />
      <Stack.Screen
        name="AllGuidanceTips"
        component={AllGuidanceTips}
        initialParams={{ otherData: route.params?.otherData }}
        options={({ route: own }) => navOptions(own, true, false, 'Did You Know?')}
      />
      <Stack.Screen
        name="JournalEntry"
        component={JournalEntry}
        options={({ route: own }) => navOptions(own, true, false, '')}
      />
      <Stack.Screen
        name="Timeline"
        component={JournalTimeline}
        options={({ route: own }) => navOptions(own, true, false, 'Journal Timeline')}
      />
    </Stack.Navigator>
  );
}
