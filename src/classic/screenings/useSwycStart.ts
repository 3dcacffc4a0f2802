/*
 * Provides one action that creates a developmental screening and opens its questions. The optional
 * earlier id decides whether the questions start from previous answers.
 */
import { useNavigation } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { createScreening } from '@/components/screening/screeningStartHelpers';
import createScreeningMutation from '@/screening/operations/__generated__/APIsCreateScreeningMutation.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

/** Begins a developmental screening of the selected child: an empty one, or one with the answers of an earlier one. */
export function useSwycStart() {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);

  const { press: onStartScreening } = usePress(
    async (earlierId?: string) => {
      // A new screening is created in both cases, also when answers are being modified; without
      // its id nothing opens.
      const newAssesId = await createScreening(Enums.AssessmentKind.SWYC, child, createScreeningMutation);
      if (!newAssesId) return;
      analyticsClient.track('SWYC screening start', { type: 'Click' });
      const isModify = earlierId !== undefined;
      // With earlier id "a" and new id "b", the screen gets "a" as `assessmentId`, "b" as
      // `newAssesId` and `isModify` true. Without an earlier id both are "b" and `isModify` is
      // false.
      navigation.navigate('SWYCQuestions', { assessmentId: earlierId ?? newAssesId, newAssesId, isModify });
    },
    { loader: 'progress' },
  );
  return onStartScreening;
}
