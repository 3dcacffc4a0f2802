/*
 * Builds the home tab from top to bottom: banner, header, steps, and the lower part, which is
 * loaded later. Each part has its own sign that it is still awaited, so one can appear while the
 * others show placeholders. The banner comes first: until it is known, the header and the steps
 * wait, since it would push them down. The steps themselves come from the store, not from the
 * props.
 */
import { useScrollToTop } from '@react-navigation/native';
import { use, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { cardName } from '@/common/utils/todaysPlan';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { Disclaimer } from '@/components/text/Disclaimer';
import { ClinicInvitationSheet } from '@/home/ClinicInvitationSheet';
import { Header } from '@/home/header/Header';
import { TopHeader } from '@/home/header/TopHeader';
import { IsBelowStrips } from '@/home/header/useDashboardHeader';
import { HomeOverlay } from '@/home/notices/HomeOverlay';
import { MissingParts } from '@/home/sections/MissingParts';
import { StepsWaiting } from '@/home/sections/Waiting';
import { BelowBanners } from '@/home/tabs/BelowBanners';
import { CMSBanner } from '@/home/tabs/HomeBanners';
import { useDayData } from '@/home/useDayData';
import { useDismissGetStarted } from '@/home/useDismissGetStarted';
import { useHomeVisit } from '@/home/useHomeVisit';
import { useSteadyBanner } from '@/home/useSteadyBanner';
import { useStoredDeepLink } from '@/home/useStoredDeepLink';
import { useToday } from '@/home/useToday';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/**
 * `StepsWaiting` stands in while the code loads, the same placeholder as while the data is
 * awaited.
 */
const HomegetStarted = lazyScreen(
  () => import('@/home/sections/steps/HomegetStarted').then(m => m.HomegetStarted),
  StepsWaiting,
);
/**
 * The import starts only after two animation frames, so that the first screen can be drawn before
 * it. The empty view of 600 keeps a place for it and spares the disclaimer from showing up first
 * and then jumping down.
 */
const LowerHome = lazyScreen(
  () => nextFrames().then(() => import('@/home/LowerHome').then(m => m.LowerHome)),
  () => <View style={styles.below} />,
);

/** What lies below the first screen leaves the phone's first moments to the child's name. */
const nextFrames = () => new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)));

type Props = { navigation: Navigation };

/** The first tab: how the selected child is doing, what is due, and what the two can do now. */
export function HomeDashboard({ navigation }: Props) {
  // Given to `useScrollToTop`, which scrolls the page up when the tab that is already open is
  // pressed again.
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  useHomeVisit();
  useStoredDeepLink(navigation);

  // Activity and plans are awaited apart from each other, so the header needn't wait for the
  // plans, nor the steps for the activity.
  const { activity, isActivityAwaited, arePlansAwaited, ...day } = useDayData(useToday());
  const banner = useSteadyBanner(day.banner);
  // Undefined means not known yet. A banner whose `toShow` is false is known: it isn't drawn, but
  // it ends the waiting all the same.
  const hasPlace = banner !== undefined;
  // Where this is true the top bar is left out here, in the fixed header as well as in the
  // scrolling one.
  const hasBarAbove = use(IsBelowStrips);
  // With first steps to take there is no activity, and the top bar stays where it is when the page is scrolled.
  const isBeginning = useStoreState(state => state.getStartedData.length > 0 || state.isFirstSession);

  // The fixed `TopHeader` stands outside the scroll view and `Header` inside it, and `isBeginning`
  // lets only one of them appear. The last three parts lie beside the page, so they don't scroll
  // with it.
  return (
    <>
      <BelowBanners
        reachesTop={!hasBarAbove}
        banners={[banner?.toShow && <CMSBanner key="profile" bannerData={banner} />]}
      >
        {isBeginning && !hasBarAbove && (
          <View style={styles.header}>
            <TopHeader isAwaited={!hasPlace} />
          </View>
        )}
        <ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.page, isBeginning && styles.belowHeader]}
        >
          {!isBeginning && (
            <Header
              navigation={navigation}
              dailyActivity={activity}
              isAwaited={!hasPlace || isActivityAwaited}
              isBarAwaited={!hasPlace}
              hasBar={!hasBarAbove}
            />
          )}
          {hasPlace ? <Steps navigation={navigation} isAwaited={arePlansAwaited} /> : <StepsWaiting />}
          <LowerHome navigation={navigation} />
          <Disclaimer />
        </ScrollView>
      </BelowBanners>
      <MissingParts />
      <HomeOverlay navigation={navigation} />
      <ClinicInvitationSheet />
    </>
  );
}

/** The first steps with the app, or else today's plan. */
function Steps({ navigation, isAwaited }: Props & { isAwaited: boolean }) {
  // Read here and not in the page, so a change in the plan draws only this part anew, unless it
  // also changes `isBeginning`.
  const getStartedData = useStoreState(state => state.getStartedData);
  const todaysPlanData = useStoreState(state => state.todaysPlanData);
  // Called before the branches although only the first uses it, since hooks must run in the same
  // order at each render.
  const dismissgetStartedHandler = useDismissGetStarted();

  // First steps win over a plan: with 2 of them and 5 plan entries, only the 2 are shown.
  if (getStartedData.length > 0) {
    return (
      <HomegetStarted
        type={cardName.getStarted}
        getStartedData={getStartedData}
        navigation={navigation}
        dismissgetStartedHandler={dismissgetStartedHandler}
      />
    );
  }
  // Entries that are already in the store are shown even while newer ones are awaited. Unlike the
  // first steps, the plan gets no handler to dismiss it.
  if (todaysPlanData.length > 0)
    return <HomegetStarted type={cardName.todayPlan} getStartedData={todaysPlanData} navigation={navigation} />;
  // Reached only with both lists empty. Once the plans have arrived this is false, which draws
  // nothing, so a day without a plan leaves no placeholder behind.
  return isAwaited && <StepsWaiting />;
}

const styles = StyleSheet.create({
  header: {
    paddingBottom: 16,
    borderBottomLeftRadius: 17,
    borderBottomRightRadius: 17,
    backgroundColor: Colors.themeGreen1,
  },
  page: { gap: 24, paddingBottom: 16 },
  belowHeader: { paddingTop: 16 },
  below: { height: 600 },
});
