import type { AlertButton } from '@/platform/alert';
import { showPageDialog } from '@/platform/pageDialog';

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: { cancelable?: boolean } = {},
): void {
  const cancel = buttons.find(button => button.style === 'cancel');
  const onDismiss = cancel ? () => cancel.onPress?.() : options.cancelable ? () => undefined : undefined;
  showPageDialog({ look: 'alert', title, message, buttons, onDismiss });
}
