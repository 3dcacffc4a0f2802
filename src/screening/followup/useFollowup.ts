/*
 * Runs the follow-up interview level by level for a screen that shows one level at a time. The
 * current level is fetched, the parent's earlier statements about the same item are loaded beside
 * it, and the ticks are kept in state under the level's id. Submitting sends the whole level in
 * one mutation. The reply then leads either to a reload that brings the next level or, when there
 * is none, to the full report. The id of the last accepted level ties these steps together, so
 * that a level already taken by the server is not sent again.
 */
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
import { noQuestions } from '@/screening/questions/noQuestions';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';

export const tooFew = () => showAlert('Error', 'Select at least one response');

/**
 * A reply without a level or without its assessment is thrown as gone, so callers get both or a
 * failure and never half an interview.
 */
async function loadInterview(id: string) {
  const { followupAssessment2 } = await fetchQuery<APIsAssessmentFollowupBaseQuery>(assessmentFollowupBaseQuery, {
    id,
  });
  if (!followupAssessment2?.followupLevel || !followupAssessment2.assessment) throw gone(noQuestions);
  const { assessment, followupLevel: level } = followupAssessment2;
  return { assessment, level };
}

/** Something that the parent has said before, loaded by itself and given out only for what it was asked for. */
function useEarlier<Said>(id: string | undefined, load: (id: string) => Promise<Said>) {
  // The id is stored with what was loaded for it, and the load is skipped while there is no id.
  const { data, failure, reload } = useChildData(async () => id && { id, said: await load(id) }, { keys: [id] });
  // Data still held for a former id is withheld here. If the id goes from A to B while A's data is
  // present, said is undefined until B's has come.
  return { said: data && data.id === id ? data.said : undefined, failure, reload };
}

/** What the parent has said about the item of a level: at first, on its former levels, and with a yes a moment ago. */
function useEarlierAnswers(followupId: string, assessmentId = '', level?: Level) {
  const questionId = level?.question?.id ?? '';
  const first = useEarlier(questionId, async () => {
    const variables = { assessmentId, questionId };
    const answer = await fetchQuery<APIsFailedQuestionResponseQuery>(failedQuestionResponseQuery, variables);
    return answer.mchatFailedQuestionsResponse?.text;
  });
  // Keyed by the level and not by the question, so it is fetched anew when the next level asks
  // about the same item.
  const former = useEarlier(level?.id, async () => {
    const variables = { id: followupId, questionId };
    const answer = await fetchQuery<APIsGetAllfollowupResponsesQuery>(getAllfollowupResponsesQuery, variables);
    return answer.followupResponses2?.flatMap(response => response ?? []) ?? [];
  });
  const hasChoice = level !== undefined && questionsOf(level).some(asksForEarlierYes);
  // Without a question that asks for an earlier yes the id is undefined, so nothing is requested.
  const choice = useEarlier(hasChoice ? level.id : undefined, async id => {
    const variables = { id, followupAssessment2Id: followupId };
    const answer = await fetchQuery<APIsgetAllPrevYesResponsesQuery>(getAllPrevYesResponsesQuery, variables);
    const questions = answer.getPreviousLevelYesQuestions?.flatMap(question => question ?? []) ?? [];
    // An empty list would leave a choice that can't be made, and isComplete would hold the parent
    // back for good. Thrown, it surfaces as the failure of the choice.
    if (questions.length === 0) throw gone('There are no earlier answers to choose from.');
    return questions;
  });
  // Stays true while the choice is loading and after it has failed, which keeps isReady false in
  // both cases.
  return { first, former, choice, lacksChoice: hasChoice && !choice.said };
}

/** The interview, one level after the other. A level stays until the next one is there. */
export function useFollowup(followupId: string) {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const setMchatCompletedToday = useStoreActions(actions => actions.setMchatCompletedToday);
  // The level the server took last. It matches the shown level only between the acceptance and the
  // arrival of the next one.
  const [acceptedId, setAcceptedId] = useState<string>();
  const interview = useChildData(() => loadInterview(followupId), {
    keys: [followupId],
    // Before the first acceptance a failed load is told through failure alone. Afterwards a level
    // is already on the screen, so an alert is needed as well.
    onError: ({ message }) => acceptedId && showAlert('Error', message),
  });
  const { assessment, level } = interview.data ?? {};
  const { lacksChoice, ...earlier } = useEarlierAnswers(followupId, assessment?.id, level);
  const [given, setGiven] = useState<{ levelId?: string; answers: Answers }>({ answers: noAnswers });

  // Ticks count only for the level they were made on. Those stored under level A are dropped by
  // this comparison as soon as level B is shown, without any reset.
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
    // Covers both a failed request and a reply without the expected part. The ticks stay, and as
    // acceptedId is not set, submitting sends the level again.
    if (!answer) {
      if (navigation.isFocused()) showAlert('Error', outcome.failure?.message ?? requestTexts.unusable);
      return;
    }
    // Set before the reload: should that fail, the next submit finds isAccepted true and fetches
    // again instead of sending the same answers twice.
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
    else tooFew();
  };

  return {
    assessment,
    level,
    failure: interview.failure,
    reload: interview.reload,
    isBusy: busy || (isAccepted && !interview.failure),
    /** Until then there is nothing that could be sent. */
    isReady: level !== undefined && !lacksChoice,
    answers,
    // Filed under the level that is shown at this moment, which is what the comparison for answers
    // relies on.
    setAnswers: (next: Answers) => setGiven({ levelId: level?.id, answers: next }),
    submit,
    earlier,
  };
}
