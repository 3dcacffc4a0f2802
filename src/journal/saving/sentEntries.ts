import { isEntry } from '@/journal/post/post';
import type { EntryText } from '@/journal/saving/entry';
import { findPost } from '@/journal/timeline/readPage';
import { storage } from '@/platform/storage';

/** As many as a family writes in a few days. */
const REMEMBERED = 50;

export type Attempt = Pick<EntryText, 'description' | 'date'>;

async function sentEntries(): Promise<string[]> {
  const kept = storage.getItem('sentEntries').then(text => JSON.parse(text ?? '[]'));
  return kept.catch(() => []);
}

export async function rememberSent(journalId: string): Promise<void> {
  const ids = [...new Set([journalId, ...(await sentEntries())])].slice(0, REMEMBERED);
  await storage.setItem('sentEntries', JSON.stringify(ids)).catch(console.error);
}

/**
 * The entry that an attempt without an answer has made after all. "Good nap" may be written twice a day: what is known
 * to have been sent is another entry. Fails when the service can't be asked.
 */
export async function findArrived(childId: string, attempts: readonly Attempt[]): Promise<string | undefined> {
  const known = await sentEntries();
  const writer = await storage.getItem('owner').catch(() => null);
  for (const day of new Set(attempts.map(({ date }) => date))) {
    const texts = attempts.filter(({ date }) => date === day).map(({ description }) => description);
    const arrived = await findPost(
      childId,
      { startDate: day, endDate: day },
      post =>
        isEntry(post) &&
        texts.includes(post.description ?? '') &&
        post.villager?.user?.id === writer &&
        !known.includes(post.id),
    );
    if (arrived) return arrived.id;
  }
  return undefined;
}
