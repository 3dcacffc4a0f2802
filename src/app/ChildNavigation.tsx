/*
 * Chooses where a signed-in parent begins and holds the stack of screens around the child.
 * `firstScreen` decides once, from the user, the number of children and the onboarding state, and
 * the same name also goes underneath whatever a link opens. The screens' code is imported by
 * functions, so it isn't loaded together with this module, apart from the dashboard's, which is
 * asked for at once. After mounting, `useFirstSession` reads the onboarding progress and the mark
 * of a first session into the store.
 */
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';

import { MilestoneCategories } from '@/app/classicScreens';
import type { ChildRoutes, RootRoutes, ScreenProps } from '@/common/routes';
import type { CurrentUser } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions } from '@/components/navigation/navOptions';
import { aboveSystemBar } from '@/platform/edges';
import { storage } from '@/platform/storage';
import { useStoreActions, useStoreState } from '@/store/hooks';

const WelcomeRarerodud = lazyScreen(() => import('@/onboarding/WelcomeRarerodud').then(m => m.WelcomeRarerodud));
const AddOrEditChild = lazyScreen(() => import('@/child/AddOrEditChild').then(m => m.AddOrEditChild));
const OnBoardingNavigation = lazyScreen(() =>
  import('@/onboarding/OnBoardingNavigation').then(m => m.OnBoardingNavigation),
);
const AddAnotherChild = lazyScreen(() => import('@/onboarding/AddAnotherChild').then(m => m.AddAnotherChild));
const DashborardTabNavigation = lazyScreen(() => import('@/home/screens').then(m => m.DashborardTabNavigation));

const ScreeningNavigation = lazyScreen(() => import('@/screening/screens').then(m => m.ScreeningNavigation));

/**
 * The three journal screens share one import. Asking for a module again gives the one already
 * loaded, so it is fetched once for all of them.
 */
const journal = () => import('@/journal/screens');
const EditJournal = lazyScreen(() => journal().then(m => m.EditJournal));
const WeekDetailedJournalView = lazyScreen(() => journal().then(m => m.WeekDetailedJournalView));
const MonthDetailedJournalView = lazyScreen(() => journal().then(m => m.MonthDetailedJournalView));

// The start has fetched it already.
DashborardTabNavigation.preload().catch(() => undefined);

/**
 * Made outside the component, since a new stack at each drawing would be a new component type and
 * React would mount all screens again.
 */
const Stack = createNativeStackNavigator<ChildRoutes>();
/**
 * For screens opened without parameters of their own: neither a child nor an edit.
 * `childFormOptions` reads `params.edit`, so the inner object must be there even when it holds
 * only nulls.
 */
const noChild = { params: { childData: null, edit: null } };

type FirstScreen = 'AddAnotherChild' | 'WelcomeRarerodud' | 'OnBoardingNavigation' | 'Dashboard';

/**
 * The order of the checks decides. An open invitation wins even for a parent with two children.
 * Without one, a count of 0 or `undefined` leads to the welcome, whatever `isOnBoarding` says.
 * With two children and `isOnBoarding` false, the answer is "Dashboard".
 */
export function firstScreen(
  user: CurrentUser | null,
  childCount: number | undefined,
  isOnBoarding: boolean,
): FirstScreen {
  if (!isEmpty(user?.caregiver_invitation_id)) return 'AddAnotherChild';
  if (!childCount) return 'WelcomeRarerodud';
  return isOnBoarding ? 'OnBoardingNavigation' : 'Dashboard';
}

export function ChildNavigation({ route }: ScreenProps<RootRoutes, 'Child'>) {
  const { authHandler, childCount } = route.params;
  const currentUser = useStoreState(state => state.currentUser);
  const showHideOnBoardingScreen = useStoreState(state => state.showHideOnBoardingScreen);
  // The initialiser runs only at the first drawing. If the count or the onboarding state changes
  // later, the screens stay where the parent is instead of starting over.
  const [initialRouteName] = useState(() => firstScreen(currentUser, childCount, showHideOnBoardingScreen));
  useFirstSession();

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={router => ({
        // Only this method of the router is replaced. The name must be exchanged before the
        // router's own method runs, because that drops routes whose names the stack doesn't have,
        // and "Start" is one of them.
        getRehydratedState: (state, options) => router.getRehydratedState(withStart(state, initialRouteName), options),
      })}
    >
      <Stack.Screen
        name="WelcomeRarerodud"
        component={WelcomeRarerodud}
        options={({ route: own }) => navOptions(own, false, false, '')}
      />
      <Stack.Screen
        name="OnBoardingNavigation"
        component={OnBoardingNavigation}
        initialParams={noChild}
        options={({ route: own }) => navOptions(own, false, false, '')}
      />
      <Stack.Screen
        name="Dashboard"
        component={DashborardTabNavigation}
        initialParams={{ authHandler }}
        // Its tabs bring a header along.
        options={({ route: own }) => navOptions(own, false, false, '')}
      />
      <Stack.Group screenLayout={aboveSystemBar}>
        <Stack.Screen name="AddChild" component={AddOrEditChild} initialParams={noChild} options={childFormOptions} />
        <Stack.Screen
          name="AddAnotherChild"
          component={AddAnotherChild}
          options={({ route: own }) => navOptions(own, true, false, '')}
        />
        <Stack.Screen name="ClinicalDashBoard" component={ScreeningNavigation} options={clinicalOptions} />
        <Stack.Screen
          name="MileStoneCategories"
          component={MilestoneCategories}
          options={({ route: own }) => navOptions(own, true, false, 'MILESTONE CATEGORIES')}
        />
        <Stack.Screen
          name="EditJournalEntry"
          component={EditJournal}
          options={({ route: own }) => navOptions(own, true, false, 'Edit Journal Entry')}
        />
        <Stack.Screen name="WeekDetailedJournalView" component={WeekDetailedJournalView} options={journalViewOptions} />
        <Stack.Screen
          name="MonthDetailedJournalView"
          component={MonthDetailedJournalView}
          options={journalViewOptions}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}

/** What a link opens lies above "Start", since nobody knows yet who is signed in when the link is read. */
function withStart<State extends { routes: { name: string }[] }>(state: State, name: FirstScreen): State {
  // With "Dashboard" as the first screen, the routes "Start" and "EditJournalEntry" become
  // "Dashboard" and "EditJournalEntry", so that going back leads to the home. Other routes are
  // kept as they are, and a state without "Start" keeps its routes. The given state isn't changed,
  // since navigation states must be treated as read-only.
  return { ...state, routes: state.routes.map(route => (route.name === 'Start' ? { ...route, name } : route)) };
}

/** The profile of a child draws a header of its own. */
function childFormOptions({ route }: Pick<ScreenProps<ChildRoutes, 'AddChild'>, 'route'>) {
  // With `noChild` the edit is `null`, which gives true here, as do missing parameters. Only an
  // edit that is set gives false.
  return navOptions(route, !route.params?.params.edit, true, '');
}

/** The questions and reports draw a header of their own. */
function clinicalOptions({ route }: Pick<ScreenProps<ChildRoutes, 'ClinicalDashBoard'>, 'route'>) {
  // Until the nested navigator has a state of its own, the focused name is `undefined`. That
  // counts as "Screenings", its hub, so the first drawing already has the hub's options. Any other
  // name, once focused, turns `isHub` to false.
  const isHub = (getFocusedRouteNameFromRoute(route) ?? 'Screenings') === 'Screenings';
  return navOptions(route, isHub, false, 'CLINICAL DASHBOARD');
}

type JournalView = 'WeekDetailedJournalView' | 'MonthDetailedJournalView';

function journalViewOptions({ route }: Pick<ScreenProps<ChildRoutes, JournalView>, 'route'>) {
  // The title comes from whoever opens the view, so each call that leads here has to pass `name`.
  return navOptions(route, true, false, route.params.name);
}

/** The first signed-in start after a registration shows more of the home; the mark counts once. */
function useFirstSession() {
  const { readOnBoardingProgress, setIsFirstSession } = useStoreActions(actions => actions);

  // An effect event sees the current actions without being a dependency, which lets the effect
  // below run at mounting only.
  const read = useEffectEvent(async () => {
    // Both are waited for together. A mark that can't be read becomes `null` and counts as no
    // first session, while the progress is read all the same.
    const [firstSession] = await Promise.all([
      storage.getItem('firstSession').catch(() => null),
      readOnBoardingProgress(),
    ]);
    // These screens may be opened once more above others, which doesn't end the session.
    if (!isEmpty(firstSession)) setIsFirstSession(true);
    // Removed after the reading, so that the next start finds no mark. A failure here is
    // swallowed, and the mark would then count once more.
    await storage.removeItem('firstSession').catch(() => undefined);
  });

  // `void` drops the promise, because React takes what an effect returns for its clean-up
  // function.
  useEffect(() => void read(), []);
}
