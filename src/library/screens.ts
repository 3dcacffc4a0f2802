import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ActivitiesTabNavigation } from '@/library/activities/ActivitiesTabNavigation';
export { ActViewAllBookmarks } from '@/library/activities/favorites/ActViewAllBookmarks';
export { ActivityDetails } from '@/library/activities/page/ActivityDetails';
export const AllGuidanceTips = ComingLater;
export const ArticleNavigation = ComingLater;
export const FavActivitiesSec = ComingLater;
export const FavTipSec = ComingLater;
export const TipsHome = ComingLater;
