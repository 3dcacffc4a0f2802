/** What the rest of the app opens of the classic screens. No build loads it but one that shows them. */
export { ClinicalDashBoard } from '@/classic/clinical/ClinicalDashBoard';
export { ClinicalDashBoardInternalNavigation } from '@/classic/clinical/ClinicalDashBoardInternalNavigation';
export { MilestoneCarousel } from '@/classic/clinical/MilestoneCarousel';
export { Dashboard } from '@/classic/home/Dashboard';
export { ActivityBottomSheet } from '@/classic/milestones/ActivityBottomSheet';
export { MilestoneCategories } from '@/classic/milestones/MilestoneCategories';
export { MilestoneSheet } from '@/classic/milestones/MilestoneSheet';
export { UncheckReasonModal } from '@/classic/milestones/UncheckReasonModal';
export { MchatFullReportTabNav, SwycFullReportTabNav } from '@/classic/reports/ClassicReports';
export { DetailedResult } from '@/classic/reports/DetailedResult';
export { PreviousResults } from '@/classic/screenings/PreviousResults';
export { PreviousResultsDevelopment } from '@/classic/screenings/PreviousResultsDevelopment';
export { ScreeningsTabNavigation } from '@/classic/screenings/ScreeningsTabNavigation';
