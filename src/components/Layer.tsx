import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { Covers, useLayer } from '@/components/Covers';
import { listenToBackButton } from '@/platform/backButton';
import { WholeWindow } from '@/platform/edges';
import { GestureRoot } from '@/platform/GestureRoot';
import { isWeb } from '@/platform/system';
import { useStoreState } from '@/store/hooks';

type Props = {
  /** The back button, or Escape in a browser. */
  onBack: () => void;
  accessibilityLabel?: string;
  /** Slides in as a page of its own, through which nothing shows. */
  isPage?: boolean;
  children: ReactNode;
};

/** Stands above the whole screen, headers and tab bar included; keyboard focus stays within and is given back. */
export function Layer({ onBack, accessibilityLabel, isPage = false, children }: Props) {
  const layer = useLayer();
  const isCovered = useStoreState(state => state.showProgressLoader);
  const back = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => listenToBackButton(back), []);

  return (
    <Modal
      transparent={!isPage}
      animationType={isPage ? 'slide' : 'none'}
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={accessibilityLabel}
      // On Android the layer itself gets the back button, past whoever else listens. react-native-web calls it when
      // Escape is let go, by which time a dialog on top may have used the key.
      onRequestClose={isWeb ? undefined : () => !isCovered && onBack()}
    >
      <GestureRoot>
        <WholeWindow>{children}</WholeWindow>
        <Covers layer={layer} />
      </GestureRoot>
    </Modal>
  );
}
