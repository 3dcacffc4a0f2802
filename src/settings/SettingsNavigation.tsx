import { type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ComingLater } from '@/app/ComingLater';
import { Privacy } from '@/auth/Privacy';
import { SettingsForgotPassword } from '@/auth/SettingsForgotPassword';
import { navOptions2 } from '@/common/navOptions2';
import type { AuthHandler } from '@/common/types';
import { Settings } from '@/settings/Settings';
import { SettingNavigationConst } from '@/settings/SettingsConst';

const Stack = createNativeStackNavigator();
const { SETTINGS, FAQs, PRIVACY, FORGOT_PASSWORD } = SettingNavigationConst;

type Routes = { SettingsNavigation: { authHandler?: AuthHandler } | undefined };

export function SettingsNavigation() {
  const { params } = useRoute<RouteProp<Routes>>();

  return (
    <Stack.Navigator initialRouteName="Settings">
      <Stack.Screen
        name="Settings"
        component={Settings}
        initialParams={{ authHandler: params?.authHandler }}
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
        name="SettingsForgotPassword"
        component={SettingsForgotPassword}
        options={({ route: own }) => navOptions2({ route: own, title: FORGOT_PASSWORD })}
      />
    </Stack.Navigator>
  );
}
