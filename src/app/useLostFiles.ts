import { useEffect } from 'react';

import { listenToAppState } from '@/platform/appState';
import { tidyFiles } from '@/platform/leftFiles';
import { markUnsentFiles, tellLostFiles } from '@/services/unsent';

/** Photos and videos wait in the app's memory alone: whoever closed it in the middle of an upload is told. */
export function useLostFiles(isSignedIn: boolean): void {
  useEffect(() => void tidyFiles(), []);

  useEffect(() => {
    if (!isSignedIn) return undefined;
    void tellLostFiles();
    return listenToAppState(state => void markUnsentFiles(state !== 'active'));
  }, [isSignedIn]);
}
