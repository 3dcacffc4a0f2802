import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { recordSessionEvent } from '@/platform/sessionRecording';
import querySWYCQuestions, {
  type APIsAssessmentQuery,
} from '@/screening/operations/__generated__/APIsAssessmentQuery.graphql';
import swycSectionQuery, {
  type APIsAssessmentSectionQuery,
} from '@/screening/operations/__generated__/APIsAssessmentSectionQuery.graphql';
import screeningDetailsQuery, {
  type APIsScreeningDetailsQuery,
} from '@/screening/operations/__generated__/APIsScreeningDetailsQuery.graphql';
import submitSectionMutation, {
  type SWYCQuestionsMutation,
} from '@/screening/operations/__generated__/SWYCQuestionsMutation.graphql';
import { noQuestions } from '@/screening/questions/noQuestions';
import { useStepPress } from '@/screening/questions/useStepPress';
import { fetchAnswers, forgetDraft, forgetStoredPages, keepDraft, readDraft } from '@/screening/swyc/drafts';
import { answersIn, inputsOf, type Page, type Question, savedPage, storedAnswersIn } from '@/screening/swyc/page';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { gone, lost, ServiceError } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

type Screening = {
  months?: string | number | null;
  section: number;
  questions: readonly Question[];
  page: Page;
  /** What the service may have for this page, see `Draft` */
  replaces: readonly string[];
  /** The way back begins with the second page, wherever the first one stands in the form. */
  hasMoved?: boolean;
};

/**
 * The developmental screening, page by page. The answered page stays until the next one is there whole: when anything
 * fails on the way, the same press does it again.
 */
export function useSwyc({ newAssesId = '', assessmentId = newAssesId, isTodo }: ScreeningRoutes['SWYCQuestions']) {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const sequence = useStoreState(state => state.swyc.swycSequence);
  const updateSywcSequence = useStoreActions(actions => actions.swyc.updateSywcSequence);
  const setSwycCompletedToday = useStoreActions(actions => actions.setSwycCompletedToday);
  const childId = useStoreState(state => state.child.id) ?? '';
  const draftOf = (section: number) => ({ childId, assessmentId: newAssesId, section });
  const submitted = useRef(new Map<number, Page>());
  useEffect(() => () => void forgetStoredPages(), []);

  const loadSection = async (section: number) => {
    // What was written on this phone needs no answer of the service, which could be late, refused or empty.
    const draft = await readDraft(draftOf(section));
    const before = submitted.current.get(section);
    const written = draft ?? before;
    const [{ questions }, answers, revised] = await Promise.all([
      fetchQuery<APIsAssessmentQuery>(querySWYCQuestions, { id: newAssesId, swycSection: section }),
      written ? [] : fetchAnswers(newAssesId, section),
      written || assessmentId === newAssesId ? [] : fetchAnswers(assessmentId, section),
    ]);
    const asked = questions?.flatMap(question => question ?? []) ?? [];
    if (asked.length === 0) throw gone(noQuestions);
    // A screening that revises an earlier one begins with the answers of that one.
    const page = written ?? savedPage(section, asked, answers.length > 0 ? answers : revised);
    const replaces = draft?.replaces ?? [before ? answersIn(before) : storedAnswersIn(answers)];
    return { section, questions: asked, page, replaces };
  };

  const open = async (): Promise<Screening> => {
    const { assessment } = await fetchQuery<APIsScreeningDetailsQuery>(screeningDetailsQuery, { id: newAssesId });
    if (!assessment?.swycSection) throw gone(noQuestions);
    return { months: assessment.assessmentAgeGroup, ...(await loadSection(assessment.swycSection)) };
  };
  const opened = useChildData(open, { keys: [newAssesId] });

  // Only the progress and the way back need it.
  const order = useChildData(
    async () => {
      const { allSection } = await fetchQuery<APIsAssessmentSectionQuery>(swycSectionQuery, { id: newAssesId });
      if (allSection?.length) updateSywcSequence(allSection);
    },
    { keys: [newAssesId] },
  );

  // From the first tap on, nothing that arrives late takes the page from under the parent.
  const [shown, setShown] = useState<Screening>();
  const screening = opened.data && (shown ?? opened.data);

  // Nothing covers the page meanwhile: who doesn't want to wait can leave, and finds it as it was.
  const { press, busy } = useStepPress(navigation);

  const show = async (section: number) => {
    if (order.failure) order.reload();
    const next = await loadSection(section);
    setShown({ months: screening?.months, hasMoved: true, ...next });
  };

  const submit = async () => {
    if (!screening) return;
    const { section, questions, page } = screening;
    const sent = answersIn(page);
    const replaces = screening.replaces.filter(answers => answers !== sent);
    const input = { assessmentId: newAssesId, swycSection: section, inputs: inputsOf(questions, page) };
    await keepDraft(draftOf(section), page, { replaces, isSent: true });
    const outcome = await sendMutation<SWYCQuestionsMutation>(submitSectionMutation, input);
    const answer = outcome.data?.createResponse;
    if (!answer) {
      setShown({ ...screening, replaces: [...replaces, sent] });
      throw outcome.failure ? new ServiceError(outcome.failure) : lost(requestTexts.unusable);
    }
    submitted.current.set(section, page);
    void forgetDraft(draftOf(section));
    const next = answer.nextAreaOrSection;
    if (next) await show(next);
    else finish();
  };

  const finish = () => {
    recordSessionEvent('SWYC screening taken!!');
    analyticsClient.track('SWYC screening end', { type: 'Click' });
    if (navigation.isFocused()) navigation.navigate('SWYCFullReport', { assessmentId: newAssesId, isTodo });
    setSwycCompletedToday(true);
  };

  const position = screening?.hasMoved ? sequence.indexOf(screening.section) : 0;
  return {
    screening,
    failure: opened.failure,
    reload: opened.reload,
    isSaving: busy,
    sequence,
    setPage: (page: Page) => {
      if (!screening) return;
      setShown({ ...screening, page });
      const { section, replaces } = screening;
      const isStored = replaces.every(answers => answers === answersIn(page));
      void (isStored ? forgetDraft(draftOf(section)) : keepDraft(draftOf(section), page, { replaces }));
    },
    submit: () => press(submit),
    stepBack: position > 0 ? () => press(() => show(sequence[position - 1])) : undefined,
  };
}
