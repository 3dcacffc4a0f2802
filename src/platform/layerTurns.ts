import { createContext, use, useEffect, useLayoutEffect, useState } from 'react';

import { createFollowed } from '@/common/createShared';
import { isIos } from '@/platform/system';

/*
 * What stands above the screens opens one after the other. iOS presents nothing beside a layer that is still there, nor
 * below a dialog of its own, and never tries again; elsewhere one would lie on top of the other.
 */
export type OpenLayer = {
  /** The one that it was opened from, and stands above. */
  readonly opener?: OpenLayer;
  readonly slides: boolean;
};

/** How long iOS goes on dismissing what is no longer drawn. */
const dismissal = (slides: boolean) => (slides ? 600 : 50);

/** A sheet that closes while the next page comes in has slid out by then. */
const PAGE_CHANGE_MS = 600;

/** For everything within a layer. */
export const OpenerLayer = createContext<OpenLayer | undefined>(undefined);

/** The topmost last. */
export const openLayers = createFollowed<readonly OpenLayer[]>([]);
const waiting = new Set<OpenLayer>();
/** No longer drawn, but still there on iOS. */
const dismissed = new Set<OpenLayer>();
/** Below them nothing opens. */
const dialogs = new Set<object>();
/** Sheets on their way out, and what is to follow them. */
const slidingOut = new Set<object>();
const waitingActs = new Set<() => void>();

const hasTurn = ({ opener }: OpenLayer) =>
  dialogs.size === 0 && ![...openLayers.get(), ...dismissed].some(other => other.opener === opener);

function goOn() {
  for (const layer of waiting) {
    if (!hasTurn(layer)) continue;
    waiting.delete(layer);
    openLayers.set([...openLayers.get(), layer]);
  }
  if (slidingOut.size + dismissed.size > 0) return;
  const acts = [...waitingActs];
  waitingActs.clear();
  acts.forEach(act => act());
}

function takeAway(layer: OpenLayer) {
  waiting.delete(layer);
  if (!openLayers.get().includes(layer)) return;
  openLayers.set(openLayers.get().filter(other => other !== layer));
  if (isIos) {
    dismissed.add(layer);
    setTimeout(() => {
      dismissed.delete(layer);
      goOn();
    }, dismissal(layer.slides));
  }
  goOn();
}

/**
 * Gives the layer once it may be drawn. What the parent opens has nothing to wait for: nothing lies above it.
 * `isWanted`: its page is in front. Android takes a layer away with its page, iOS leaves it above the next one: so it
 * goes, and leaves its turn to others until the parent is back.
 */
export function useLayerTurn({ slides = false, isWanted = true } = {}): OpenLayer | undefined {
  const opener = use(OpenerLayer);
  const [layer] = useState<OpenLayer>({ opener, slides });
  const isOpen = openLayers.useValue(all => all.includes(layer));

  useLayoutEffect(() => {
    if (!isWanted || isOpen) return undefined;
    waiting.add(layer);
    goOn();
    return () => void waiting.delete(layer);
  }, [layer, isWanted, isOpen]);
  useEffect(() => {
    if (isWanted || !isOpen) return undefined;
    const timer = setTimeout(() => takeAway(layer), PAGE_CHANGE_MS);
    return () => clearTimeout(timer);
  }, [layer, isWanted, isOpen]);
  useLayoutEffect(() => () => takeAway(layer), [layer]);

  return isOpen ? layer : undefined;
}

/** Until the function that it gives is called, no layer opens. */
export function holdLayers(): () => void {
  const dialog = {};
  dialogs.add(dialog);
  return () => {
    if (dialogs.delete(dialog)) goOn();
  };
}

/** For what iOS shows above the app: no layer opens until it has slid away. */
export async function withoutLayers<Answer>(dialog: Promise<Answer>): Promise<Answer> {
  if (!isIos) return dialog;
  const letLayersIn = holdLayers();
  return dialog.finally(() => setTimeout(letLayersIn, dismissal(true)));
}

/** A touch reaches the app: nothing of iOS lies above it, even if it has never told of its end. */
export function forgetSystemDialogs(): void {
  if (!isIos || dialogs.size === 0) return;
  dialogs.clear();
  goOn();
}

/** Sheets slide out before they are gone. */
export function startLeaving(sheet: object): void {
  slidingOut.add(sheet);
}

export function finishLeaving(sheet: object): void {
  if (slidingOut.delete(sheet)) goOn();
}

/** Calls `act` once nothing is leaving; gives a function that takes the wish back. */
export function whenNoneLeaves(act: () => void): () => void {
  let isWanted = true;
  // A sheet that closes in the same update may only say so after this one.
  queueMicrotask(() => {
    if (isWanted) waitingActs.add(act);
    goOn();
  });
  return () => {
    isWanted = false;
    waitingActs.delete(act);
  };
}
