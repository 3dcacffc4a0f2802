/*
 * Provides the two actions that lead into autism questions: a new screening, and a follow-up to an
 * existing one. Both first create a record, then open the matching question screen with the new
 * id. They go through `usePress` with the same progress loader.
 */
import { useNavigation } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { createFollowup, createScreening } from '@/components/screening/screeningStartHelpers';
import createScreeningMutation from '@/screening/operations/__generated__/APIsCreateScreeningMutation.graphql';
import mutationFollowup from '@/screening/operations/__generated__/APIsFollowupAssessmentMutation.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

/** Begins the autism screening of the selected child, or the interview after one. */
export function useMchatStart() {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);

  const { press: onStartScreening } = usePress(
    async () => {
      // The id must exist before the next screen opens, as the questions are addressed by it.
      // Without an id the press ends here, and neither the tracking nor the navigation happens.
      const assessmentId = await createScreening(Enums.AssessmentKind.MCHAT, child, createScreeningMutation);
      if (!assessmentId) return;
      analyticsClient.track('MCHAT screening start', { type: 'Click' });
      navigation.navigate('MchatQuestion', { assessmentId });
    },
    { loader: 'progress' },
  );

  const { press: takeFollowupSceening } = usePress(
    async (assessmentId: string) => {
      // Needs the id of the screening it follows, and navigates with the id of the follow-up
      // instead.
      const followupId = await createFollowup(assessmentId, mutationFollowup);
      if (followupId) navigation.navigate('FollowupQuestion', { followupId });
    },
    { loader: 'progress' },
  );

  return { onStartScreening, takeFollowupSceening };
}
