/*
 * Loads the selected child's journey after pending saves, lays the answers given in the app over
 * the reply, and builds the map's rows from the result. The raw reply stays as it came; answers
 * are applied anew at each render, so a new one moves its milestone without another request.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { ageInDays } from '@/common/utils/childAge';
import { answers } from '@/components/milestone/answers';
import { readAfterSaves } from '@/components/milestone/saves';
import { buildJourney, type JourneyMilestone, type JourneyReply } from '@/milestones/journey/buildJourney';
import { restApiCall } from '@/milestones/journey/restApiCall';
import { withAnswers } from '@/milestones/journey/withAnswers';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/** The selected child's journey. While a load runs there is none, so that the map opens anew with its answer. */
export function useJourney() {
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const brackets = useStoreState(state => state.milestoneAgeGroup);
  const { data, loading, failure, reload, setData } = useChildData<JourneyReply | undefined>(
    childId => readAfterSaves(() => restApiCall(childId)),
    // A corrected birth moves the line.
    { keys: [ageInDays(child)] },
  );

  const forget = useEffectEvent(() => setData(() => undefined));
  // The cleanup runs when the screen loses focus, so the old reply is dropped on leaving and not
  // on coming back.
  useEffect(() => (isFocused ? () => forget() : undefined), [isFocused]);

  const given = answers.useAll();
  const answerTo = (one: JourneyMilestone) => answers.valueOf({ childId: child.id ?? '', id: one.ID }, one, given);

  return {
    journey: data && !loading ? buildJourney(withAnswers(data, answerTo), brackets) : undefined,
    failure,
    reload,
  };
}
