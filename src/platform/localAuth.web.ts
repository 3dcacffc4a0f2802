/*
 * Asks in a page dialog instead of a system prompt: `biometry` from `readBrowserPhone` decides
 * whether the dialog appears at all, and the pressed button whether `authenticate` resolves or
 * rejects.
 */
import { readBrowserPhone } from '@/platform/browserPhone';
import type { PromptSettings } from '@/platform/localAuth';
import { showPageDialog } from '@/platform/pageDialog';

export async function supportedBiometry(): Promise<'FaceID' | 'TouchID'> {
  const { biometry } = readBrowserPhone();
  if (biometry === 'none') throw new Error('Biometric authentication is not available.');
  return biometry;
}

export async function authenticate({ title, cancelText = 'Cancel' }: PromptSettings): Promise<void> {
  await supportedBiometry();
  await new Promise<void>((resolve, reject) => {
    // A promise settles only once, so a dismissal told after a press of Authenticate would change
    // nothing.
    const cancel = () => reject(new Error('user_cancel'));
    showPageDialog({
      look: 'alert',
      title,
      buttons: [
        { text: cancelText, style: 'cancel', onPress: cancel },
        { text: 'Authenticate', onPress: resolve },
      ],
      onDismiss: cancel,
    });
  });
}
