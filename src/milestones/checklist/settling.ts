import { createContext, use, useEffect, useState } from 'react';

import type { Followed } from '@/common/createShared';

/** Long enough to see what a press has done, and to press again without hitting another card. */
const REST = 1000;

/** Lets a list sort its cards anew only once the parent leaves them alone. */
export function createSettling(rest = REST) {
  const waiting: (() => void)[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let inUse = 0;

  const settle = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (inUse === 0) for (const change of waiting.splice(0)) change();
    }, rest);
  };
  return {
    later(change: () => void) {
      waiting.push(change);
      settle();
    },
    /** Nothing moves until the returned function has been called. */
    hold() {
      inUse++;
      return () => {
        inUse--;
        settle();
      };
    },
  };
}

/** Follows a value at a distance: the cards sort by it. Until then its changes draw nothing here. */
export function useSettled<Value>(value: Followed<Value>) {
  const [settling] = useState(createSettling);
  const [settled, setSettled] = useState(value.get);
  useEffect(() => {
    const follow = () => settling.later(() => setSettled(value.get()));
    follow();
    return value.listen(follow);
  }, [settling, value]);
  return { settled, holdCards: settling.hold, whenSettled: settling.later };
}

export const HoldCards = createContext<() => () => void>(() => () => undefined);

/** For what a card opens: it would go with the card. */
export function useHeldCards() {
  const hold = use(HoldCards);
  useEffect(() => hold(), [hold]);
}
