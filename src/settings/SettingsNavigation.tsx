import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { Privacy } from '@/auth/lock/Privacy';
import { SettingsForgotPassword } from '@/auth/login/SettingsForgotPassword';
import type { RootRoutes, ScreenProps, SettingsRoutes } from '@/common/routes';
import { ComingLater } from '@/components/ComingLater';
import { navOptions2 } from '@/components/navigation/navOptions2';
import { Settings } from '@/settings/Settings';
import { SettingNavigationConst } from '@/settings/SettingsConst';

const Stack = createNativeStackNavigator<SettingsRoutes>();
const { SETTINGS, FAQs, PRIVACY, PROFILE, FORGOT_PASSWORD } = SettingNavigationConst;

export function SettingsNavigation({ route }: ScreenProps<RootRoutes, 'SettingsNavigation'>) {
  return (
    <Stack.Navigator initialRouteName="Settings">
      <Stack.Screen
        name="Settings"
        component={Settings}
        initialParams={{ authHandler: route.params?.authHandler }}
        options={({ route: own }) => navOptions2({ route: own, title: SETTINGS })}
      />
      <Stack.Screen
        name="FAQs"
        component={ComingLater}
        options={({ route: own }) => navOptions2({ route: own, title: FAQs })}
      />
      <Stack.Screen
        name="Privacy"
        component={Privacy}
        options={({ route: own }) => navOptions2({ route: own, title: PRIVACY })}
      />
      <Stack.Screen
        name="Profile"
        component={ComingLater}
        options={({ route: own }) => navOptions2({ route: own, title: PROFILE })}
      />
      <Stack.Screen
        name="SettingsForgotPassword"
        component={SettingsForgotPassword}
        options={({ route: own }) => navOptions2({ route: own, title: FORGOT_PASSWORD })}
      />
    </Stack.Navigator>
  );
}
