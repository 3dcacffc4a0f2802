import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressLoader } from '@/components/layer/ProgressLoader';
import { type OpenLayer, openLayers } from '@/platform/layerTurns';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** Whether the child's record must not be seen or touched until the parent has unlocked it. */
export const IsRecordCovered = createContext(false);

export function RecordCover() {
  return use(IsRecordCovered) ? <View style={styles.cover} /> : null;
}

/**
 * Drawn last by the app and by everything above its screens: the overlay over whatever is on top while a request is
 * under way, and nothing readable while the record is locked.
 */
export function Covers({ layer }: { layer?: OpenLayer }) {
  const isOnTop = openLayers.useValue(all => all.at(-1) === layer);
  const showProgressLoader = useStoreState(state => state.showProgressLoader);
  return (
    <>
      {showProgressLoader && isOnTop && <ProgressLoader />}
      <RecordCover />
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: Colors.loaderBg },
});
