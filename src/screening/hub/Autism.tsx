/*
 * Shows the autism tab of the hub and starts both a new screening and the follow-up interview of
 * the latest one. The past screenings, the availability and the windows come from one hook, and
 * the history derived from them decides which actions appear. Each start first creates its record
 * on the server and then opens the questions with the id it got back. Cards and the next-screening
 * block share the same start handler, and so its loader.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import trendReportQuery from '@/clinical/operations/__generated__/APIsGetTrendReportQuery.graphql';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { createFollowup, createScreening } from '@/components/screening/screeningStartHelpers';
import { nameScreen } from '@/platform/sessionRecording';
import { autismHistory } from '@/screening/hub/autismHistory';
import { MCHATScreeningCard } from '@/screening/hub/MCHATScreeningCard';
import { MissedScreeningCard } from '@/screening/hub/MissedScreeningCard';
import { NextScreening } from '@/screening/hub/NextScreening';
import { PastScreenings } from '@/screening/hub/PastScreenings';
import { isInFollowupAge, isRescreenAvailable } from '@/screening/hub/rescreen';
import { useScreenings } from '@/screening/hub/useScreenings';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const { COMPLETED, MISSED } = Enums.AssessmentStatus;
const { MCHAT: kind } = Enums.AssessmentKind;
const statuses = [COMPLETED, MISSED];
/**
 * Built once outside the component, so the hook is handed the same object on each render.
 */
const tool = { kind, statuses, trendReportQuery, reportIndex: 1, availability: 'isMchatAvl' } as const;

/** The autism screenings of the selected child. */
export function Autism() {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);
  const screenings = useScreenings(tool);
  // While the past screenings are unknown, the history is worked out from an empty list.
  const { latest, firstOfGroup, isFollowupPending } = autismHistory(screenings.past.data ?? []);
  // Not while nobody knows.
  const isClosed = screenings.available.data === false;

  useOnFocus(() => {
    nameScreen('Screenings - Autism');
    analyticsClient.track('Screenings: Autism', { type: 'View' });
  });

  // Used for a first screening as well as for the Rescreen link of the latest card.
  const start = usePress(
    async () => {
      const assessmentId = await createScreening(kind, child);
      // Without an id there is nothing to open, so neither the event is tracked nor the screen
      // changed.
      if (!assessmentId) return;
      analyticsClient.track('MCHAT screening start', { type: 'Click' });
      navigation.navigate('MchatQuestion', { assessmentId });
    },
    { loader: 'progress' },
  );

  // The interview belongs to the latest screening, whose id is passed on. Its button needs three
  // things at once: a pending follow-up, an availability known to be false, and a child of the
  // right age. An availability still loading therefore hides the button.
  const followUp = usePress(
    async () => {
      const followupId = await createFollowup(latest?.id);
      if (followupId) navigation.navigate('FollowupQuestion', { followupId });
      // It may have been completed on another phone.
      else screenings.reload();
    },
    { loader: 'progress' },
  );

  return (
    <PastScreenings
      screenings={screenings}
      renderCard={(assessment, isLatestCard) =>
        assessment.status === MISSED ? (
          <MissedScreeningCard key={assessment.id} assessment={assessment} />
        ) : (
          <MCHATScreeningCard
            key={assessment.id}
            assessment={assessment}
            isLatestCard={isLatestCard}
            isRescreenAvailable={isRescreenAvailable(child.dob, firstOfGroup)}
            isMchatAvl={!isClosed}
            onStartScreening={start.press}
            navigation={navigation}
          />
        )
      }
    >
      {isFollowupPending && isClosed && isInFollowupAge(child.dob) && (
        <View style={styles.followUp}>
          <ButtonPrimary text="Take MCHAT R/F Screening" onPress={() => followUp.press()} />
        </View>
      )}
      <NextScreening kind={kind} screenings={screenings} onBeginScreening={start.press} />
    </PastScreenings>
  );
}

const styles = StyleSheet.create({ followUp: { marginTop: 30 } });
