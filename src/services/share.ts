import { SHAREBODY } from '@/common/Constants';
import { showAlert } from '@/platform/alert';
import { openShareSheet } from '@/platform/share';
import { canOpenLink } from '@/platform/system';
import { openLink } from '@/services/LinkHelper';

type ShareContent = { title?: string; message?: string; url?: string };

const { title, message } = SHAREBODY;

/** Ends when the share sheet has closed, whatever became of it. */
export async function onShare(content: ShareContent = { title, message, url: '' }): Promise<void> {
  try {
    await openShareSheet({ ...content });
  } catch (error) {
    showAlert('Error while sharing', (error as Error).message);
  }
}

export async function openUrl(address: string): Promise<void> {
  if (await canOpenLink(address).catch(() => false)) await openLink(address);
  else showAlert("Couldn't open the url.");
}
