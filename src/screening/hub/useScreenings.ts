import type { GraphQLTaggedNode } from 'relay-runtime';

import type { APIsGetTrendReportQuery } from '@/clinical/operations/__generated__/APIsGetTrendReportQuery.graphql';
import { newestFirst } from '@/common/utils/lists';
import type { ScreeningAvailability } from '@/components/screening/screeningStartHelpers';
import { openItem, type ScreeningReport } from '@/components/screening/screeningWindow';
import { useAvailability } from '@/components/screening/useAvailability';
import assessmentDataQuery, {
  type ScreeningAPIsGetAssessmentDataQuery,
} from '@/screening/operations/__generated__/ScreeningAPIsGetAssessmentDataQuery.graphql';
import type { ScreeningAPIsGetTrendReportQuery } from '@/screening/operations/__generated__/ScreeningAPIsGetTrendReportQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';
import { useOnReturn } from '@/store/useOnReturn';

export type PastScreening = NonNullable<
  NonNullable<ScreeningAPIsGetAssessmentDataQuery['response']['getChildAssessment']>[number]
>;

type Tool = {
  /** `Enums.AssessmentKind` */
  kind: number;
  /** Past screenings have one of these, see `Enums.AssessmentStatus`. */
  statuses: readonly number[];
  /** For the service's report */
  trendReportQuery: GraphQLTaggedNode;
  /** Its place in the report */
  reportIndex: number;
  availability: keyof ScreeningAvailability;
};

/**
 * What a tab of the hub shows of the selected child, loaded anew each time it comes to the front. What was found, what
 * can be taken now and when the next one can be don't wait for each other.
 */
export function useScreenings({ kind, statuses, trendReportQuery, reportIndex, availability }: Tool) {
  const readAvailability = useAvailability();

  const past = useChildData(
    async childId => {
      const { getChildAssessment } = await fetchQuery<ScreeningAPIsGetAssessmentDataQuery>(assessmentDataQuery, {
        childId,
        kind,
      });
      return newestFirst(
        getChildAssessment?.flatMap(one => (one && statuses.includes(one.status ?? 0) ? one : [])) ?? [],
      );
    },
    { loader: 'progress' },
  );
  const available = useChildData(async childId => (await readAvailability(childId))[availability] === true);
  const windows = useChildData(async id => {
    const answer = await fetchQuery<ScreeningAPIsGetTrendReportQuery | APIsGetTrendReportQuery>(trendReportQuery, {
      id,
    });
    const reports = answer.clinicalDashboardAssessmentReport as ScreeningReport[] | null;
    return { open: openItem(reports?.[reportIndex]) };
  });

  const reload = () => [past, available, windows].forEach(part => part.reload());
  useOnReturn(reload);
  return { past, available, windows, reload };
}
