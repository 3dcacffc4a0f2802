/*
 * Shows an example report for the screening tool named in the route, filled with one fixed sample
 * instead of a child's data. The report screens are imported lazily, so only a matching tool loads
 * them.
 */
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import type { Assessment } from '@/reports/pieces/useAssessment';

const reports = () => import('@/reports/screens');
const SWYC = lazyScreen(() => reports().then(m => m.SWYC));
const MchatReport = lazyScreen(() => reports().then(m => m.MchatReport));
const AsqReport = lazyScreen(() => reports().then(m => m.AsqReport));

/** Of no child */
const sample = {
  id: 'sample',
  assessmentForm: 24,
  assessmentAgeGroup: '24',
  createdAt: '2021-01-01T12:00:00Z',
  riskScore: 2,
  riskLevel: 2,
} as Assessment;

/** What a report looks like. No door of the app leads here. */
export function DetailedResult({ route }: ScreenProps<ScreeningRoutes, 'DetailedResult'>) {
  // Missing parameters and unknown tools both end in the default branch and render nothing; the
  // names must match exactly, including case.
  switch (route.params?.screeningTool) {
    case 'SWYC':
      return <SWYC result={sample} />;
    case 'MCHAT':
      return <MchatReport assessment={sample} />;
    case 'ASQ':
      return <AsqReport assessment={sample} />;
    default:
      return null;
  }
}
