/** The pages that the home opens. They are loaded when the first of them is wanted, not with the signed-in start. */
export { ClinicalTeamDetail } from '@/home/pages/ClinicalTeamDetail';
export { Guidance } from '@/home/pages/Guidance';
export { HomeGetStartedMedia } from '@/home/pages/HomeGetStartedMedia';
export { HomeScreenInternalNavigation } from '@/home/pages/HomeScreenInternalNavigation';
