import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { Layer } from '@/components/Layer';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { useHeldCards } from '@/milestones/checklist/settling';
import type { MilestoneUpdate } from '@/milestones/types';
import { Colors } from '@/theme/Colors';

const loadPage = () => import('@/milestones/detail/MilestoneDetail').then(m => m.MilestoneDetail);
const MilestoneDetail = lazyScreen(loadPage);

/** Ahead of the first press: in a browser the page's code takes the connection, which may be gone by then. */
export function fetchMilestonePage(): void {
  loadPage().catch(() => undefined);
}

type Props = {
  behaviourId: string;
  /** The status with which the page opens. */
  previousStatus?: number;
  onUpdateMilestoneData?: (update: MilestoneUpdate) => void;
  onClose: () => void;
};

/** The page of one milestone over the whole screen. It goes when another screen opens, which it would cover. */
export function MilestoneDetailModal({ onClose, ...detail }: Props) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  useHeldCards();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isFocused) close();
  }, [isFocused]);

  return (
    <Layer onBack={onClose} accessibilityLabel="Milestone">
      <View style={styles.page}>
        <MilestoneDetail navigation={navigation} onClose={onClose} {...detail} />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
