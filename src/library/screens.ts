import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ActivitiesTabNavigation } from '@/library/activities/ActivitiesTabNavigation';
export const ActivityDetails = ComingLater;
export const ActivitySheet = (_props: {
  activity: { readonly id: string };
  ageGroup?: string | null;
  open: boolean;
  onClose: () => void;
  eventName?: string;
}) => null;
export const ActViewAllBookmarks = ComingLater;
export const AllGuidanceTips = ComingLater;
export const ArticleNavigation = ComingLater;
export const FavActivitiesSec = ComingLater;
export const FavTipSec = ComingLater;
export const TipsHome = ComingLater;
