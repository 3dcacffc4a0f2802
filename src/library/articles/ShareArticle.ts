/*
 * Records the share and then opens the share sheet with a message that names the parent, the
 * article and the store link.
 */
import { SHAREBODY } from '@/common/Constants';
import { capitalize } from '@/common/utils/text';
import type { ArticleLink } from '@/library/articles/types';
import { analyticsClient } from '@/services/analyticsClient';
import { onShare } from '@/services/share';

/** Ends when the share sheet has closed. */
export function ShareArticle(firstName: string | undefined, { title, url }: Pick<ArticleLink, 'title' | 'url'>) {
  analyticsClient.track('Article shared', { type: 'Click' });
  // Without an address the title is left out too, and the message speaks only of "an article".
  const where = url ? `${title} (${url}) \n\n` : '';
  return onShare({
    title: '',
    message:
      `${capitalize(firstName ?? '')} shared an article with you, ${where}` +
      ` check it out at Rarerodud Vadezo.\n ${SHAREBODY.STORE_LINK}`,
  });
}
