/*
 * Builds the screen that holds either the developmental or the autism hub, each with a tab of
 * screenings and a tab about the tool. The route parameter picks one entry of a fixed table, and
 * title, tab names and components all follow from it. The screens of the second tab are loaded
 * lazily.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { CustomTabBar } from '@/components/navigation/CustomTabBar';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { restingPage } from '@/components/navigation/restingPage';
import { useWayBack } from '@/components/navigation/useWayBack';
import { tabPages } from '@/platform/tabPages';
import { Autism } from '@/screening/hub/Autism';
import { Development } from '@/screening/hub/Development';
import { Colors } from '@/theme/Colors';

const AboutSWYC = lazyScreen(() => import('@/reports/screens').then(m => m.AboutSWYC));
const AboutMCHAT = lazyScreen(() => import('@/reports/screens').then(m => m.AboutMCHAT));

/**
 * The components are kept at module level so that their identity stays the same between renders.
 * Created inside the screen, they would be mounted anew and lose their state each time.
 */
const views = {
  development: { title: 'Developmental Screenings', Screenings: Development, about: 'About SWYC', About: AboutSWYC },
  autism: { title: 'Autism Screenings', Screenings: Autism, about: 'About MCHAT', About: AboutMCHAT },
};

const Tab = createMaterialTopTabNavigator();

type Props = ScreenProps<ScreeningRoutes, 'Screenings'> & {
  /** Back to the tabs, whatever has opened it */
  leadsHome: boolean;
};

/** The hub of the developmental or of the autism screenings. */
export function ScreeningsDashboard({ navigation, route, leadsHome }: Props) {
  // Any other value, and also a route without parameters, leads to the autism hub.
  const isDevelopment = route.params?.screen === Enums.AssessmentOptions.DEVELOPMENT;
  const { title, Screenings, about, About } = isDevelopment ? views.development : views.autism;
  // The hook is called in either case, since hooks may not be called conditionally. Undefined
  // stands for no way back of its own.
  useWayBack(leadsHome ? () => navigateToHome(navigation) : undefined);
  // A layout effect sets the header before the screen is painted, so the former title doesn't
  // flash when the hub changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // The title as key makes a new navigator when the hub changes from one kind to the other. The
  // selected tab and the pages of the former hub are thereby dropped instead of being carried
  // over.
  return (
    <Tab.Navigator
      backBehavior="none"
      key={title}
      tabBar={props => (
        <View style={styles.band}>
          <CustomTabBar {...props} isOnWhite />
        </View>
      )}
      screenOptions={page => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, restingPage(page)],
      })}
    >
      {/* Named otherwise than the hub's own route, which it would be taken for. */}
      <Tab.Screen name="Past" component={Screenings} options={{ tabBarLabel: 'Screenings' }} />
      <Tab.Screen name={about} component={About} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 8, backgroundColor: Colors.white },
  scene: { backgroundColor: Colors.white },
});
