import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { Covers, useLayer } from '@/components/Covers';
import { listenToBackButton } from '@/platform/backButton';
import { isWeb } from '@/platform/system';

type Props = {
  /** The back button, or Escape in a browser. */
  onBack: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
};

/** Stands above the whole screen, headers and tab bar included; keyboard focus stays within and is given back. */
export function Layer({ onBack, accessibilityLabel, children }: Props) {
  const layer = useLayer();
  const back = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => listenToBackButton(back), []);

  return (
    <Modal
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={accessibilityLabel}
      // react-native-web calls it when Escape is let go, by which time a dialog on top may have used the key.
      onRequestClose={isWeb ? undefined : onBack}
    >
      {children}
      <Covers layer={layer} />
    </Modal>
  );
}
