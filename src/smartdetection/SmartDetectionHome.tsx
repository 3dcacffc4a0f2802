import { OnBoardingImages } from '@/assets/Images';
import { ComingFeature } from '@/components/ComingFeature';

export function SmartDetectionHome() {
  return (
    <ComingFeature
      picture={OnBoardingImages.ONBOARDING_SMART_DETECTION}
      title="Smart Detection"
      promises={[
        'A new idea every week for what to film.',
        'Milestones found in your short videos.',
        'Nothing counts until you have said yes to it.',
      ]}
    />
  );
}
