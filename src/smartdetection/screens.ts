/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { HomeSmartDetection } from '@/smartdetection/checklist/HomeSmartDetection';
export { SmartHighLightReel } from '@/smartdetection/reels/SmartHighLightReel';
export { SmartDetectionHome } from '@/smartdetection/SmartDetectionHome';
export { SmartDetectionInternalNavigation } from '@/smartdetection/SmartDetectionInternalNavigation';
