/*
 * Lists the autism results it receives as route parameters, without loading anything. The history
 * is derived again from that list, and the offers stand with the latest result alone.
 * Availability, age and the rescreen flag were settled when the list was opened and do not change
 * while it is shown.
 */
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';

import { AfterMchat } from '@/classic/screenings/AfterMchat';
import { MCHATScreeningCard } from '@/classic/screenings/MCHATScreeningCard';
import { MissedScreeningCard } from '@/classic/screenings/MissedScreeningCard';
import { NextScreeningRange } from '@/classic/screenings/NextScreeningRange';
import { tabStyles } from '@/classic/screenings/tabStyles';
import { isMissed, type Screening } from '@/classic/screenings/useChildScreenings';
import { useMchatStart } from '@/classic/screenings/useMchatStart';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Disclaimer } from '@/components/text/Disclaimer';
import { nameScreen } from '@/platform/sessionRecording';
import { autismHistory } from '@/screening/hub/autismHistory';

/** The age in days from which this list no longer offers the interview */
const END_OF_FOLLOWUPS = 945;

/** All autism results of a child, newest first, with what can follow the newest. */
export function PreviousResults({ navigation, route }: ScreenProps<ScreeningRoutes, 'PreviousResults'>) {
  const { isMchatAvl, childAgeInDays, isRescreenAvailable } = route.params;
  const screenings = route.params.screenings as readonly Screening[];
  const { latest, isFollowupPending } = autismHistory(screenings);
  // The limit itself is excluded: at 944 days a pending follow-up can still be offered, at 945 it
  // cannot. An available new screening rules it out at any age.
  const isFollowupOffered = isFollowupPending && !isMchatAvl && childAgeInDays < END_OF_FOLLOWUPS;
  // Rescreening from here starts at once, without the introduction sheet that the autism tab opens
  // first.
  const { onStartScreening, takeFollowupSceening } = useMchatStart();
  useOnFocus(() => nameScreen('All Autism Screenings'));

  // AfterMchat is placed by identity, so latest has to be the very object from the list; an equal
  // copy would not match. It sits in the same Fragment as its card to follow it directly. As on
  // the tab, a missed latest result gets it just when a follow-up is offered.
  return (
    <ScrollView style={tabStyles.ground} contentContainerStyle={tabStyles.page}>
      {!isMchatAvl && <NextScreeningRange latest={latest} />}
      {isFollowupOffered && latest && (
        <View style={tabStyles.followUp}>
          <ButtonPrimary text="Take MCHAT R/F Screening" onPress={() => takeFollowupSceening(latest.id)} />
        </View>
      )}
      {screenings.map(screening => (
        <Fragment key={screening.id}>
          {isMissed(screening) ? (
            <MissedScreeningCard assessment={screening} />
          ) : (
            <MCHATScreeningCard assessment={screening} navigation={navigation} />
          )}
          {screening === latest && !isMchatAvl && (isFollowupOffered || !isMissed(screening)) && (
            <AfterMchat
              result={screening}
              isFollowupOffered={isFollowupOffered}
              isRescreenAvailable={isRescreenAvailable}
              onRescreen={onStartScreening}
            />
          )}
        </Fragment>
      ))}
      <Disclaimer />
    </ScrollView>
  );
}
