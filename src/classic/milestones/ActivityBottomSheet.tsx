/*
 * Shows one activity in a sheet that is open for as long as this component is mounted, so the
 * parent closes it by no longer rendering it when `onClose` is called.
 */
import { lazyScreen } from '@/components/navigation/lazyScreen';
import type { CardActivity } from '@/library/cards/cardActivity';

const ActivitySheet = lazyScreen(
  () => import('@/library/screens').then(m => m.ActivitySheet),
  () => null,
);

type Props = {
  activity: CardActivity & { readonly ageBracket?: { readonly ageGroup?: string | null } | null };
  onClose: () => void;
};

/** An activity that helps towards a milestone, over the milestone's page. */
export const ActivityBottomSheet = ({ activity, onClose }: Props) => (
  <ActivitySheet
    open
    activity={activity}
    ageGroup={activity.ageBracket?.ageGroup}
    onClose={onClose}
    eventName="Activities: Home screen Checklist Checked"
  />
);
