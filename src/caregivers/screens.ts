import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export const CaregiversHome = ComingLater;
export const CaregiversNavigation = ComingLater;
export const Notifications = ComingLater;
export const DataReleaseConsent = ComingLater;
