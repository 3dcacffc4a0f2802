import * as Clipboard from 'expo-clipboard';

import { currentAppState } from '@/platform/appState';
import { isIos } from '@/platform/system';

export async function copyText(text: string): Promise<void> {
  await Clipboard.setStringAsync(text);
}

/**
 * Tells of each text that is copied from now on, here or in another app. iPhones would ask the parent every time: there
 * the keyboard offers what has come by message.
 */
export function listenToCopiedText(onCopied: (text: string) => void): () => void {
  if (isIos) return () => undefined;
  let known: string | undefined;

  const look = async () => {
    if (currentAppState() !== 'active') return;
    const text = await Clipboard.getStringAsync().catch(() => '');
    const isNew = known !== undefined && text !== known;
    // For a moment after it has come back, the app may not read and gets nothing.
    if (isNew && !text) return;
    known = text;
    if (isNew) onCopied(text);
  };
  void look();
  // The system tells only of what is copied while the app is in front.
  const timer = setInterval(() => void look(), 1000);
  return () => clearInterval(timer);
}
