/*
 * Loads the answers of one section, narrows them to the flagged ones and picks the view that fits
 * the section. Developmental and parent sections are drawn from the answers alone. For the others
 * the questions are loaded as well and joined with the flagged answers. Until the data is there, a
 * waiting view stands in its place and can retry.
 */
import { View } from 'react-native';

import { Enums } from '@/common/Enums';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { filterFailedFamOrEmoQuestion, flaggedAnswers } from '@/reports/swyc/flaggedAnswers';
import { DevSectionResponse, FamilySectionResponse, ParentSectionResponse } from '@/reports/swyc/SectionResponses';
import querySWYCQuestions, {
  type APIsAssessmentQuery,
} from '@/screening/operations/__generated__/APIsAssessmentQuery.graphql';
import responseSectionQuery, {
  type APIsAssessmentSwycResponseQuery,
} from '@/screening/operations/__generated__/APIsAssessmentSwycResponseQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

const { DEVELOPMENTAL, PARENTS } = Enums.SWYCSection;

type Props = { assessmentId: string; section: number };

/** The answers of a flagged section that a parent should bring up. */
export function SectionAnswers({ assessmentId, section }: Props) {
  // Saves the second request for the two sections whose views don't use the questions.
  const hasQuestions = section !== DEVELOPMENTAL && section !== PARENTS;
  const { data, failure, reload } = useChildData(
    async () => {
      // Both requests run side by side, and if either fails the whole load fails, so answers are
      // not shown without the questions they belong to.
      const [{ getAllResponse }, asked] = await Promise.all([
        fetchQuery<APIsAssessmentSwycResponseQuery>(responseSectionQuery, { assessmentId, sectionId: section }),
        hasQuestions
          ? fetchQuery<APIsAssessmentQuery>(querySWYCQuestions, { id: assessmentId, swycSection: section })
          : undefined,
      ]);
      // Null entries become empty arrays, which flatMap drops: an answer, null and another answer
      // leave two. A missing list ends up as an empty one.
      const answers = flaggedAnswers(section, getAllResponse?.flatMap(answer => answer ?? []) ?? []);
      const questions = asked?.questions?.flatMap(question => question ?? []) ?? [];
      // Without loaded questions this works on an empty list; the views for those sections read
      // only the answers.
      return { answers, questions: filterFailedFamOrEmoQuestion(questions, answers) };
    },
    { keys: [assessmentId, section] },
  );

  return (
    <View style={reportStyle.flagged}>
      <DefaultText style={reportStyle.nameAgeTitle}>Responses To Discuss with pediatrician</DefaultText>
      {!data && <LoadWaiting what="the answers" failure={failure} onRetry={reload} />}
      {data &&
        (section === DEVELOPMENTAL ? (
          <DevSectionResponse failedDevQuestions={data.answers} />
        ) : section === PARENTS ? (
          <ParentSectionResponse failedParentQuestions={data.answers} />
        ) : (
          <FamilySectionResponse filterFailedFamOrEmoQuestion={data.questions} />
        ))}
    </View>
  );
}
