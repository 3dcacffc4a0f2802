import { useEffect, useState } from 'react';

import { loadedFonts } from '@/theme/loadedFonts';

/** True once texts can be drawn. A font that can't be loaded doesn't hold the app up. */
export function useAppFonts(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    loadedFonts.then(() => setReady(true));
  }, []);
  return ready;
}
