/*
 * Lays the milestone page over the screen and closes it by the same callback for the way back, for
 * the page's own controls and for a loss of focus.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from '@/common/routes';
import { Layer } from '@/components/layer/Layer';
import { useHeldCards } from '@/milestones/checklist/settling';
import { MilestoneDetail } from '@/milestones/detail/MilestoneDetail';
import { AboveSystemBar } from '@/platform/edges';

type Props = { behaviourId: string; onClose: () => void };

/** The page of one milestone over the whole screen. It goes when another screen opens, which it would cover. */
export function MilestoneDetailModal({ behaviourId, onClose }: Props) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  useHeldCards();
  // Always calls the latest onClose, so the effect can depend on the focus alone and doesn't run
  // again for each new callback.
  const close = useEffectEvent(onClose);
  // Also runs on mounting, so a page mounted on a screen without the focus closes at once.
  useEffect(() => {
    if (!isFocused) close();
  }, [isFocused]);

  return (
    <Layer onBack={onClose} accessibilityLabel="Milestone">
      <AboveSystemBar>
        <MilestoneDetail navigation={navigation} behaviourId={behaviourId} onClose={onClose} />
      </AboveSystemBar>
    </Layer>
  );
}
