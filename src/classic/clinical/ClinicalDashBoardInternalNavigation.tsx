/*
 * Registers the milestone map and the two growth charts in a native stack of their own, each with
 * a fixed title in its header.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeightGrowthChartFullView, WeightGrowthChartFullView } from '@/classic/clinical/growth/GrowthFullViews';
import { MilestoneProgressMap } from '@/classic/clinical/MilestoneProgressMap';
import type { ClinicalRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { navOptions } from '@/components/navigation/navOptions';
import { useStoreActions } from '@/store/hooks';

/**
 * Created once, outside the component: a navigator made during rendering would be a new component
 * type each time, and React would remount its screens.
 */
const Stack = createNativeStackNavigator<ClinicalRoutes>();
/**
 * Takes the title first and returns the function that the navigator calls with the screen's route,
 * so navOptions gets both.
 */
const titled =
  (title: string) =>
  ({ route }: { route: { name: string } }) =>
    navOptions(route, true, false, title);

/** The full views of the classic reports' cards. */
export function ClinicalDashBoardInternalNavigation() {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Tied to focus because the status bar's style is in the shared store, where other code can
  // change it.
  useOnFocus(() => setStatusBarStyle(false));

  return (
    <Stack.Navigator>
      <Stack.Screen
        name="MilestoneProgressMap"
        component={MilestoneProgressMap}
        options={titled('MILESTONE PROGRESS MAP')}
      />
      <Stack.Screen
        name="HeightGrowthChartFullView"
        component={HeightGrowthChartFullView}
        options={titled('GROWTH CHART: HEIGHT')}
      />
      <Stack.Screen
        name="WeightGrowthChartFullView"
        component={WeightGrowthChartFullView}
        options={titled('GROWTH CHART: WEIGHT')}
      />
    </Stack.Navigator>
  );
}
