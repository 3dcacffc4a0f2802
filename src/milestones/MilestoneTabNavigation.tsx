/*
 * Chooses between an empty state and two top tabs for the child held in the store. The choice is
 * made in each render, so it follows the store when the child there changes. Both tabs share one
 * scene style, and `tabPages.slide` alone decides whether pages can be swiped and whether the
 * change between them is animated.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { MilestoneRoutes } from '@/common/routes';
import { ageInDays, wasAddedPastAnswers } from '@/common/utils/childAge';
import { isEmpty } from '@/common/utils/text';
import { CustomTabBar } from '@/components/navigation/CustomTabBar';
import { restingPage } from '@/components/navigation/restingPage';
import { TabBand } from '@/components/navigation/TabBand';
import { MilestonesChecklistTab } from '@/milestones/checklist/MilestonesChecklistTab';
import { sendKeptNotes } from '@/milestones/detail/notes';
import { EmptyStateMilestones } from '@/milestones/EmptyStateMilestones';
import { MilestoneJourneyTab } from '@/milestones/journey/MilestoneJourneyTab';
import { tabPages } from '@/platform/tabPages';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const Tab = createMaterialTopTabNavigator<MilestoneRoutes>();

/** The Milestones tab: the checklist and the journey of the selected child. */
export function MilestoneTabNavigation() {
  const child = useStoreState(state => state.child);
  // Stands above the early return because React needs the same hooks in each render. `void` makes
  // the effect return undefined; React would take any other result for a cleanup function.
  useEffect(() => void sendKeptNotes(), []);
  // The emptiness check comes first, so neither `wasAddedPastAnswers` nor `ageInDays` is given an
  // empty child; without a child the tabs are shown.
  if (!isEmpty(child) && wasAddedPastAnswers(child)) {
    return <EmptyStateMilestones childAgeInDays={ageInDays(child)} child={child} />;
  }

  // With `lazy`, a page is mounted when its tab is first visited, and `backBehavior="none"` keeps
  // the back action from stepping between the tabs.
  return (
    <Tab.Navigator
      backBehavior="none"
      initialRouteName="Checklist"
      tabBar={props => (
        <TabBand>
          <CustomTabBar {...props} />
        </TabBand>
      )}
      screenOptions={page => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, restingPage(page)],
      })}
    >
      <Tab.Screen name="Checklist" component={MilestonesChecklistTab} initialParams={{ overdueScroll: false }} />
      <Tab.Screen name="Journey" component={MilestoneJourneyTab} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  scene: { backgroundColor: Colors.white },
});
