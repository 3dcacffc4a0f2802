/*
 * Sets up a stack whose one screen shows a highlight reel in detail, with header options worked
 * out from its route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { SmartDetectionRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { navOptions } from '@/components/navigation/navOptions';
import { HighlightReelDetailScreen } from '@/smartdetection/reels/HighlightReelDetailScreen';
import { useStoreActions } from '@/store/hooks';

const Stack = createNativeStackNavigator<SmartDetectionRoutes>();

export function SmartDetectionInternalNavigation() {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Set on focus, not on mount, because other screens set the same shared status bar style and it
  // must be put right upon return.
  useOnFocus(() => setStatusBarStyle(false));

  return (
    <Stack.Navigator>
      <Stack.Screen
        name="HighlightReelDetailScreen"
        component={HighlightReelDetailScreen}
        options={({ route }) => navOptions(route, true, false, '')}
      />
    </Stack.Navigator>
  );
}
