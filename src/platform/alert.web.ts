/*
 * Keeps one page dialog in step with the first alert of the queue. A button press answers the
 * alert, which takes it out of the queue, and showFirst then replaces its dialog with the next
 * one, if there is one.
 */
import { answerAlert, firstAlert, listenToAlerts, type OpenAlert } from '@/platform/alertQueue';
import { showPageDialog } from '@/platform/pageDialog';

export { addAlert as showAlert } from '@/platform/alertQueue';

let shown: { alert: OpenAlert; takeBack: () => void } | undefined;

function showFirst() {
  const alert = firstAlert();
  // An alert added behind the open one changes nothing here, so its dialog isn't drawn anew.
  if (alert === shown?.alert) return;
  shown?.takeBack();
  shown = alert && { alert, takeBack: draw(alert) };
}

function draw(alert: OpenAlert) {
  const { title, message, cancelable } = alert;
  const buttons = alert.buttons.map(button => ({ ...button, onPress: () => answerAlert(alert, button) }));
  const canLeave = cancelable || buttons.some(({ style }) => style === 'cancel');
  const onDismiss = canLeave ? () => answerAlert(alert) : undefined;
  return showPageDialog({ look: 'alert', title, message, buttons, onDismiss, outlivesLock: true });
}

listenToAlerts(showFirst);
