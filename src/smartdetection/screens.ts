import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { SmartDetectionHome } from '@/smartdetection/SmartDetectionHome';
export const SmartDetectionInternalNavigation = ComingLater;
export const SmartHighLightReel = () => null;
