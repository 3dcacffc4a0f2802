/** Hands on what nothing has caught; after a fatal error the screen can't be trusted any more. */
export function listenToScriptErrors(onError: (error: unknown, isFatal: boolean) => void): void {
  ErrorUtils.setGlobalHandler((error: unknown, isFatal?: boolean) => onError(error, Boolean(isFatal)));
}
