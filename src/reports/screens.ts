/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { AboutMCHAT, AboutSWYC } from '@/reports/about/AboutScreenings';
export { ReadMoreFullText } from '@/reports/about/ReadMoreFullText';
export { ASQCard } from '@/reports/asq/ASQCard';
export { ASQFullReport, AsqReport } from '@/reports/asq/ASQFullReport';
export { GeneralFAQs } from '@/reports/faq/GeneralFAQs';
export { MchatReport } from '@/reports/mchat/MCHATFullReport';
export { MchatDetailedReportNav, SwycDetailReportNav } from '@/reports/nav/DetailedReports';
export { EarlyIntervention } from '@/reports/nextSteps/EarlyIntervention';
export { InviteClinic } from '@/reports/nextSteps/InviteClinic';
export { NextSteps } from '@/reports/nextSteps/NextSteps';
export { WithAssessment } from '@/reports/pieces/WithAssessment';
export { SWYC } from '@/reports/swyc/SWYC';
export { SectionRows } from '@/reports/swyc/SectionRows';
