import { Share } from 'react-native';

import { withoutLayers } from '@/platform/layerTurns';
import { inOneText } from '@/platform/shareText';
import { isIos } from '@/platform/system';

export type ShareContent = {
  title?: string;
  message?: string;
  url?: string;
  /** On Android, other apps can read them in the cache alone. */
  files?: string[];
};
export type ShareAnswer = 'shared' | 'dismissed';

/** Resolves when the sheet has closed, and rejects when nothing could be shared. */
export async function openShareSheet({ title, message = '', url, files }: ShareContent): Promise<ShareAnswer> {
  if (files?.length) return shareFiles(files, { title, message });
  // Android shares one text: the address goes into it.
  const content = isIos && url ? { title, message, url } : { title, message: inOneText(message, url) };
  const { action } = await withoutLayers(Share.share(content, { dialogTitle: title, subject: title }));
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}

/** The system's own call takes one file at most. iOS drops the files beside a text, so there they go alone. */
async function shareFiles(urls: string[], { title, message }: ShareContent): Promise<ShareAnswer> {
  const { default: FileShare } = await import('react-native-share');
  const { success } = await withoutLayers(
    FileShare.open({
      urls,
      title,
      message: isIos ? undefined : message,
      failOnCancel: false,
    }),
  );
  return success ? 'shared' : 'dismissed';
}
