/*
 * Covers the screen with a plain background that screen readers hear as loading, and adds the two
 * pictures only when the wait gets long. The store's `showLoader` doesn't decide whether this is
 * drawn, only what the back button listener answers.
 */
import { useEffect, useEffectEvent } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { LoaderPictures } from '@/assets/LoaderPictures';
import { useLate } from '@/common/useLate';
import { listenToBackButton } from '@/platform/backButton';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** Before that, drawings would only hold up what the parent waits for. */
const PATIENCE = 700;

/** The full-screen picture while the app has nothing to show yet. */
export function Loader() {
  const showLoader = useStoreState(state => state.showLoader);
  const holdsBackButton = useEffectEvent(() => showLoader);
  // Registered once, on mount. The effect event lets each press read the current `showLoader`; a
  // plain closure would keep the value of the first render.
  useEffect(() => listenToBackButton(() => holdsBackButton()), []);
  const isLong = useLate(PATIENCE);

  return (
    <View style={styles.page} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <StatusBar barStyle="dark-content" />
      {isLong && (
        <>
          <Picture source={LoaderPictures.BABY_SKATING} style={styles.baby} resizeMode="cover" />
          <Picture source={LoaderPictures.LOGO_WHITE_TEXT} style={styles.logo} resizeMode="contain" />
        </>
      )}
    </View>
  );
}

/**
 * The radius is half the width, 235 / 2 = 117.5, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', backgroundColor: Colors.loaderBg },
  baby: { position: 'absolute', top: 200, width: 235, height: 235, borderRadius: 117.5 },
  logo: { position: 'absolute', bottom: 50, width: 245, height: 69 },
});
