import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alert';
import { followupOffer, needsFollowup, type Result } from '@/screening/mchat/followupOffer';
import { onNavigateToMchatFullReport } from '@/screening/mchat/onNavigateToMchatFullReport';
import createFollowupMutation, {
  type APIsCreateFollowupMutation,
} from '@/screening/operations/__generated__/APIsCreateFollowupMutation.graphql';
import createResponseMutation, {
  type APIsCreateResponseMutation,
} from '@/screening/operations/__generated__/APIsCreateResponseMutation.graphql';
import questionCountQuery, {
  type APIsQuestionCountQuery,
} from '@/screening/operations/__generated__/APIsQuestionCountQuery.graphql';
import questionsQuery, { type APIsQuestionQuery } from '@/screening/operations/__generated__/APIsQuestionQuery.graphql';
import assessmentQuery, {
  type APIsReportAssessmentQuery,
} from '@/screening/operations/__generated__/APIsReportAssessmentQuery.graphql';
import screeningDetailsQuery, {
  type APIsScreeningDetailsQuery,
} from '@/screening/operations/__generated__/APIsScreeningDetailsQuery.graphql';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';

async function loadItem(id: string) {
  const { question } = await fetchQuery<APIsQuestionQuery>(questionsQuery, { id });
  if (!question) throw lost(requestTexts.unusable);
  return question;
}

async function loadScreening(id: string) {
  const [{ assessment }, { questionCount }] = await Promise.all([
    fetchQuery<APIsScreeningDetailsQuery>(screeningDetailsQuery, { id }),
    fetchQuery<APIsQuestionCountQuery>(questionCountQuery),
  ]);
  if (!assessment?.question) throw lost(requestTexts.unusable);
  return {
    isFemale: assessment.child?.gender === Enums.Gender.FEMALE,
    questionCount: questionCount ?? 0,
    item: await loadItem(assessment.question.id),
    /** The answer that is marked */
    chosen: undefined as number | string | undefined | null,
  };
}

/**
 * One item after the other, each answer saved as it is given. The answered item stays until the next one is there: when
 * anything fails on the way, the same press does it again.
 */
export function useMchat(assessmentId = '') {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const setMchatCompletedToday = useStoreActions(actions => actions.setMchatCompletedToday);
  const { data, failure, reload, setData } = useChildData(() => loadScreening(assessmentId), {
    keys: [assessmentId],
    loader: 'progress',
  });
  const [isDone, setDone] = useState(false);

  // Back and an answer are never under way together.
  const { press, busy } = usePress(async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      // Who has left finds the item open when they return.
      if (navigation.isFocused()) showAlert('Error', (error as Error).message);
    }
  });

  const mark = (chosen: number) => setData(former => ({ ...former, chosen }));

  const save = async (input: { option: number } | { isBack: true }) => {
    const answered = { ...input, assessmentId, questionId: data?.item.id };
    const outcome = await sendMutation<APIsCreateResponseMutation>(createResponseMutation, answered);
    if (outcome.failure) throw new Error(outcome.failure.message);
    return outcome.data.createResponse;
  };

  const answer = async (option: number) => {
    mark(option);
    const saved = await save({ option });
    if (saved?.nextQuestionId) {
      const item = await loadItem(saved.nextQuestionId);
      setData(former => ({ ...former, item, chosen: undefined }));
      return;
    }
    setDone(true);
    const { assessment } = await fetchQuery<APIsReportAssessmentQuery>(assessmentQuery, { id: assessmentId });
    if (!assessment) throw lost(requestTexts.unusable);
    if (navigation.isFocused()) await finish(assessment);
  };

  const stepBack = async () => {
    const former = (await save({ isBack: true }))?.response;
    if (!former?.question) throw lost(requestTexts.unusable);
    const item = await loadItem(former.question.id);
    setDone(false);
    setData(current => ({ ...current, item, chosen: former.text }));
  };

  const finish = async (result: Result) => {
    if (!needsFollowup(result)) {
      onNavigateToMchatFullReport({ navigation, assessmentId, setMchatCompletedToday });
      return;
    }
    await new Promise<void>(resolve =>
      showAlert('MCHAT-R/F Required', followupOffer(result), [{ text: 'Begin', onPress: resolve }], {
        cancelable: false,
      }),
    );
    const outcome = await sendMutation<APIsCreateFollowupMutation>(createFollowupMutation, { assessmentId });
    if (outcome.failure) throw new Error(outcome.failure.message);
    const followupId = outcome.data.createFollowupAssessment2?.followupAssessment2?.id;
    if (!followupId) throw lost(requestTexts.unusable);
    navigation.navigate('FollowupQuestion', { followupId });
  };

  return {
    screening: data,
    hasFailed: failure !== undefined && !data,
    reload,
    isSaving: busy,
    percent: data ? completedPercent(isDone, data.item.position, data.questionCount) : 0,
    answer: (option: number) => press(() => answer(option)),
    stepBack: Number(data?.item.position) > 0 ? () => press(stepBack) : undefined,
  };
}

function completedPercent(isDone: boolean, position: number | null | undefined, count: number): number {
  if (isDone) return 100;
  return count > 0 ? Math.trunc(((position ?? 0) * 100) / count) : 0;
}
