import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { Covers } from '@/components/layer/Covers';
import { listenToBackButton } from '@/platform/backButton';
import { WholeWindow } from '@/platform/edges';
import { GestureRoot } from '@/platform/GestureRoot';
import { OpenerLayer, type OpenLayer, useLayerTurn } from '@/platform/layerTurns';
import { PageModal } from '@/platform/PageModal';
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
    <PageModal name={accessibilityLabel} isPage={isPage} onBack={() => !isCovered && onBack()}>
      <GestureRoot>
        <WholeWindow>{children}</WholeWindow>
        <Covers layer={layer} />
      </GestureRoot>
    </PageModal>
  );
}
