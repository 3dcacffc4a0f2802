/*
 * Builds the stack of settings screens, which opens on 'Settings' and takes its header titles from
 * one table. The log-out handler arrives as a param of the outer route and is handed on to
 * 'Settings' and 'Profile' as an initial param. Screens from other areas of the app are loaded
 * lazily, the rest along with this module.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RootRoutes, ScreenProps, SettingsRoutes } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions2 } from '@/components/navigation/navOptions2';
import { Settings } from '@/settings/page/Settings';
import { Profile } from '@/settings/profile/Profile';
import { SettingNavigationConst } from '@/settings/SettingsConst';
import { ReportAProblem } from '@/settings/support/ReportAProblem';
import { RequestAFeature } from '@/settings/support/RequestAFeature';

/**
 * The path stands only inside `import()`, so this module doesn't pull the other area in when it
 * loads; `then` picks one screen out of what that module exports. These constants must stay
 * outside the component: made during a render, they would be new component types each time and
 * their screens would lose their state.
 */
const Privacy = lazyScreen(() => import('@/auth/screens').then(m => m.Privacy));
const SettingsForgotPassword = lazyScreen(() => import('@/auth/screens').then(m => m.SettingsForgotPassword));
const GeneralFAQs = lazyScreen(() => import('@/reports/screens').then(m => m.GeneralFAQs));

const Stack = createNativeStackNavigator<SettingsRoutes>();
const titles = SettingNavigationConst;

/**
 * Initial params are applied when a screen's route is created, so a handler that changes later
 * doesn't reach a screen already open. The outer route may have no params; the handler is then
 * undefined.
 */
export function SettingsNavigation({ route }: ScreenProps<RootRoutes, 'SettingsNavigation'>) {
  // `own` is the route of the screen itself, named so that it doesn't hide the outer `route`,
  // which the initial params need.
  return (
    <Stack.Navigator initialRouteName="Settings">
      <Stack.Screen
        name="Settings"
        component={Settings}
        initialParams={{ authHandler: route.params?.authHandler }}
        options={({ route: own }) => navOptions2({ route: own, title: titles.SETTINGS })}
      />
      <Stack.Screen
        name="FAQs"
        component={GeneralFAQs}
        options={({ route: own }) => navOptions2({ route: own, title: titles.FAQs })}
      />
      <Stack.Screen
        name="ReportAProblem"
        component={ReportAProblem}
        options={({ route: own }) => navOptions2({ route: own, title: titles.REPORTAPROBLEM })}
      />
      <Stack.Screen
        name="RequestAFeature"
        component={RequestAFeature}
        options={({ route: own }) => navOptions2({ route: own, title: titles.REQUEST_A_FEATURE })}
      />
      <Stack.Screen
        name="Privacy"
        component={Privacy}
        options={({ route: own }) => navOptions2({ route: own, title: titles.PRIVACY })}
      />
      <Stack.Screen
        name="Profile"
        component={Profile}
        initialParams={{ authHandler: route.params?.authHandler }}
        options={({ route: own }) => navOptions2({ route: own, title: titles.PROFILE })}
      />
      <Stack.Screen
        name="SettingsForgotPassword"
        component={SettingsForgotPassword}
        options={({ route: own }) => navOptions2({ route: own, title: titles.FORGOT_PASSWORD })}
      />
    </Stack.Navigator>
  );
}
