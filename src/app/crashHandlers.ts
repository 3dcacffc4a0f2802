/*
 * Records every crash it hears of and then asks for a restart, after a script error only if it was
 * fatal. The alert cannot be cancelled.
 */
import { isBetaInstance } from '@/common/utils/appStatus';
import { showAlert } from '@/platform/alert';
import { listenToCrashes, recordError } from '@/platform/crashReporter';
import { closeApp } from '@/platform/system';

export const crashTitle = 'Something unexpected happened!!';

/**
 * Only a beta instance shows the text of the error itself.
 */
export function askForRestart(error: unknown) {
  showAlert(
    crashTitle,
    isBetaInstance ? String(error) : 'Please restart the app',
    [{ text: 'Close App', style: 'destructive', onPress: () => (isBetaInstance ? undefined : closeApp()) }],
    { cancelable: false, isPublic: true, isOfSystem: true },
  );
}

/** A script error may be harmless; a native one never is. */
export function installCrashHandlers() {
  listenToCrashes({
    onScriptError: (error, isFatal) => {
      // Recorded before the alert, whose button may close the app.
      recordError(error);
      if (isFatal) askForRestart(error);
    },
    onNativeError: error => {
      recordError(error);
      askForRestart(error);
    },
  });
}
