/*
 * Wraps a loader in a component that shows a waiting view, then the loaded screen, or a retry page
 * after a failure.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { Colors } from '@/theme/Colors';

/**
 * A screen whose code is loaded when it is first opened. In a browser that takes the connection: without
 * one the parent can try again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props> = Blank,
): ComponentType<Props> {
  // Shared by all mounts of this screen: once loaded, later ones show it at once, without waiting.
  let loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      // "Try Again" clears `hasFailed`, which runs this effect anew and so calls `load` again.
      if (Screen || hasFailed) return undefined;
      let isShown = true;
      load().then(
        component => {
          loaded = component;
          // `setScreen` would call a bare component as an updater, hence the wrapping function.
          if (isShown) setScreen(() => component);
        },
        () => isShown && setHasFailed(true),
      );
      // After unmounting, the result is still kept in `loaded`, but no state is set.
      return () => {
        isShown = false;
      };
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    // The waiting view gets the screen's own props, so it can already show what they hold.
    return hasFailed ? <Unreachable onRetry={() => setHasFailed(false)} /> : <Waiting {...props} />;
  };
}

function Blank() {
  return <View style={styles.page} />;
}

function Unreachable({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <DefaultText style={styles.text}>This page could not be loaded. Please check your connection.</DefaultText>
      <PillButtonPrimary text="Try Again" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 32, backgroundColor: Colors.white },
  text: { textAlign: 'center' },
});
