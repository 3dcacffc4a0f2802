import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';

import type { MilestoneRoutes } from '@/common/routes';
import type { Child } from '@/common/types';
import { buildDateToSQLFmt, getChildAgeInDays, getDiffBetweenDatesInDays } from '@/common/utils/dates';
import { isEmpty } from '@/common/utils/text';
import { CustomTabBar } from '@/components/CustomTabBar';
import { MilestonesChecklistTab } from '@/milestones/checklist/MilestonesChecklistTab';
import { EmptyStateMilestones } from '@/milestones/EmptyStateMilestones';
import { MilestoneJourneyTab } from '@/milestones/journey/MilestoneJourneyTab';
import { tabPages } from '@/platform/tabPages';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const Tab = createMaterialTopTabNavigator<MilestoneRoutes>();

/** A child whose profile was made later than this after birth is past all milestones. */
const LAST_DAY = 2195;

/** Days between the birth and the day on which the profile was made, both of the local calendar. */
function creationGap({ dob, createdAt }: Partial<Child>): number {
  return getDiffBetweenDatesInDays(dob, buildDateToSQLFmt(createdAt));
}

/** The Milestones tab: the checklist and the journey of the selected child. */
export function MilestoneTabNavigation() {
  const child = useStoreState(state => state.child);
  if (!isEmpty(child) && creationGap(child) > LAST_DAY) {
    const age = getChildAgeInDays(child.dob, child.isBirthPremature, child.birthPrematureWeek);
    return <EmptyStateMilestones childAgeInDays={age} child={child} />;
  }

  return (
    <Tab.Navigator
      initialRouteName="Checklist"
      tabBar={props => (
        <View style={styles.band}>
          <CustomTabBar {...props} />
        </View>
      )}
      screenOptions={({ navigation }) => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, !navigation.isFocused() && tabPages.resting],
      })}
    >
      <Tab.Screen name="Checklist" component={MilestonesChecklistTab} initialParams={{ overdueScroll: false }} />
      <Tab.Screen name="Journey" component={MilestoneJourneyTab} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  band: { paddingBottom: 12, backgroundColor: Colors.themeGreen1 },
  scene: { backgroundColor: Colors.white },
});
