import type { GraphQLTaggedNode } from 'relay-runtime';

import { createShared } from '@/common/createShared';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { showAlert } from '@/platform/alert';
import type { APIsCreateScreeningMutation } from '@/screening/operations/__generated__/APIsCreateScreeningMutation.graphql';
import type { APIsFollowupAssessmentMutation } from '@/screening/operations/__generated__/APIsFollowupAssessmentMutation.graphql';
import type { APIsScreeningAvlQuery } from '@/screening/operations/__generated__/APIsScreeningAvlQuery.graphql';
import createScreeningMutation, {
  type ScreeningAPIsCreateScreeningMutation,
} from '@/screening/operations/__generated__/ScreeningAPIsCreateScreeningMutation.graphql';
import mutationFollowup, {
  type ScreeningAPIsFollowupAssessmentMutation,
} from '@/screening/operations/__generated__/ScreeningAPIsFollowupAssessmentMutation.graphql';
import screeningAvlQuery, {
  type ScreeningAPIsScreeningAvlQuery,
} from '@/screening/operations/__generated__/ScreeningAPIsScreeningAvlQuery.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { requestTexts } from '@/services/requestTexts';

export type ScreeningAvailability = { isSwycAvl?: boolean; isMchatAvl?: boolean };

/*
 * The operations are those of the hub, which the home screen and the journey send as well. The Screenings tab and the
 * classic pages hand in their own.
 */

/** Which screenings may start now; nothing where the service doesn't say. */
export async function getScreeningAvailabilityData(
  { id }: Partial<Child>,
  query: GraphQLTaggedNode = screeningAvlQuery,
): Promise<ScreeningAvailability | undefined> {
  if (!id) return undefined;
  const answer = await fetchQuery<ScreeningAPIsScreeningAvlQuery | APIsScreeningAvlQuery>(query, { id });
  const available = answer.showAssessmentButtons?.data;
  return available && { isSwycAvl: available.is_swyc_available, isMchatAvl: available.is_mchat_available };
}

const isStarting = createShared(false);

/**
 * Creates a screening and resolves with its id; with nothing when that has failed, of which the parent has read then.
 * While one is being created no second one is, wherever it is asked for.
 */
export async function createScreening(
  kind: number,
  { id: childId = '' }: Partial<Child>,
  mutation: GraphQLTaggedNode = createScreeningMutation,
  /** The to-do that has led here */
  todoId?: string,
): Promise<string | undefined> {
  if (isStarting.get()) return undefined;
  isStarting.set(true);
  const input = { childId, kind, todoId };
  const { data, failure } = await sendMutation<ScreeningAPIsCreateScreeningMutation | APIsCreateScreeningMutation>(
    mutation,
    input,
  );
  isStarting.set(false);
  const id = data?.createAssessment?.assessment?.id;
  if (!id) showAlert('Error', failure?.message ?? requestTexts.unusable);
  return id;
}

/** Begins the interview after an autism screening. Resolves like `createScreening`. */
export async function createFollowup(
  assessmentId: string | undefined,
  mutation: GraphQLTaggedNode = mutationFollowup,
): Promise<string | undefined> {
  const { data, failure } = await sendMutation<
    ScreeningAPIsFollowupAssessmentMutation | APIsFollowupAssessmentMutation
  >(mutation, { assessmentId });
  const id = data?.createFollowupAssessment2?.followupAssessment2?.id;
  if (!id) showAlert('Error', failure?.message ?? requestTexts.unusable);
  return id;
}

/** Creates a screening and opens its questions. Its button takes `usePress` with a loader. */
export async function onStartScreening(
  routeName: 'SWYCQuestions' | 'MchatQuestion',
  /** `Enums.AssessmentKind` */
  kind: number,
  navigation: Navigation,
  child: Partial<Child>,
  mutation?: GraphQLTaggedNode,
): Promise<void> {
  const id = await createScreening(kind, child, mutation);
  // Who has gone on is not taken back; the screening waits for them.
  if (!id || !navigation.isFocused()) return;
  analyticsClient.track('Begin Screening', { type: 'Click', name: routeName });
  navigation.navigate('ScreeningsNavigation', { screen: routeName, params: { assessmentId: id, newAssesId: id } });
}
