import { createContext } from 'react';

/** How many cards a card of a carousel is away from the current one: players start only at 0. */
export const CardDistance = createContext(0);
