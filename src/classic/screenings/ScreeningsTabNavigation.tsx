/*
 * Puts the developmental and the autism screenings on two swipeable tabs under a custom tab bar.
 * The tab names come from the same option list that callers use by number, so a numeric `screen`
 * parameter is first translated to a name before the tabs can follow it. Going back leads home
 * rather than through the tabs visited.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Autism } from '@/classic/screenings/Autism';
import { Development } from '@/classic/screenings/Development';
import { Enums } from '@/common/Enums';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { CustomTabBar } from '@/components/navigation/CustomTabBar';
import { useWayBack } from '@/components/navigation/useWayBack';
import { tabPages } from '@/platform/tabPages';
import { Colors } from '@/theme/Colors';

/**
 * `CHOICES` turns a number into a tab name, and `CHOICE_LIST` supplies the tabs. Names must agree
 * between the two, since both the first tab and the translated parameter are found by name.
 */
const { CHOICE_LIST, CHOICES, DEVELOPMENT } = Enums.AssessmentOptions;

const Tab = createMaterialTopTabNavigator();

/** The classic hub: the developmental and the autism screenings side by side. */
export function ScreeningsTabNavigation({ navigation, route }: ScreenProps<ScreeningRoutes, 'Screenings'>) {
  // May be a number, a name or absent; just the number needs work.
  const screen = route.params?.screen;
  useWayBack(() => navigateToHome(navigation));

  // The questionnaires name the view by its number, the tabs only know their names.
  useLayoutEffect(() => {
    // Setting the parameter runs this effect again, but by then `screen` is no longer a number, so
    // it stops after one round. As a layout effect it runs before the screen is painted.
    if (typeof screen === 'number') navigation.setParams({ screen: CHOICES[screen] });
  }, [navigation, screen]);

  // With `lazy`, a tab's page is first rendered when the tab is visited. Swiping and animation
  // share one platform setting, and pages out of focus get the `resting` style on top.
  return (
    <Tab.Navigator
      initialRouteName={CHOICES[DEVELOPMENT]}
      // The way back leads off the page, not to another tab.
      backBehavior="none"
      tabBar={props => (
        <View style={styles.band}>
          <CustomTabBar {...props} isOnWhite tabContain={styles.bar} tabItemContain={styles.tab} />
        </View>
      )}
      screenOptions={({ navigation: tab }) => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, !tab.isFocused() && tabPages.resting],
      })}
    >
      {CHOICE_LIST.map(({ label, value }) => (
        <Tab.Screen key={value} name={label} component={value === DEVELOPMENT ? Development : Autism} />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 12, backgroundColor: Colors.white },
  bar: { borderRadius: 4, backgroundColor: Colors.themeGreenLight },
  tab: { borderRadius: 4 },
  scene: { backgroundColor: Colors.white },
});
