import { useEffect } from 'react';

import { tidyFiles } from '@/platform/leftFiles';
import { tellLostFiles } from '@/services/unsentFiles';

/** Whoever closed the app in the middle of an upload is told, and finds again what it has left. */
export function useLostFiles(isSignedIn: boolean): void {
  useEffect(() => {
    if (!isSignedIn) return;
    void tidyFiles();
    void tellLostFiles().catch(console.error);
  }, [isSignedIn]);
}
