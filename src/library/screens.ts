import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ActivitiesTabNavigation } from '@/library/activities/ActivitiesTabNavigation';
export const ActivityDetails = ComingLater;
export const ActViewAllBookmarks = ComingLater;
export { AllGuidanceTips } from '@/library/tips/AllGuidanceTips';
export { ArticleNavigation } from '@/library/articles/ArticleNavigation';
export { FavActivitiesSec } from '@/library/cards/FavActivitiesSec';
export { FavTipSec } from '@/library/tips/FavTipSec';
export { TipsHome } from '@/library/tips/TipsHome';
export { ActivitySheet } from '@/library/cards/ActivitySheet';
export { ReadFullText } from '@/library/cards/ReadFullText';
