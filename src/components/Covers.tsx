import { createContext, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createShared } from '@/common/createShared';
import { ProgressLoader } from '@/components/ProgressLoader';
import { useTouchPause } from '@/platform/useTouchPause';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** Whether the child's record must not be seen or touched until the parent has unlocked it. */
export const IsRecordCovered = createContext(false);

/** What stands above the screens by itself, the topmost last. */
const layers = createShared<readonly object[]>([]);

/** Announces something that stands above the screens; it draws `Covers` for itself. */
export function useLayer(): object {
  const [self] = useState(() => ({}));
  useTouchPause();
  useEffect(() => {
    layers.set([...layers.get(), self]);
    return () => layers.set(layers.get().filter(other => other !== self));
  }, [self]);
  return self;
}

export function RecordCover() {
  return use(IsRecordCovered) ? <View style={styles.cover} /> : null;
}

/**
 * Drawn last by the app and by everything above its screens: the overlay over whatever is on top while a request is
 * under way, and nothing readable while the record is locked.
 */
export function Covers({ layer }: { layer?: object }) {
  const isOnTop = layers.useValue(all => all.at(-1) === layer);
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
