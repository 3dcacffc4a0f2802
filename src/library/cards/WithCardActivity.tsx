import type { ReactNode } from 'react';

import type { CardActivity } from '@/library/cards/cardActivity';
import { useCardActivity } from '@/library/cards/useCardActivity';

type Props = {
  item: CardActivity;
  eventName?: string;
  children: (state: ReturnType<typeof useCardActivity>) => ReactNode;
};

/** How an activity stands, for the cards of other features. */
export function WithCardActivity({ item, eventName, children }: Props) {
  return children(useCardActivity(item, { eventName }));
}
