/*
 * Sets up two tabs, the full library of activities and the favorites, under a tab bar of the app's
 * own. The bar gets all props of the navigator and is wrapped in a band. Pages are lazy, so the
 * favorites aren't mounted before their tab is first opened.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';

import type { ActivityRoutes } from '@/common/routes';
import { CustomTabBar } from '@/components/navigation/CustomTabBar';
import { restingPage } from '@/components/navigation/restingPage';
import { TabBand } from '@/components/navigation/TabBand';
import { AllFavBookMarks } from '@/library/activities/favorites/AllFavBookMarks';
import { AllDevActivities } from '@/library/activities/full/AllDevActivities';
import { tabPages } from '@/platform/tabPages';
import { Colors } from '@/theme/Colors';

/**
 * Typed by `ActivityRoutes`, so the screen names below must be keys of it.
 */
const Tab = createMaterialTopTabNavigator<ActivityRoutes>();

/** The activities of the library, and those that the family has bookmarked. */
export function ActivitiesTabNavigation() {
  // The full library comes first and is therefore open at the start. Swiping is off on every
  // platform, while `tabPages.slide` decides whether a pressed tab slides in.
  return (
    <Tab.Navigator
      backBehavior="none"
      tabBar={props => (
        <TabBand>
          <CustomTabBar {...props} />
        </TabBand>
      )}
      screenOptions={page => ({
        lazy: true,
        swipeEnabled: false,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, restingPage(page)],
      })}
    >
      <Tab.Screen name="Full library" component={AllDevActivities} />
      <Tab.Screen name="Favorites" component={AllFavBookMarks} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  scene: { backgroundColor: Colors.white },
});
