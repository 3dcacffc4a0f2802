import { Welcome } from '@/assets/Images';
import { ComingFeature } from '@/components/ComingFeature';

export function ClinicalDashBoard() {
  return (
    <ComingFeature
      picture={Welcome.KNOW_WHAT}
      title="Screenings"
      promises={[
        'The questionnaires that pediatricians use, when your child is due for them.',
        'Results in plain words, with the next steps.',
        'Reports to take along to the doctor.',
      ]}
    />
  );
}
