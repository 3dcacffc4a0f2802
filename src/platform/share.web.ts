/*
 * Shows a sheet of buttons and settles one promise by what is pressed. Copying or saving gives
 * "shared" once its work is done and rejects if that fails; Cancel and a dismissal give
 * "dismissed".
 */
import { copyText } from '@/platform/clipboard';
import { saveInBrowser } from '@/platform/files.web';
import { type PageButton, showPageDialog } from '@/platform/pageDialog';
import type { ShareAnswer, ShareContent } from '@/platform/share';
import { inOneText } from '@/platform/shareText';

/** A browser has no sheet for every case: here a text is shared by copying it, and files by saving them. */
export function openShareSheet({ title, message, url, files = [] }: ShareContent): Promise<ShareAnswer> {
  const text = inOneText(message, url);
  return new Promise((resolve, reject) => {
    const share = (work: () => Promise<unknown>) => () => void work().then(() => resolve('shared'), reject);
    const dismiss = () => resolve('dismissed');
    const buttons: PageButton[] = [{ text: 'Cancel', style: 'cancel', onPress: dismiss }];
    if (files.length) {
      // The saves start together, and a single failure rejects the whole share.
      const save = share(() => Promise.all(files.map((file, index) => saveInBrowser(file, `Shared ${index + 1}`))));
      buttons.unshift({ text: files.length > 1 ? `Save ${files.length} files` : 'Save file', onPress: save });
    }
    // Each unshift goes in front: with a text and two files the order is "Copy text", "Save 2
    // files", "Cancel".
    if (text) buttons.unshift({ text: 'Copy text', onPress: share(() => copyText(text)) });
    showPageDialog({ look: 'sheet', title: title || 'Share', message: text, buttons, onDismiss: dismiss });
  });
}
