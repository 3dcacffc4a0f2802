/*
 * Runs `forgetFiles` against a made-up file system and image cache, where deleting a file only
 * notes its `uri` in `deleted`, and compares that list with the files expected to go.
 */
import { expect, test, vi } from 'vitest';

/**
 * Vitest moves `vi.mock` above the other statements, so what its factories use must be hoisted
 * too.
 */
const { deleted, clearDiskCache } = vi.hoisted(() => ({ deleted: [] as string[], clearDiskCache: vi.fn() }));

vi.mock('expo-image', () => ({ Image: { clearDiskCache, clearMemoryCache: async () => true } }));
vi.mock('expo-file-system', () => {
  class File {
    constructor(readonly uri: string) {}
    delete() {
      deleted.push(this.uri);
    }
  }
  const folder = (...names: string[]) => ({ list: () => names.map(name => new File(name)) });
  return {
    File,
    Paths: { document: folder('Ella%20report.PDF', 'storage.sqlite'), cache: folder('0.4711.jpg', 'form-1') },
  };
});

const { forgetFiles } = await vi.importActual<typeof import('@/platform/forgetFiles')>('./forgetFiles.ts');

test('the family’s reports and photos go, what the libraries keep stays', async () => {
  await forgetFiles();
  expect(deleted).toEqual(['Ella%20report.PDF', '0.4711.jpg']);
  expect(clearDiskCache).toHaveBeenCalled();
});
