import { showAlert } from '@/platform/alert';

const words = { photo: 'a photo', video: 'a video', any: 'a photo or video' };

type Reading<Picked> = { name: string; picked: Promise<Picked> };

/** The files that could be read. The parent is told of the others, and keeps what was there before. */
export async function readableFiles<Picked>(kind: keyof typeof words, files: Reading<Picked>[]): Promise<Picked[]> {
  const outcomes = await Promise.allSettled(files.map(({ picked }) => picked));
  const unreadable = files.filter((_, index) => outcomes[index].status === 'rejected').map(({ name }) => `“${name}”`);
  if (unreadable.length > 0) {
    showAlert('Please choose another file', `${unreadable.join(', ')} can’t be read as ${words[kind]}.`);
  }
  return outcomes.flatMap(outcome => (outcome.status === 'fulfilled' ? [outcome.value] : []));
}
