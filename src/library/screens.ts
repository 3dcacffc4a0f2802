/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ActivitiesTabNavigation } from '@/library/activities/ActivitiesTabNavigation';
export { ActViewAllBookmarks } from '@/library/activities/favorites/ActViewAllBookmarks';
export { ActivityDetails } from '@/library/activities/page/ActivityDetails';
export { ArticleNavigation } from '@/library/articles/ArticleNavigation';
export { ActivitySheet } from '@/library/cards/ActivitySheet';
export { CardHeader } from '@/library/cards/CardHeader';
export { FallBackComponent } from '@/library/cards/FallBackComponent';
export { FavActivitiesSec } from '@/library/cards/FavActivitiesSec';
export { ReadFullText } from '@/library/cards/ReadFullText';
export { WithCardActivity } from '@/library/cards/WithCardActivity';
export { AllGuidanceTips } from '@/library/tips/AllGuidanceTips';
export { FavTipSec } from '@/library/tips/FavTipSec';
export { TipsHome } from '@/library/tips/TipsHome';
