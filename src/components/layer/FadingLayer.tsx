import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Layer } from '@/components/layer/Layer';
import { movesNatively } from '@/platform/motion';

type Props = {
  open: boolean;
  /** The back button. */
  onBack: () => void;
  accessibilityLabel: string;
  /** Still drawn while it fades out. */
  children: ReactNode;
};

/** A layer over the whole screen that fades in and out. */
export function FadingLayer({ open, ...layer }: Props) {
  const [isThere, setThere] = useState(open);
  if (open && !isThere) setThere(true);
  return isThere ? <Fading {...layer} leaving={!open} onGone={() => setThere(false)} /> : null;
}

type FadingProps = Omit<Props, 'open'> & { leaving: boolean; onGone: () => void };

function Fading({ leaving, onGone, onBack, accessibilityLabel, children }: FadingProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  const fade = useEffectEvent(() => {
    const toValue = leaving ? 0 : 1;
    Animated.timing(opacity, { toValue, duration: 250, useNativeDriver: movesNatively }).start(
      ({ finished }) => finished && leaving && onGone(),
    );
  });
  useEffect(() => fade(), [leaving]);

  return (
    <Layer onBack={() => !leaving && onBack()} accessibilityLabel={accessibilityLabel}>
      <Animated.View
        // Takes the first focus, so that no field opens the keyboard by itself.
        tabIndex={-1}
        style={[styles.layer, { opacity, pointerEvents: leaving ? 'none' : 'auto' }]}
      >
        {children}
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
