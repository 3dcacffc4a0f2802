/*
 * Builds the outer stack of the signed-in app, which begins at "Child" and has the features'
 * entries beside it. Most of them come from one table that pairs a route name with its component
 * and options, and a loop turns each pair into a screen. Three routes are written out by hand
 * because they need something of their own. `authHandler` reaches the screens through their first
 * parameters, and the settings are fetched ahead of their use.
 */
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';

import { ChildNavigation } from '@/app/ChildNavigation';
import { ClinicalDashBoardInternalNavigation, classicScreens } from '@/app/classicScreens';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import type { AuthHandler } from '@/common/types';
import { entriesOf } from '@/common/utils/lists';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions } from '@/components/navigation/navOptions';
import { navOptions2 } from '@/components/navigation/navOptions2';
import { aboveSystemBar } from '@/platform/edges';
import { useStoreActions } from '@/store/hooks';
import { fontPixel } from '@/theme/normalize';

/**
 * Has a name because it serves twice: for the screen itself and for the early fetch in
 * `RootStack`. Both get the same module.
 */
const loadSettings = () => import('@/settings/screens').then(m => m.SettingsNavigation);
const SettingsNavigation = lazyScreen(loadSettings);
const WelcomeRarerodud = lazyScreen(() => import('@/onboarding/WelcomeRarerodud').then(m => m.WelcomeRarerodud));

/**
 * One function for each feature's module, shared by the entries below. The code is asked for when
 * a function is called, not when this table is built, and a second call reuses the loaded module.
 */
const home = () => import('@/home/pages/screens');
const library = () => import('@/library/screens');
const caregivers = () => import('@/caregivers/screens');
const journal = () => import('@/journal/screens');
const screening = () => import('@/screening/screens');
const smartDetection = () => import('@/smartdetection/screens');

type Route = { name: string };
/**
 * Takes the route alone. The navigator's callback offers more, but the screens below pass only the
 * route on, so options can't depend on the rest.
 */
type Options = (route: Route) => NativeStackNavigationOptions;

/** These draw their own. */
const withoutHeader: Options = route => navOptions(route, false, false, '');

/** The features' entries, opened by route name from anywhere in the signed-in app; the others are drawn below. */
const entries: {
  /**
   * The type asks for an entry for each route but the three named here. A new route in
   * `RootRoutes` therefore fails the type check until it is added to the table or excluded and
   * drawn by hand. Each component is also held against the parameters of its own route, which the
   * loop below can no longer do.
   */
  [Name in Exclude<keyof RootRoutes, 'Child' | 'CareGivers' | 'ResourcesEntry'>]: [
    component: ComponentType<ScreenProps<RootRoutes, Name>>,
    options: Options,
  ];
} = {
  SettingsNavigation: [SettingsNavigation, route => navOptions2({ route, headerVisible: false })],
  Notifications: [
    lazyScreen(() => caregivers().then(m => m.Notifications)),
    route => navOptions(route, true, true, 'Notifications'),
  ],
  DataReleaseConsent: [
    lazyScreen(() => caregivers().then(m => m.DataReleaseConsent)),
    route => navOptions(route, true, true, 'Data Release Consent'),
  ],
  CaregiversNavigation: [lazyScreen(() => caregivers().then(m => m.CaregiversNavigation)), withoutHeader],
  ScreeningsNavigation: [lazyScreen(() => screening().then(m => m.ScreeningNavigation)), withoutHeader],
  ClinicalDashBoardInternalNavigation: [ClinicalDashBoardInternalNavigation, withoutHeader],
  HomeScreenInternalNavigation: [lazyScreen(() => home().then(m => m.HomeScreenInternalNavigation)), withoutHeader],
  GetstartedMedia: [lazyScreen(() => home().then(m => m.HomeGetStartedMedia)), withoutHeader],
  ClinicalDetail: [lazyScreen(() => home().then(m => m.ClinicalTeamDetail)), withoutHeader],
  SmartDetectionInternalNavigation: [
    lazyScreen(() => smartDetection().then(m => m.SmartDetectionInternalNavigation)),
    withoutHeader,
  ],
  ArticleNavigation: [lazyScreen(() => library().then(m => m.ArticleNavigation)), withoutHeader],
  AllDevelopmentalActivities: [
    lazyScreen(() => library().then(m => m.ActivitiesTabNavigation)),
    route => navOptions2({ route, isDark: true, title: 'Activities' }),
  ],
  ActivitiesDetails: [lazyScreen(() => library().then(m => m.ActivityDetails)), withoutHeader],
  ActViewAllBookmarks: [
    lazyScreen(() => library().then(m => m.ActViewAllBookmarks)),
    route => navOptions2({ route, title: 'Bookmarks' }),
  ],
  AllGuidanceTips: [
    lazyScreen(() => library().then(m => m.AllGuidanceTips)),
    route => navOptions(route, true, false, 'Guidance/Tips'),
  ],
  Timeline: [
    lazyScreen(() => journal().then(m => m.JournalTimeline)),
    route => navOptions(route, true, false, 'Journal Timeline'),
  ],
  WelcomeRarerodud: [WelcomeRarerodud, withoutHeader],
};

/**
 * Kept out of the table, since "ResourcesEntry" is drawn by hand to get its listeners.
 */
const resourcesOptions: Options = route =>
  navOptions2({
    route,
    isDark: true,
    title: 'Resources',
    styles: { height: 119, borderBottomLeftRadius: 17, borderBottomRightRadius: 17 },
    headerTitleStyle: { fontSize: fontPixel(20) },
  });

/**
 * Both belong to routes that the table excludes. They are made here and not in `RootStack`,
 * because a component made anew at each drawing would lose its state each time.
 */
const CaregiversHome = lazyScreen(() => caregivers().then(m => m.CaregiversHome));
const Guidance = lazyScreen(() => home().then(m => m.Guidance));

/**
 * One stack for the life of the module. `ChildNavigation` has a stack of its own inside the
 * "Child" route, so some names, such as "WelcomeRarerodud", exist in both.
 */
const Stack = createNativeStackNavigator<RootRoutes>();

/**
 * `authHandler` and `childCount` travel as first parameters, which are taken when a route is
 * created. A screen that is already open may thus keep an older `authHandler`. That still works as
 * long as the handler only calls state setters and modules and reads no value of a single drawing.
 */
export function RootStack({ authHandler, childCount }: { authHandler: AuthHandler; childCount?: number }) {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);

  // There is no other way to log out, and a browser may be without a connection by then.
  useEffect(() => {
    // The fetch starts two seconds after mounting. If the stack is gone before that, for instance
    // after a log-out, the clean-up cancels it. A failed fetch is ignored here, because nobody has
    // asked for the screen yet.
    const timer = setTimeout(() => loadSettings().catch(() => undefined), 2000);
    return () => clearTimeout(timer);
  }, []);

  // `getId` tells activities apart: opening "7" and then "9" gives two routes, while "7" again is
  // the same one. For other names it answers `undefined`, which leaves the choice to the
  // navigator. It reads `activityId` without a check, so "ActivitiesDetails" must be opened with
  // parameters. "CareGivers" exists only with its feature flag, so it can't be navigated to
  // without it. The resources page sets the status bar on focus and takes that back on blur, so
  // the next screen doesn't inherit it.
  return (
    <ClassicScreens value={classicScreens}>
      <Stack.Navigator initialRouteName="Child">
        <Stack.Screen
          name="Child"
          component={ChildNavigation}
          initialParams={{ authHandler, childCount }}
          options={({ route }) => navOptions(route, false, false, '')}
        />
        {entriesOf(entries).map(([name, [component, options]]) => (
          <Stack.Screen
            key={name}
            name={name}
            // The table has held each against its own route.
            component={component as ComponentType}
            initialParams={{ authHandler }}
            // From one activity to another there is a way back.
            getId={({ params }) =>
              name === 'ActivitiesDetails' ? (params as { activityId: string }).activityId : undefined
            }
            options={({ route }) => options(route)}
            // The welcome is green down to the edge.
            layout={name === 'WelcomeRarerodud' ? undefined : aboveSystemBar}
          />
        ))}
        {FeatureFlags.showMemoriesFeature && (
          <Stack.Screen
            name="CareGivers"
            component={CaregiversHome}
            initialParams={{ authHandler }}
            options={({ route }) => navOptions(route, true, false, 'Caregivers')}
            layout={aboveSystemBar}
          />
        )}
        <Stack.Screen
          name="ResourcesEntry"
          component={Guidance}
          initialParams={{ authHandler }}
          options={({ route }) => resourcesOptions(route)}
          layout={aboveSystemBar}
          listeners={{ focus: () => setStatusBarStyle(true), blur: () => setStatusBarStyle(false) }}
        />
      </Stack.Navigator>
    </ClassicScreens>
  );
}
