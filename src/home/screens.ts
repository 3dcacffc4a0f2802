import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of the home. It is loaded as one piece, with the signed-in start. */
export { DashborardTabNavigation } from '@/home/tabs/DashborardTabNavigation';
export { HomeScreenInternalNavigation } from '@/home/pages/HomeScreenInternalNavigation';
export const HomeGetStartedMedia = ComingLater;
export const ClinicalTeamDetail = ComingLater;
export const Guidance = ComingLater;
