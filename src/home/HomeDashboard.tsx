import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { cardName } from '@/common/utils/todaysPlan';
import { Disclaimer } from '@/components/Disclaimer';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ClinicInvitationSheet } from '@/home/ClinicInvitationSheet';
import { Header } from '@/home/header/Header';
import { useIsHomeUnderHeader } from '@/home/header/useDashboardHeader';
import { HomeOverlay } from '@/home/notices/HomeOverlay';
import { HomeShortcuts } from '@/home/sections/HomeShortcuts';
import { LostConnection } from '@/home/sections/LostConnection';
import { ActivityWaiting, StepsWaiting } from '@/home/sections/Waiting';
import { BelowBanners } from '@/home/tabs/BelowBanners';
import { CMSBanner } from '@/home/tabs/HomeBanners';
import { useDayData } from '@/home/useDayData';
import { useDismissGetStarted } from '@/home/useDismissGetStarted';
import { useHasLostLoads } from '@/home/useHomeLoad';
import { useHomeVisit } from '@/home/useHomeVisit';
import { useStoredDeepLink } from '@/home/useStoredDeepLink';
import { useToday } from '@/home/useToday';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const HomegetStarted = lazyScreen(
  () => import('@/home/sections/steps/HomegetStarted').then(m => m.HomegetStarted),
  StepsWaiting,
);
const LowerHome = lazyScreen(
  () => import('@/home/LowerHome').then(m => m.LowerHome),
  () => <View style={styles.below} />,
);

type Props = { navigation: Navigation };

/** The first tab: how the selected child is doing, what is due, and what the two can do now. */
export function HomeDashboard({ navigation }: Props) {
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  useHomeVisit();
  useStoredDeepLink(navigation);

  const { activity, isTopAwaited, arePlansAwaited, banner } = useDayData(useToday());
  const getStartedData = useStoreState(state => state.getStartedData);
  const todaysPlanData = useStoreState(state => state.todaysPlanData);
  const dismissgetStartedHandler = useDismissGetStarted();
  const isUnderHeader = useIsHomeUnderHeader();
  const hasLostLoads = useHasLostLoads();

  return (
    <>
      {isUnderHeader && <View style={styles.headerFoot} />}
      <BelowBanners
        reachesTop={!isUnderHeader}
        banners={[banner?.toShow && <CMSBanner key="profile" bannerData={banner} />]}
      >
        <ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.page, isUnderHeader && styles.belowHeader]}
        >
          {!isUnderHeader && (
            <Header
              navigation={navigation}
              dailyActivity={isTopAwaited ? undefined : activity}
              placeholder={isTopAwaited && <ActivityWaiting />}
            />
          )}
          {getStartedData.length > 0 ? (
            <HomegetStarted
              type={cardName.getStarted}
              getStartedData={getStartedData}
              navigation={navigation}
              dismissgetStartedHandler={dismissgetStartedHandler}
            />
          ) : todaysPlanData.length > 0 ? (
            <HomegetStarted type={cardName.todayPlan} getStartedData={todaysPlanData} navigation={navigation} />
          ) : (
            arePlansAwaited && <StepsWaiting />
          )}
          <HomeShortcuts navigation={navigation} />
          <LowerHome navigation={navigation} />
          <Disclaimer />
        </ScrollView>
      </BelowBanners>
      {hasLostLoads && <LostConnection />}
      <HomeOverlay navigation={navigation} />
      <ClinicInvitationSheet />
    </>
  );
}

const styles = StyleSheet.create({
  headerFoot: {
    height: 16,
    borderBottomLeftRadius: 17,
    borderBottomRightRadius: 17,
    backgroundColor: Colors.themeGreen1,
  },
  page: { gap: 24, paddingBottom: 16 },
  belowHeader: { paddingTop: 16 },
  below: { height: 600 },
});
