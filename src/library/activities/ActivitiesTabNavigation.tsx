import { Welcome } from '@/assets/Images';
import { ComingFeature } from '@/components/ComingFeature';

export function ActivitiesTabNavigation() {
  return (
    <ComingFeature
      picture={Welcome.TRACK_DEVELOPMENT}
      title="Activities"
      promises={[
        'Short games for your child’s age, with things you have at home.',
        'Filters by area and by the minutes that you have.',
        'Your favorites in one place.',
      ]}
    />
  );
}
