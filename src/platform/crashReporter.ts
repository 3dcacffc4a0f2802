import { listenToScriptErrors } from '@/platform/scriptErrors';
import { tellVendor } from '@/platform/vendor';

export type CrashListeners = {
  onScriptError: (error: unknown, isFatal: boolean) => void;
  /** An error of the system's part of the app. */
  onNativeError: (error: unknown) => void;
};

let userId: string | undefined;

/**
 * An error in native code either reaches scripts as an error of the call that led there, and is told as such,
 * or ends the app before any script could say so.
 */
export function listenToCrashes({ onScriptError }: CrashListeners): void {
  listenToScriptErrors(onScriptError);
}

export function recordError(error: unknown): void {
  if (__DEV__) console.error(error);
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  tellVendor('crash-reports', { kind: 'error', userId, time: Date.now(), message, stack });
}

/** A line for the report of a later crash. */
export function logForCrash(line: string): void {
  tellVendor('crash-reports', { kind: 'log', userId, time: Date.now(), message: line });
}

export function setCrashUser(id: string): void {
  userId = id;
}

export function forgetCrashUser(): void {
  userId = undefined;
}
