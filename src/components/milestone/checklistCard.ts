import { createContext, type ReactNode } from 'react';

/** A card that another feature puts on top of the milestone checklist. */
export const ChecklistCard = createContext<ReactNode>(null);
