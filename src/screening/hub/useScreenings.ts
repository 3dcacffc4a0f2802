import { newestFirst } from '@/common/utils/lists';
import { openItem, type ScreeningReport } from '@/components/screeningWindow';
import { useAvailability } from '@/screening/hub/useAvailability';
import assessmentDataQuery, {
  type ScreeningAPIsGetAssessmentDataQuery,
} from '@/screening/operations/__generated__/ScreeningAPIsGetAssessmentDataQuery.graphql';
import trendReportQuery, {
  type ScreeningAPIsGetTrendReportQuery,
} from '@/screening/operations/__generated__/ScreeningAPIsGetTrendReportQuery.graphql';
import type { ScreeningAvailability } from '@/screening/screeningStartHelpers';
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
  /** Its place in the service's report */
  reportIndex: number;
  availability: keyof ScreeningAvailability;
};

/** What a tab of the hub shows of the selected child, loaded anew each time it comes to the front. */
export function useScreenings({ kind, statuses, reportIndex, availability }: Tool) {
  const readAvailability = useAvailability();

  const load = async (childId: string) => {
    const [available, { getChildAssessment }, { clinicalDashboardAssessmentReport: reports }] = await Promise.all([
      readAvailability(childId),
      fetchQuery<ScreeningAPIsGetAssessmentDataQuery>(assessmentDataQuery, { childId, kind }),
      fetchQuery<ScreeningAPIsGetTrendReportQuery>(trendReportQuery, { id: childId }),
    ]);
    const past = getChildAssessment?.flatMap(one => (one && statuses.includes(one.status ?? 0) ? one : [])) ?? [];
    return {
      isAvailable: available[availability] === true,
      window: openItem((reports as ScreeningReport[] | null)?.[reportIndex]),
      past: newestFirst(past),
    };
  };

  const screenings = useChildData(load, { loader: 'progress' });
  useOnReturn(screenings.reload);
  return screenings;
}
