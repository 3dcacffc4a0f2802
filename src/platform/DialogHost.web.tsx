/**
 * In a browser the dialogs stand beside the app in the page (see pageDialog), where the alert after a crash
 * shows even when nothing of the app is left.
 */
export function DialogHost() {
  return null;
}
