import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alert';
import { recordSessionEvent } from '@/platform/sessionRecording';
import querySWYCQuestions, {
  type APIsAssessmentQuery,
} from '@/screening/operations/__generated__/APIsAssessmentQuery.graphql';
import swycSectionQuery, {
  type APIsAssessmentSectionQuery,
} from '@/screening/operations/__generated__/APIsAssessmentSectionQuery.graphql';
import responseSectionQuery, {
  type APIsAssessmentSwycResponseQuery,
} from '@/screening/operations/__generated__/APIsAssessmentSwycResponseQuery.graphql';
import screeningDetailsQuery, {
  type APIsScreeningDetailsQuery,
} from '@/screening/operations/__generated__/APIsScreeningDetailsQuery.graphql';
import submitSectionMutation, {
  type SWYCQuestionsMutation,
} from '@/screening/operations/__generated__/SWYCQuestionsMutation.graphql';
import { inputsOf, type Page, savedPage } from '@/screening/swyc/page';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { keptRecords } from '@/services/keptRecords';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';

/** What the parent had filled in before they left the page, or the app was closed */
const drafts = keptRecords<Page>('unsentPage');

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
  const draftOf = (section: number) => ({ childId, id: `${newAssesId}/${section}` });
  const submitted = useRef(new Set<number>());

  const loadSection = async (section: number) => {
    // A screening that revises an earlier one begins with the answers of that one.
    const answered = submitted.current.has(section) ? newAssesId : assessmentId;
    const [{ questions }, { getAllResponse }, draft] = await Promise.all([
      fetchQuery<APIsAssessmentQuery>(querySWYCQuestions, { id: newAssesId, swycSection: section }),
      fetchQuery<APIsAssessmentSwycResponseQuery>(responseSectionQuery, { assessmentId: answered, sectionId: section }),
      drafts.read(draftOf(section)),
    ]);
    const asked = questions?.flatMap(question => question ?? []) ?? [];
    if (asked.length === 0) throw lost(requestTexts.unusable);
    return { section, questions: asked, page: draft ?? savedPage(section, asked, getAllResponse) };
  };

  const load = async () => {
    const [{ allSection }, { assessment }] = await Promise.all([
      fetchQuery<APIsAssessmentSectionQuery>(swycSectionQuery, { id: newAssesId }),
      fetchQuery<APIsScreeningDetailsQuery>(screeningDetailsQuery, { id: newAssesId }),
    ]);
    if (!assessment?.swycSection) throw lost(requestTexts.unusable);
    // Not the former form's: the way back would lead through sections that this one doesn't have.
    updateSywcSequence(allSection ?? []);
    return { months: assessment.assessmentAgeGroup, position: 0, ...(await loadSection(assessment.swycSection)) };
  };

  const { data, failure, reload, setData } = useChildData(load, { keys: [newAssesId], loader: 'progress' });

  // Nothing covers the page meanwhile: who doesn't want to wait can leave, and finds it as it was.
  const { press, busy } = usePress(async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      if (navigation.isFocused()) showAlert('Error', (error as Error).message);
    }
  });

  const show = async (section: number, position: number) => {
    const next = await loadSection(section);
    setData(former => ({ ...former, ...next, position }));
  };

  const submit = async () => {
    if (!data) return;
    const { section, questions, page } = data;
    const input = { assessmentId: newAssesId, swycSection: section, inputs: inputsOf(questions, page) };
    const outcome = await sendMutation<SWYCQuestionsMutation>(submitSectionMutation, input);
    if (outcome.failure) throw new Error(outcome.failure.message);
    if (!outcome.data.createResponse) throw lost(requestTexts.unusable);
    submitted.current.add(section);
    void drafts.remove(draftOf(section));
    const next = outcome.data.createResponse.nextAreaOrSection;
    if (next) await show(next, sequence.indexOf(next));
    else finish();
  };

  const finish = () => {
    recordSessionEvent('SWYC screening taken!!');
    analyticsClient.track('SWYC screening end', { type: 'Click' });
    if (navigation.isFocused()) navigation.navigate('SWYCFullReport', { assessmentId: newAssesId, isTodo });
    setSwycCompletedToday(true);
  };

  const position = data?.position ?? 0;
  return {
    screening: data,
    hasFailed: failure !== undefined && !data,
    reload,
    isSaving: busy,
    sequence,
    setPage: (page: Page) => {
      if (!data) return;
      setData(former => ({ ...former, page }));
      void drafts.write(draftOf(data.section), page);
    },
    submit: () => press(submit),
    stepBack: position > 0 ? () => press(() => show(sequence[position - 1], position - 1)) : undefined,
  };
}
