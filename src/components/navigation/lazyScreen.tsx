import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/loading/LoadFailed';
import { Colors } from '@/theme/Colors';

type LazyScreen<Props> = FunctionComponent<Props> & {
  /** What has been loaded before it is first drawn stands at once. */
  preload: () => Promise<unknown>;
};

/**
 * A screen whose code is loaded when it is first opened. In a browser that takes the connection: without
 * one the parent can try again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props> = Blank,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => (loaded ??= await load());

  function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (Screen || hasFailed) return undefined;
      let isShown = true;
      preload().then(
        component => isShown && setScreen(() => component),
        () => isShown && setHasFailed(true),
      );
      return () => {
        isShown = false;
      };
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    if (!hasFailed) return <Waiting {...props} />;
    return <LoadFailed what="this page" onRetry={() => setHasFailed(false)} style={styles.page} />;
  }

  return Object.assign(LazyScreen, { preload });
}

function Blank() {
  return <View style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
