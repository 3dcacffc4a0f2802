import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';

import { SheetPanel } from '@/components/sheet/SheetPanel';
import { finishLeaving, startLeaving, whenNoneLeaves } from '@/platform/layerTurns';
import { pauseTouches } from '@/platform/touchPause';

export type SheetProps = {
  /** Every change to true shows the sheet, every change to false hides it. */
  open: boolean;
  /** Runs once for every closing, whoever closed the sheet. The owner sets `open` to false in it. */
  onClose?: () => void;
  /** A light green background in place of the white one. */
  colThemebg?: boolean;
  /** Only the owner can close the sheet, through `open`. */
  disableClose?: boolean;
  /** Nine tenths of the window tall, whatever the content. */
  setHeight?: boolean;
  accessibilityLabel: string;
};

type Props = SheetProps & {
  draggable: boolean;
  /** Drawn afresh at every opening; gets the function that closes the sheet. */
  children: (close: () => void) => ReactNode;
};

/** What the bottom sheets have in common: when they open, and that they close once. */
export function Sheet({ open, onClose, disableClose = false, ...look }: Props) {
  const [phase, setPhase] = useState<'away' | 'shown' | 'leaving'>('away');
  const [self] = useState(() => ({}));
  const isShown = useRef(false);

  const close = () => {
    if (!isShown.current) return;
    isShown.current = false;
    startLeaving(self);
    pauseTouches();
    setPhase('leaving');
    onClose?.();
  };

  const hide = useEffectEvent(close);
  useEffect(() => {
    if (!open) return hide();
    return whenNoneLeaves(() => {
      isShown.current = true;
      setPhase('shown');
    });
  }, [open]);
  useEffect(() => {
    if (phase === 'away') finishLeaving(self);
  }, [phase, self]);
  useEffect(() => () => finishLeaving(self), [self]);

  if (phase === 'away') return null;
  const onGone = () => setPhase('away');
  return <SheetPanel {...look} closable={!disableClose} leaving={phase === 'leaving'} close={close} onGone={onGone} />;
}
