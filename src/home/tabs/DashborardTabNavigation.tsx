/*
 * Puts the tab navigator together with what can appear around it: up to two news strips above, the
 * header's sheets, and a popup for daycare invitations. The hooks at the top decide what is drawn,
 * and the markup only follows them. Whether there are strips is passed on twice, to
 * `useDashboardHeader` and through the `IsBelowStrips` context, and both must get the same value.
 * A feature flag chooses between new and classic screens for the first and the last tab. Once no
 * child is left, the whole screen is replaced.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeatureFlags } from '@/common/FeatureFlags';
import type { ChildRoutes, DashboardRoutes, ScreenProps } from '@/common/routes';
import { ChecklistCard } from '@/components/milestone/checklistCard';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ClassicHome } from '@/home/ClassicHome';
import { HeaderSheets } from '@/home/header/HeaderSheets';
import { IsBelowStrips, useDashboardHeader } from '@/home/header/useDashboardHeader';
import { HomeDashboard } from '@/home/HomeDashboard';
import { isClinicUnknown } from '@/home/notices/homeTurns';
import { AddChildDetailsPopup } from '@/home/tabs/AddChildDetailsPopup';
import { DashboardTabBar } from '@/home/tabs/DashboardTabBar';
import { keepFourthTab, useSmartDetectionTab } from '@/home/tabs/fourthTab';
import { MaintenanceBanner, SmartDetectionBanner } from '@/home/tabs/TabBarBanners';
import { keepTabHistory } from '@/home/tabs/tabHistory';
import { useChildrenOnFocus } from '@/home/tabs/useChildrenOnFocus';
import { useServiceNews } from '@/home/tabs/useServiceNews';
import { useMayInterrupt } from '@/home/useMayInterrupt';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/**
 * These screens come from dynamic imports, so their code isn't part of what this module loads at
 * the start. They are created once, outside the component: made anew on each render, they would be
 * new component types, and React would unmount the tabs and lose their state.
 */
const ActivitiesTabNavigation = lazyScreen(() => import('@/library/screens').then(m => m.ActivitiesTabNavigation));
const MilestoneTabNavigation = lazyScreen(() => import('@/milestones/screens').then(m => m.MilestoneTabNavigation));
const SmartDetectionHome = lazyScreen(() => import('@/smartdetection/screens').then(m => m.SmartDetectionHome));
const HomeSmartDetection = lazyScreen(
  () => import('@/smartdetection/screens').then(m => m.HomeSmartDetection),
  () => null,
);
const JournalTimeline = lazyScreen(() => import('@/journal/screens').then(m => m.JournalTimeline));
const ClinicalDashBoard = lazyScreen(() => import('@/clinical/screens').then(m => m.ClinicalDashBoard));

/**
 * Typed by `DashboardRoutes`, so a tab name that isn't a known route fails to compile.
 */
const Tab = createBottomTabNavigator<DashboardRoutes>();

/** The signed-in app's main screen: five tabs that all show the selected child. */
export function DashborardTabNavigation({ navigation }: ScreenProps<ChildRoutes, 'Dashboard'>) {
  const hasSmartDetectionTab = useSmartDetectionTab();
  const getNotificationCount = useStoreActions(actions => actions.getNotificationCount);
  // The home asks about a clinic's invitation first.
  const isUnknown = isClinicUnknown.useValue(value => value);
  const hasClinicsTurn = useStoreState(state => state.showClinicInvite) && !isUnknown;
  const mayInterrupt = useMayInterrupt();
  // Compared with `true`, so a user who isn't loaded yet counts as one who isn't to be asked.
  const isRatingWanted = useStoreState(state => state.currentUser?.show_rating_popup === true);
  const { invitations, forgetInvitations, maintenance, newFeature } = useServiceNews();
  // Either strip alone is enough.
  const hasStrips = Boolean(maintenance || newFeature);
  useDashboardHeader(hasStrips);
  const loadMissingChild = useChildrenOnFocus();
  // The classic clinical screen is taken from a context, while its new counterpart is imported
  // above.
  const classic = use(ClassicScreens);

  // The last record that was open to the user has been closed: they begin anew.
  const hasLostAll = useStoreState(({ allChild, child }) => allChild?.length === 0 && !child.id);
  // An effect event sees the current `navigation` without being a dependency, so the effect runs
  // when `hasLostAll` changes and not when the navigation object does. `replace` takes this screen
  // off the stack, so going back doesn't lead to it.
  const beginAnew = useEffectEvent(() => navigation.replace('WelcomeRarerodud'));
  // The list must be there and be empty. While `allChild` is still missing, its length is
  // undefined, not 0, and nobody is sent away.
  useEffect(() => {
    if (hasLostAll) beginAnew();
  }, [hasLostAll]);

  // Runs on every press in the tab bar, also on the tab that is open, because the bar sends its
  // event in both cases. The count is not waited for.
  const onTabPress = () => {
    void getNotificationCount();
    loadMissingChild();
  };

  // The daycare popup gives way to the rest: it needs `mayInterrupt`, and it waits while a rating
  // is wanted or the clinic's invitation has its turn. Both router helpers get the same original
  // router, and their results are spread in order, so where both define a method, the one from
  // `keepTabHistory` wins. The fourth place holds either SmartDetection or Journal, never both, so
  // a jump to the absent one has no route in this navigator.
  return (
    <View style={styles.page}>
      {mayInterrupt && !isRatingWanted && !hasClinicsTurn && invitations.length > 0 && (
        <AddChildDetailsPopup daycareInvitations={invitations} closePopup={forgetInvitations} />
      )}
      {maintenance && <MaintenanceBanner bannerData={maintenance} />}
      {newFeature && <SmartDetectionBanner bannerData={newFeature} showLearnMore bgColor={Colors.approxPink} />}
      <IsBelowStrips value={hasStrips}>
        <ChecklistCard value={<HomeSmartDetection />}>
          <Tab.Navigator
            initialRouteName="HomeTab"
            UNSTABLE_router={router => ({ ...keepFourthTab(router), ...keepTabHistory(router) })}
            tabBar={props => <DashboardTabBar {...props} />}
            screenOptions={{ headerShown: false, sceneStyle: styles.scene }}
            screenListeners={{ tabPress: onTabPress }}
          >
            <Tab.Screen name="HomeTab" component={FeatureFlags.shouldShowNewUI ? HomeDashboard : ClassicHome} />
            <Tab.Screen name="Activities" component={ActivitiesTabNavigation} />
            <Tab.Screen name="Milestones" component={MilestoneTabNavigation} />
            {hasSmartDetectionTab ? (
              <Tab.Screen name="SmartDetection" component={SmartDetectionHome} />
            ) : (
              <Tab.Screen name="Journal" component={JournalTimeline} />
            )}
            <Tab.Screen
              name="ClinicalDashBoard"
              component={FeatureFlags.shouldShowNewUI ? ClinicalDashBoard : classic.ClinicalDashBoard}
            />
          </Tab.Navigator>
        </ChecklistCard>
      </IsBelowStrips>
      <HeaderSheets />
    </View>
  );
}

/**
 * The scenes get a background of their own because the navigator would otherwise paint them in its
 * theme's colour, over the white of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  scene: { backgroundColor: Colors.white },
});
