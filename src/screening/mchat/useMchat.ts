/*
 * Runs the autism screening from the first item to its report or interview. The screening names
 * its current question, which is loaded separately; each answer is then saved, and the reply names
 * the next one. When no next one is named, the result is fetched and its score decides where to
 * go. Answering and stepping back both go through `press` and throw when they fail, so failures
 * have one way out.
 */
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
import { noQuestions } from '@/screening/questions/noQuestions';
import { useStepPress } from '@/screening/questions/useStepPress';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { gone, lost, ServiceError } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/**
 * A missing question is thrown, so callers can rely on having an item.
 */
async function loadItem(id: string) {
  const { question } = await fetchQuery<APIsQuestionQuery>(questionsQuery, { id });
  if (!question) throw gone(noQuestions);
  return question;
}

/**
 * Item and mark are kept in one state, so a mark can't end up on another item.
 */
type Shown = {
  item: Awaited<ReturnType<typeof loadItem>>;
  /** The answer that is marked */
  chosen?: number | string | null;
};

/**
 * The screening holds only the id of its question, so the two requests have to run one after the
 * other.
 */
async function loadScreening(id: string) {
  const { assessment } = await fetchQuery<APIsScreeningDetailsQuery>(screeningDetailsQuery, { id });
  if (!assessment?.question) throw gone(noQuestions);
  const first: Shown = { item: await loadItem(assessment.question.id) };
  return { isFemale: assessment.child?.gender === Enums.Gender.FEMALE, first };
}

/**
 * A missing count becomes 0, which completedPercent shows as no progress.
 */
const loadCount = async () => (await fetchQuery<APIsQuestionCountQuery>(questionCountQuery)).questionCount ?? 0;

/**
 * One item after the other, each answer saved as it is given. The answered item stays until the next one is there: when
 * anything fails on the way, the same press does it again.
 */
export function useMchat(assessmentId = '') {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const setMchatCompletedToday = useStoreActions(actions => actions.setMchatCompletedToday);
  // `keys` ties the loaded screening to this id.
  const opened = useChildData(() => loadScreening(assessmentId), { keys: [assessmentId] });
  // Only the progress needs it.
  const count = useChildData(loadCount);
  // From the first answer on, nothing that arrives late takes the item from under the parent.
  const [reached, setReached] = useState<Shown>();
  // Nothing is shown before the screening has loaded; after that, the item reached wins over the
  // one it opened with.
  const shown = opened.data && (reached ?? opened.data.first);
  const [isDone, setDone] = useState(false);

  const { press, busy } = useStepPress(navigation);

  // Both directions use one mutation: `option` saves an answer, `isBack` asks for the former one.
  // `shown` is the item of the render in which the press began, so marking the answer first
  // doesn't change which question is saved.
  const save = async (input: { option: number } | { isBack: true }) => {
    const answered = { ...input, assessmentId, questionId: shown?.item.id };
    const outcome = await sendMutation<APIsCreateResponseMutation>(createResponseMutation, answered);
    if (outcome.failure) throw new ServiceError(outcome.failure);
    // A reply without its payload counts as a failure too, so nobody moves on from an answer that
    // wasn't confirmed.
    if (!outcome.data.createResponse) throw lost(requestTexts.unusable);
    return outcome.data.createResponse;
  };

  const answer = async (option: number) => {
    // Marks the answer before the request, so the press is visible while it is being saved.
    if (shown) setReached({ ...shown, chosen: option });
    const { nextQuestionId } = await save({ option });
    if (nextQuestionId) {
      // A count that failed earlier gets another try here, without holding up the questions.
      if (count.failure) count.reload();
      setReached({ item: await loadItem(nextQuestionId) });
      return;
    }
    // Set before the result is fetched, so the progress reads 100 while it loads.
    setDone(true);
    const { assessment } = await fetchQuery<APIsReportAssessmentQuery>(assessmentQuery, { id: assessmentId });
    if (!assessment) throw gone('There’s no result for this screening.');
    // A parent who has left the screen meanwhile gets no alert and isn't taken elsewhere.
    if (navigation.isFocused()) await finish(assessment);
  };

  const stepBack = async () => {
    const { response: former } = await save({ isBack: true });
    if (!former?.question) throw gone(noQuestions);
    // Loaded before any state changes: if this fails, the current item and the progress stay as
    // they are.
    const item = await loadItem(former.question.id);
    setDone(false);
    setReached({ item, chosen: former.text });
  };

  // Called only once the result is there. Scores outside the interview's range go straight to the
  // report.
  const finish = async (result: Result) => {
    if (!needsFollowup(result)) {
      onNavigateToMchatFullReport({ navigation, assessmentId, setMchatCompletedToday });
      return;
    }
    // Waits for "Begin", the only way out of the alert, so the interview isn't created before the
    // parent has read the offer.
    await new Promise<void>(resolve =>
      showAlert('MCHAT-R/F Required', followupOffer(result), [{ text: 'Begin', onPress: resolve }], {
        cancelable: false,
      }),
    );
    const outcome = await sendMutation<APIsCreateFollowupMutation>(createFollowupMutation, { assessmentId });
    if (outcome.failure) throw new ServiceError(outcome.failure);
    const followupId = outcome.data.createFollowupAssessment2?.followupAssessment2?.id;
    // The next screen is opened by this id, so it can't be entered without one.
    if (!followupId) throw lost(requestTexts.unusable);
    navigation.navigate('FollowupQuestion', { followupId });
  };

  return {
    isFemale: opened.data?.isFemale ?? false,
    shown,
    failure: opened.failure,
    reload: opened.reload,
    isSaving: busy,
    percent: completedPercent(isDone, shown?.item.position, count.data ?? 0),
    answer: (option: number) => press(() => answer(option)),
    stepBack: Number(shown?.item.position) > 0 ? () => press(stepBack) : undefined,
  };
}

/**
 * Counts the items before the current one: position 5 of 20 gives 25. Only `isDone` gives 100 for
 * sure, as the last item is still open while it is shown.
 */
function completedPercent(isDone: boolean, position: number | null | undefined, count: number): number {
  if (isDone) return 100;
  // Rounds down, so 1 of 3 gives 33; a count of 0 is never divided by.
  return count > 0 ? Math.trunc(((position ?? 0) * 100) / count) : 0;
}
