/*
 * Asks the service which screenings a child may start, and starts one. The two functions share no
 * state: the first turns the service's flags into a small object, the second creates the screening
 * and, once that has succeeded, opens its questions under the new id.
 */
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { showAlert } from '@/platform/alert';
import createScreeningMutation, {
  type ScreeningAPIsCreateScreeningMutation,
} from '@/screening/operations/__generated__/ScreeningAPIsCreateScreeningMutation.graphql';
import screeningAvlQuery, {
  type ScreeningAPIsScreeningAvlQuery,
} from '@/screening/operations/__generated__/ScreeningAPIsScreeningAvlQuery.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, mutate } from '@/services/GraphqlClient';

export type ScreeningAvailability = { isSwycAvl?: boolean; isMchatAvl?: boolean };

/** Which screenings may start now; nothing where the service doesn't say. */
export async function getScreeningAvailabilityData({ id }: Partial<Child>): Promise<ScreeningAvailability | undefined> {
  // Without a child there is nothing to ask about, so no request goes out.
  if (!id) return undefined;
  const answer = await fetchQuery<ScreeningAPIsScreeningAvlQuery>(screeningAvlQuery, { id });
  const available = answer.showAssessmentButtons?.data;
  // No data gives no object at all, so a caller can tell "unknown" from flags that are false.
  return available && { isSwycAvl: available.is_swyc_available, isMchatAvl: available.is_mchat_available };
}

/** Creates a screening and opens its questions. */
export function onStartScreening(
  routeName: 'SWYCQuestions' | 'MchatQuestion',
  /** `Enums.AssessmentKind` */
  kind: number,
  navigation: Navigation,
  { id: childId = '' }: Partial<Child>,
): Promise<void> {
  return mutate<ScreeningAPIsCreateScreeningMutation>({
    mutation: createScreeningMutation,
    input: { childId, kind },
    // Both parameters get the new id: in `useSwyc` equal ids mean that no earlier screening lends
    // its answers.
    onSuccess: ({ createAssessment }) => {
      analyticsClient.track('Begin Screening', { type: 'Click', name: routeName });
      const id = createAssessment?.assessment?.id;
      navigation.navigate('ScreeningsNavigation', { screen: routeName, params: { assessmentId: id, newAssesId: id } });
    },
    onFailure: message => showAlert('Error', message),
  });
}
