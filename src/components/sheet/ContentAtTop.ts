import { createContext } from 'react';

/** Where a sheet's content tells whether it is scrolled to its top: only then does a drag downwards move the sheet. */
export const ContentAtTop = createContext<(isAtTop: boolean) => void>(() => undefined);
