import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, Modal } from 'react-native';

import { Covers } from '@/components/layer/Covers';
import { listenToBackButton } from '@/platform/backButton';
import { WholeWindow } from '@/platform/edges';
import { GestureRoot } from '@/platform/GestureRoot';
import { OpenerLayer, type OpenLayer, useLayerTurn } from '@/platform/layerTurns';
import { isWeb } from '@/platform/system';
import { useTouchPause } from '@/platform/useTouchPause';
import { useStoreState } from '@/store/hooks';

type Props = {
  /** The back button, or Escape in a browser. */
  onBack: () => void;
  /** What screen readers call it. */
  accessibilityLabel: string;
  /** Slides in as a page of its own, through which nothing shows. */
  isPage?: boolean;
  children: ReactNode;
};

/**
 * Stands above the whole screen, headers and tab bar included; keyboard focus stays within and is given back. It waits
 * for what is open already, and for its own page to be in front: on iOS it would never show otherwise.
 */
export function Layer(props: Props) {
  const layer = useLayerTurn({ slides: props.isPage, isWanted: useIsFocused() });
  return (
    layer && (
      <OpenerLayer value={layer}>
        <Shown {...props} layer={layer} />
      </OpenerLayer>
    )
  );
}

function Shown({ onBack, accessibilityLabel, isPage = false, children, layer }: Props & { layer: OpenLayer }) {
  const isCovered = useStoreState(state => state.showProgressLoader);
  useTouchPause();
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
      // Phones drop the label of a layer: there its name is spoken as it opens.
      onShow={isWeb ? undefined : () => tellName(accessibilityLabel)}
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

const tellName = (name: string) => AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true });
