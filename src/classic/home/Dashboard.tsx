/*
 * Assembles the home tab from banners, a disclaimer and, once a child is selected, the sections
 * about that child. Gaining focus scrolls the page to the top and renews the crash and recording
 * context; switching the child scrolls up as well. Separately, a change in the list of children
 * can bring up a request to name the only one.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Activities } from '@/classic/home/Activities';
import { ClinicalHistoryReport } from '@/classic/home/ClinicalHistoryReport';
import { GuidanceTips } from '@/classic/home/GuidanceTips';
import { HomeScreenShortcuts } from '@/classic/home/HomeScreenShortcuts';
import { missingFields } from '@/classic/home/missingFields';
import { ToDos } from '@/classic/home/ToDos';
import type { DashboardRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { FlashBanner } from '@/components/notices/FlashBanner';
import { UpdateProfileBanner } from '@/components/notices/UpdateProfileBanner';
import { Disclaimer } from '@/components/text/Disclaimer';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { logForCrash, setCrashUser } from '@/platform/crashReporter';
import { nameScreen } from '@/platform/sessionRecording';
import { useStoreState } from '@/store/hooks';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';

/** The giveaway that the banner announces ended then. */
const EVENT_DAY = '2022-05-10';

type Props = ScreenProps<DashboardRoutes, 'HomeTab'>;

/** The classic home: shortcuts, what is due, and ideas for the day. */
export function Dashboard({ navigation }: Props) {
  const page = useRef<ScrollView>(null);
  // Covers a press on the tab that is already active, which changes neither the focus nor the
  // child.
  useScrollToTop(page);
  const user = useStoreState(state => state.currentUser);
  const child = useSelectedChild();
  const [showFlashMessage, setShowFlashMessage] = useState(false);
  useNamelessChild(navigation);

  const isFocused = useIsFocused();
  // Taken out so that the effect below compares the id: a refreshed child object with the same id
  // does not scroll the page.
  const childId = child?.id;
  useEffect(() => {
    if (isFocused) page.current?.scrollTo({ y: 0, animated: true });
  }, [isFocused, childId]);
  useOnFocus(() => {
    logForCrash('User Logged in.');
    setCrashUser(user?.email ?? '');
    nameScreen('Home Screen');
  });

  // The banners stand outside the scroll view and do not move with the sections. The profile
  // banner appears as soon as either phone or zipcode is lacking.
  return (
    <>
      {dayjs().isBefore(EVENT_DAY) && (
        <FlashBanner
          {...TextConstant.EventBanner}
          showFlashMessage={showFlashMessage}
          setShowFlashMessage={setShowFlashMessage}
        />
      )}
      {user && child && (!user.phone || !user.zipcode) && (
        <UpdateProfileBanner navigation={navigation} nullCountChild={missingFields(child)} />
      )}
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        {child && (
          <>
            <ClinicalHistoryReport />
            <HomeScreenShortcuts navigation={navigation} />
            <ToDos navigation={navigation} child={child} />
            <Activities child={child} />
            <GuidanceTips />
          </>
        )}
        <Disclaimer />
      </ScrollView>
    </>
  );
}

/** An only child that has been added without a name gets one before it is mixed up with others. */
function useNamelessChild(navigation: Props['navigation']) {
  const children = useStoreState(state => state.allChild);

  // Reads the children and navigation of the latest render, so the effect below can depend on the
  // children alone.
  const ask = useEffectEvent(() => {
    const [childData, ...others] = children ?? [];
    // Goes on only for a single child with exactly this placeholder name; no list, an empty list
    // or a second child ends it here.
    if (childData?.firstName !== 'anonymous' || others.length > 0) return;
    const onPress = () => navigation.navigate('AddChild', { params: { childData, edit: true } });
    showAlert('', "Please edit your child's name", [{ text: 'Edit Child', onPress }]);
  });
  // Runs at mount and after each change of the list, so the alert returns if a new list still
  // holds just the unnamed child.
  useEffect(() => ask(), [children]);
}

const styles = StyleSheet.create({ page: { padding: 16, backgroundColor: Colors.white } });
