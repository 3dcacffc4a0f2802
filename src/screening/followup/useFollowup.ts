import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alert';
import {
  type Answers,
  asksForEarlierYes,
  isComplete,
  type Level,
  noAnswers,
  questionsOf,
  responsesOf,
} from '@/screening/followup/levelAnswers';
import { onNavigateToMchatFullReport } from '@/screening/mchat/onNavigateToMchatFullReport';
import assessmentFollowupBaseQuery, {
  type APIsAssessmentFollowupBaseQuery,
} from '@/screening/operations/__generated__/APIsAssessmentFollowupBaseQuery.graphql';
import createFollowupResponseMutation, {
  type APIsCreateFollowupResponseMutation,
} from '@/screening/operations/__generated__/APIsCreateFollowupResponseMutation.graphql';
import failedQuestionResponseQuery, {
  type APIsFailedQuestionResponseQuery,
} from '@/screening/operations/__generated__/APIsFailedQuestionResponseQuery.graphql';
import getAllfollowupResponsesQuery, {
  type APIsGetAllfollowupResponsesQuery,
} from '@/screening/operations/__generated__/APIsGetAllfollowupResponsesQuery.graphql';
import getAllPrevYesResponsesQuery, {
  type APIsgetAllPrevYesResponsesQuery,
} from '@/screening/operations/__generated__/APIsgetAllPrevYesResponsesQuery.graphql';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';

export const tooFew = () => showAlert('Error', 'Select at least one response');

async function loadInterview(id: string) {
  const { followupAssessment2 } = await fetchQuery<APIsAssessmentFollowupBaseQuery>(assessmentFollowupBaseQuery, {
    id,
  });
  if (!followupAssessment2?.followupLevel || !followupAssessment2.assessment) throw lost(requestTexts.unusable);
  const { assessment, followupLevel: level } = followupAssessment2;
  return { assessment, level };
}

/** What the parent has said before about the item of a level */
async function loadEarlier(followupId: string, assessmentId: string, level: Level) {
  const questionId = level.question?.id ?? '';
  const [{ followupResponses2 }, { mchatFailedQuestionsResponse }, yesList] = await Promise.all([
    fetchQuery<APIsGetAllfollowupResponsesQuery>(getAllfollowupResponsesQuery, { id: followupId, questionId }),
    fetchQuery<APIsFailedQuestionResponseQuery>(failedQuestionResponseQuery, { assessmentId, questionId }),
    questionsOf(level).some(asksForEarlierYes)
      ? fetchQuery<APIsgetAllPrevYesResponsesQuery>(getAllPrevYesResponsesQuery, {
          id: level.id,
          followupAssessment2Id: followupId,
        })
      : undefined,
  ]);
  return {
    questionId,
    levelId: level.id,
    firstAnswer: mchatFailedQuestionsResponse?.text,
    responses: followupResponses2?.flatMap(response => response ?? []) ?? [],
    yesList: yesList?.getPreviousLevelYesQuestions?.flatMap(question => question ?? []) ?? [],
  };
}

/** The interview, one level after the other. A level stays until the next one is there. */
export function useFollowup(followupId: string) {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const setMchatCompletedToday = useStoreActions(actions => actions.setMchatCompletedToday);
  const [acceptedId, setAcceptedId] = useState<string>();
  const interview = useChildData(() => loadInterview(followupId), {
    keys: [followupId],
    loader: acceptedId ? undefined : 'progress',
    onError: ({ message }) => acceptedId && showAlert('Error', message),
  });
  const { assessment, level } = interview.data ?? {};
  const earlier = useChildData(
    async () => (assessment && level ? loadEarlier(followupId, assessment.id, level) : undefined),
    { keys: [level?.id] },
  );
  const [given, setGiven] = useState<{ levelId?: string; answers: Answers }>({ answers: noAnswers });

  const answers = given.levelId === level?.id ? given.answers : noAnswers;
  const isAccepted = level !== undefined && level.id === acceptedId;

  const { press, busy } = usePress(async () => {
    if (!level || !assessment) return;
    const outcome = await sendMutation<APIsCreateFollowupResponseMutation>(createFollowupResponseMutation, {
      followupAssessment2Id: followupId,
      followupLevelId: level.id,
      followupResponses2: responsesOf(answers, level),
    });
    const answer = outcome.data?.createFollowupResponse2;
    if (!answer) {
      if (navigation.isFocused()) showAlert('Error', outcome.failure?.message ?? requestTexts.unusable);
      return;
    }
    setAcceptedId(level.id);
    if (answer.nextFollowupLevel) interview.reload();
    else if (navigation.isFocused()) {
      onNavigateToMchatFullReport({ navigation, assessmentId: assessment.id, setMchatCompletedToday });
    }
  });

  const submit = () => {
    if (!level) return;
    // Only the next level is missing.
    if (isAccepted) interview.reload();
    else if (isComplete(answers, level)) press();
    else {
      tooFew();
      if (earlier.failure) earlier.reload();
    }
  };

  const said = earlier.data;
  return {
    assessment,
    level,
    hasFailed: interview.failure !== undefined && !interview.data,
    reload: interview.reload,
    isBusy: busy || (isAccepted && !interview.failure),
    answers,
    setAnswers: (next: Answers) => setGiven({ levelId: level?.id, answers: next }),
    submit,
    /** Of this item and this level alone */
    firstAnswer: said?.questionId === level?.question?.id ? said?.firstAnswer : undefined,
    responses: said?.questionId === level?.question?.id ? (said?.responses ?? []) : [],
    yesList: said?.levelId === level?.id ? (said?.yesList ?? []) : [],
  };
}
