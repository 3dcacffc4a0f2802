/*
 * Loads the screening reports of the selected child together with what may start now.
 * `useWithAvailability` calls `load` with the child's id, and `useOnReturn` gets the combined
 * `reload`, which renews both halves and not just the reports.
 */
import trendReportQuery, {
  type APIsGetTrendReportQuery,
} from '@/clinical/operations/__generated__/APIsGetTrendReportQuery.graphql';
import { useWithAvailability } from '@/clinical/useWithAvailability';
import type { ScreeningReport } from '@/components/screening/screeningWindow';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { useOnReturn } from '@/store/useOnReturn';

async function load(id: string) {
  // A null answer becomes an empty list, so callers can go through the reports without a check.
  // The cast is not verified at run time.
  const { clinicalDashboardAssessmentReport } = await fetchQuery<APIsGetTrendReportQuery>(trendReportQuery, { id });
  return (clinicalDashboardAssessmentReport ?? []) as ScreeningReport[];
}

/** What the Screenings tab shows of the selected child */
export function useClinicalReports() {
  const reports = useWithAvailability(load, {
    loader: 'progress',
    // Without a connection the page says so itself.
    onError: ({ message, fromService }) => fromService && showAlert(message),
  });
  useOnReturn(reports.reload);
  return reports;
}
