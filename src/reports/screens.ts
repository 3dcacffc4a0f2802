import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import type { Child } from '@/common/types';
import { ComingLater } from '@/components/ComingLater';
import { useWayBack } from '@/components/navigation/useWayBack';

type Report = { navigation: Navigation<ScreeningRoutes>; route: { params?: { fromClinical?: boolean } } };

/** Not into the finished questionnaire below it, but to the screenings or to where it was opened. */
function useWayToScreenings({ navigation, route }: Report, screen: number) {
  const leave = () => navigation.navigate('Screenings', { screen }, { pop: true });
  useWayBack(route.params?.fromClinical ? undefined : leave);
}

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { InviteClinic } from '@/reports/InviteClinic';
export const AboutMCHAT = ComingLater;
export const AboutSWYC = ComingLater;
export const ASQCard = (_: { report: object; child: Partial<Child>; navigation: Navigation }) => null;
export const ASQFullReport = ComingLater;
export const EarlyIntervention = (_: { child: Partial<Child>; type: 'generic'; onClose: () => void }) => ComingLater();

export function MchatDetailedReportNav(report: Report) {
  useWayToScreenings(report, Enums.AssessmentOptions.AUTISM);
  return ComingLater();
}

export function SwycDetailReportNav(report: Report) {
  useWayToScreenings(report, Enums.AssessmentOptions.DEVELOPMENT);
  return ComingLater();
}
