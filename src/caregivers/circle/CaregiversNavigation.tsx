import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { Daycare, Family, Parent, Physician } from '@/caregivers/circle/CaregiverPages';
import type { CaregiverRoutes } from '@/common/routes';
import { navigationOptions } from '@/components/navigation/navOptions';

const Stack = createNativeStackNavigator<CaregiverRoutes>();

/** The pages of the care circle, one for each group. */
export function CaregiversNavigation() {
  return (
    <Stack.Navigator initialRouteName="Parent" screenOptions={({ route }) => navigationOptions(route, true, false)}>
      <Stack.Screen name="Parent" component={Parent} />
      <Stack.Screen name="Physician" component={Physician} />
      <Stack.Screen name="Daycare" component={Daycare} />
      <Stack.Screen name="Family" component={Family} />
    </Stack.Navigator>
  );
}
