/*
 * Shows `ComingLater` whatever the caller passes; each prop is optional, so the component can also
 * be rendered with none of them.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { ComingLater } from '@/app/ComingLater';
import type { MilestoneUpdate } from '@/milestones/types';

type Props = {
  navigation?: NavigationProp<ParamListBase>;
  behaviourId?: string;
  previousStatus?: number;
  onUpdateMilestoneData?: (update: MilestoneUpdate) => void;
  onClose?: () => void;
};

export function MilestoneDetail(_: Props) {
  return <ComingLater />;
}
