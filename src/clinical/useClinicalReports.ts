import trendReportQuery, {
  type APIsGetTrendReportQuery,
} from '@/clinical/operations/__generated__/APIsGetTrendReportQuery.graphql';
import type { ScreeningReport } from '@/components/screeningWindow';
import { showAlert } from '@/platform/alert';
import { getScreeningAvailabilityData } from '@/screening/screeningStartHelpers';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';
import { useOnReturn } from '@/store/useOnReturn';

async function load(id: string) {
  const [available, { clinicalDashboardAssessmentReport }] = await Promise.all([
    getScreeningAvailabilityData({ id }),
    fetchQuery<APIsGetTrendReportQuery>(trendReportQuery, { id }),
  ]);
  return { available, reports: (clinicalDashboardAssessmentReport ?? []) as ScreeningReport[] };
}

/** What the Screenings tab shows of the selected child */
export function useClinicalReports() {
  const reports = useChildData(load, {
    loader: 'progress',
    // Without a connection the page says so itself.
    onError: ({ message, fromService }) => fromService && showAlert(message),
  });
  useOnReturn(reports.reload);
  return reports;
}
