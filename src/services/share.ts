/*
 * Opens the share sheet or a link, and turns a failure of the sheet into an alert, so callers of
 * `onShare` needn't catch it.
 */
import { SHAREBODY } from '@/common/Constants';
import { showAlert } from '@/platform/alert';
import { openShareSheet } from '@/platform/share';
import { openLink } from '@/services/LinkHelper';

type ShareContent = { title?: string; message?: string; url?: string };

/**
 * Used only when `onShare` gets no content; missing parts of a given content aren't filled in.
 */
const { title, message } = SHAREBODY;

/** Ends when the share sheet has closed, whatever became of it. */
export async function onShare(content: ShareContent = { title, message, url: '' }): Promise<void> {
  try {
    await openShareSheet({ ...content });
  } catch (error) {
    showAlert('Error while sharing', (error as Error).message);
  }
}

export const openUrl = (address: string): Promise<void> => openLink(address);
