import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { readAfterSaves } from '@/milestones/answer/saves';
import { buildJourney, type JourneyReply } from '@/milestones/journey/buildJourney';
import { restApiCall } from '@/milestones/journey/restApiCall';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/** The selected child's journey. While a load runs there is none, so that the map opens anew with its answer. */
export function useJourney() {
  const isFocused = useIsFocused();
  const brackets = useStoreState(state => state.milestoneAgeGroup);
  const { data, loading, failure, reload, setData } = useChildData<JourneyReply | undefined>(childId =>
    readAfterSaves(() => restApiCall(childId)),
  );

  const forget = useEffectEvent(() => setData(() => undefined));
  useEffect(() => (isFocused ? () => forget() : undefined), [isFocused]);

  return {
    journey: data && !loading ? buildJourney(data, brackets) : undefined,
    failure,
    reload,
  };
}
