import { showAlert } from '@/platform/alert';

const words = { photo: 'a photo', video: 'a video', any: 'a photo or video' };

type Reading<Picked> = { name: string; read: () => Promise<Picked> };

/** The files that could be read. The parent is told of the others, and keeps what was there before. */
export async function readableFiles<Picked>(kind: keyof typeof words, files: Reading<Picked>[]): Promise<Picked[]> {
  const readable: Picked[] = [];
  const unreadable: string[] = [];
  // One by one: while a photo is made smaller, the whole of it lies in memory.
  for (const { name, read } of files) {
    await read().then(
      file => readable.push(file),
      () => unreadable.push(`“${name}”`),
    );
  }
  if (unreadable.length > 0) {
    showAlert('Please choose another file', `${unreadable.join(', ')} can’t be opened as ${words[kind]}.`);
  }
  return readable;
}
