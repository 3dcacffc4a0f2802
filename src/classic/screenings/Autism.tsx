/*
 * Builds the autism tab from three sources: the child in the store, the stored screenings, and the
 * service's word on whether a new screening is available. Those last two arrive separately, so the
 * page can show past results before availability is known. The history of results and the child's
 * age then decide whether a follow-up or a rescreen is offered. Begin and rescreen both go through
 * the introduction sheet, while the follow-up starts directly from the latest result.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { AfterMchat } from '@/classic/screenings/AfterMchat';
import { BeginScreening } from '@/classic/screenings/BeginScreening';
import { MCHATScreeningCard } from '@/classic/screenings/MCHATScreeningCard';
import { MchatStart } from '@/classic/screenings/MchatStart';
import { MissedScreeningCard } from '@/classic/screenings/MissedScreeningCard';
import { NextScreeningRange } from '@/classic/screenings/NextScreeningRange';
import { ScreeningImage } from '@/classic/screenings/ScreeningImage';
import { tabStyles } from '@/classic/screenings/tabStyles';
import { whyNoAutismScreening } from '@/classic/screenings/unavailable';
import { isAutismResult, isMissed, useChildScreenings } from '@/classic/screenings/useChildScreenings';
import { useMchatStart } from '@/classic/screenings/useMchatStart';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { getAge } from '@/common/utils/dates';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { nameScreen } from '@/platform/sessionRecording';
import { autismHistory } from '@/screening/hub/autismHistory';
import { isInFollowupAge, isRescreenAvailable } from '@/screening/hub/rescreen';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';

/** The autism screening of the selected child: whether it can be taken, and what the last one has found. */
export function Autism() {
  // The hooks must stay above the early return below, because React needs them called in the same
  // order on every render.
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);
  const { data, available, failure, reload } = useChildScreenings(isAutismResult);
  const { onStartScreening, takeFollowupSceening } = useMchatStart();
  // Shared by the begin banner and the rescreen button, which open the same sheet.
  const [isStartOpen, setStartOpen] = useState(false);

  useOnFocus(() => {
    nameScreen('Screenings - Autism');
    analyticsClient.track('Screenings: Autism', { type: 'View' });
  });

  // Without data there is nothing to show, so a failure takes the whole tab. Once data exists, a
  // failure is shown as a notice above the results instead.
  if (!data) return <LoadWaiting what="the screenings" failure={failure} onRetry={reload} />;

  const { screenings, isPremature } = data;
  // While availability is unknown this is false and so is mustWait, so neither the begin banner
  // nor the waiting parts appear. An answer of false makes mustWait true; an answer of true shows
  // the banner.
  const { isMchatAvl = false } = available ?? {};
  /** Known only once the service has said so */
  const mustWait = available !== undefined && !isMchatAvl;
  const { latest, firstOfGroup, isFollowupPending } = autismHistory(screenings);
  const canRescreen = isRescreenAvailable(child.dob, firstOfGroup);
  // Needs all three: a follow-up still pending, no new screening available, and a child within the
  // age for it.
  const isFollowupOffered = isFollowupPending && mustWait && isInFollowupAge(child.dob);

  // Closes the sheet first, so that it does not stay open on this tab behind the started
  // screening.
  const start = () => {
    setStartOpen(false);
    onStartScreening();
  };
  // The list screen does not load anything itself. It works from these values as they are at the
  // moment of the tap.
  const viewAll = () =>
    navigation.navigate('PreviousResults', {
      screenings,
      isMchatAvl,
      childAgeInDays: getAge(child.dob, 'days'),
      isRescreenAvailable: canRescreen,
    });

  // A missed latest result has no outcome to act on, so AfterMchat joins it just when a follow-up
  // is offered. A result that was taken gets AfterMchat whenever the child must wait. View All
  // needs at least two screenings, since a single one is already on the page.
  return (
    <>
      <ScrollView style={tabStyles.ground} contentContainerStyle={tabStyles.page}>
        {failure && <LoadFailed what="the next screening" failure={failure} onRetry={reload} />}
        {mustWait && <NextScreeningRange latest={latest} />}
        {!latest && <ScreeningImage />}
        {isMchatAvl && (
          <BeginScreening screeningTool="MCHAT" latestScreeningData={latest} onPress={() => setStartOpen(true)} />
        )}
        {mustWait && !latest && (
          <DefaultText style={tabStyles.reason}>{whyNoAutismScreening(child, isPremature)}</DefaultText>
        )}
        {latest && isFollowupOffered && (
          <View style={tabStyles.followUp}>
            <ButtonPrimary text="Take MCHAT R/F Screening" onPress={() => takeFollowupSceening(latest.id)} />
          </View>
        )}
        {latest &&
          (isMissed(latest) ? (
            <MissedScreeningCard assessment={latest} />
          ) : (
            <MCHATScreeningCard assessment={latest} navigation={navigation} />
          ))}
        {latest && mustWait && (isFollowupOffered || !isMissed(latest)) && (
          <AfterMchat
            result={latest}
            isFollowupOffered={isFollowupOffered}
            isRescreenAvailable={canRescreen}
            onRescreen={() => setStartOpen(true)}
          />
        )}
        {screenings.length > 1 && (
          <DefaultText style={tabStyles.all} onPress={viewAll}>
            View All
          </DefaultText>
        )}
        <Disclaimer />
      </ScrollView>
      <QMActionSheet open={isStartOpen} onClose={() => setStartOpen(false)} accessibilityLabel="Autism screening">
        <MchatStart child={child} onStart={start} />
      </QMActionSheet>
    </>
  );
}
