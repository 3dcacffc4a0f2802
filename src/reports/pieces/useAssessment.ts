/*
 * Loads one screening by its id through the shared child data hook, which loads under that id as
 * its key.
 */
import assessmentQuery, {
  type APIsReportAssessmentQuery,
} from '@/screening/operations/__generated__/APIsReportAssessmentQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';

/**
 * Null is taken out of the type because the loader below throws instead of returning an empty
 * screening.
 */
export type Assessment = NonNullable<APIsReportAssessmentQuery['response']['assessment']>;

/** One screening with its scores, its child and who has answered it. */
export const useAssessment = (assessmentId: string) =>
  useChildData(
    async () => {
      const { assessment } = await fetchQuery<APIsReportAssessmentQuery>(assessmentQuery, { id: assessmentId });
      // An answer without a screening is turned into a failure, so that callers don't take it for
      // a report.
      if (!assessment) throw gone('This screening is no longer available.');
      return assessment;
    },
    { keys: [assessmentId] },
  );
