import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { InviteClinic } from '@/reports/InviteClinic';
export const AboutMCHAT = ComingLater;
export const AboutSWYC = ComingLater;
export const ASQCard = (_: { report: object; child: Partial<Child>; navigation: Navigation }) => null;
export const ASQFullReport = ComingLater;
export const EarlyIntervention = (_: { child: Partial<Child>; type: 'generic'; onClose: () => void }) => ComingLater();
export const MchatDetailedReportNav = ComingLater;
export const SwycDetailReportNav = ComingLater;
