/*
 * Shows a fixed placeholder for the journal: a picture, a title and two promises, without props,
 * state or loading.
 */
import { ImagesFile } from '@/assets/Images';
import { ComingFeature } from '@/components/ComingFeature';

export function JournalTimeline() {
  return (
    <ComingFeature
      picture={ImagesFile.General.EMPTYSTATEJOURNAL}
      title="Journal"
      promises={[
        'Notes with photos and videos, in the order of the days.',
        'What you want to ask the doctor, marked for the next visit.',
      ]}
    />
  );
}
