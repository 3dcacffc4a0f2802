import { createShared } from '@/common/createShared';
import { createTurns } from '@/common/createTurns';
import { showAlert } from '@/platform/alert';
import { isFileThere, withFolder, withoutFolder } from '@/platform/pickedFiles';
import { storage } from '@/platform/storage';
import type { StorageKey } from '@/platform/storageKeys';

type Left<Item> = { address: string; item: Item };

const inTurn = createTurns();

const textOf = (left: readonly Left<unknown>[]) => (left.length > 0 ? withoutFolder(JSON.stringify(left)) : '');

async function write(key: StorageKey, text: string): Promise<void> {
  await (text ? storage.setItem(key, text) : storage.removeItem(key));
}

/** Those whose file is still on the phone. */
export async function stillThere<Item>(all: readonly Item[], addressOf: (item: Item) => string): Promise<Item[]> {
  const isThere = await Promise.all(all.map(item => isFileThere(addressOf(item))));
  return all.filter((_, index) => isThere[index]);
}

async function read<Item>(key: StorageKey): Promise<{ found: Left<Item>[]; missing: number }> {
  const left: Left<Item>[] = JSON.parse(withFolder((await storage.getItem(key)) || '[]'));
  const found = await stillThere(left, ({ address }) => address);
  return { found, missing: left.length - found.length };
}

/** What the lists that need the parent's help have on the phone. */
const waiting = createShared<Readonly<Record<string, string | undefined>>>({});

type Options<Item> = {
  addressOf: (item: Item) => string;
  /** What the next start should find if the app ends now. Nothing of what was never to be sent. */
  asLeft: (item: Item) => Item | undefined;
  asFound?: (item: Item) => Item;
  /** Sends what it finds without being asked. */
  goesByItself?: boolean;
};

/**
 * Photos and videos that the service doesn't have yet. They outlive their page and the app: the next start finds what had
 * no time to arrive, and a log-out asks first.
 */
export function createUnsentFiles<Item>(
  name: 'journal' | 'milestones' | 'detection' | 'activities' | 'children',
  { addressOf, asLeft, asFound = item => item, goesByItself = false }: Options<Item>,
) {
  const key = `unsentFiles ${name}` as const;
  const items = createShared<readonly Item[]>([]);
  const written = createShared('');
  /** Once for each parent who signs in. */
  const search = createShared<Promise<void> | undefined>(undefined);

  const leftNow = () =>
    items
      .get()
      .flatMap(item => asLeft(item) ?? [])
      .map(item => ({ address: addressOf(item), item }));

  const find = (): Promise<void> => {
    const begun = search.get();
    if (begun) return begun;
    const reading = inTurn(key, async () => {
      const { found } = await read<Item>(key);
      // Signed out meanwhile: the next person on this phone has nothing to do with them.
      if (search.get() !== reading || found.length === 0) return;
      written.set(textOf(found));
      items.set([...found.map(({ item }) => asFound(item)), ...items.get()]);
    }).catch(console.error);
    search.set(reading);
    return reading;
  };

  const keep = async () => {
    const found = find();
    await found;
    await inTurn(key, async () => {
      const text = textOf(leftNow());
      if (search.get() !== found || text === written.get()) return;
      written.set(text);
      await write(key, text);
      if (goesByItself) return;
      waiting.set({ ...waiting.get(), [key]: text });
      await write('unsentFiles', Object.values(waiting.get()).some(Boolean) ? 'true' : '');
    });
  };

  return {
    get: items.get,
    useValue: items.useValue,
    find,
    /** An answer that comes after a log-out finds nothing to change, and so leaves the phone as it is. */
    change: (update: (now: readonly Item[]) => readonly Item[]): void => {
      const now = items.get();
      const next = update(now);
      if (next.length === now.length && next.every((item, index) => item === now[index])) return;
      items.set(next);
      void keep().catch(console.error);
    },
  };
}

const lost = {
  title: 'Please check your latest photos and videos',
  reason: 'Some hadn’t been sent yet when the app closed or you were signed out.',
  isGone: 'Add them again if they are missing.',
  isThere: 'You’ll find them where you added them. Please send them again from there.',
};

/** At each start, and when an ended session goes on. */
export async function tellLostFiles(): Promise<void> {
  let isAnyMissing = false;
  const keys = await storage.unsentKeys();
  for (const key of keys.filter(name => name.startsWith('unsentFiles '))) {
    await inTurn(key, async () => {
      const { found, missing } = await read(key);
      if (missing === 0) return;
      isAnyMissing = true;
      await write(key, textOf(found));
    });
  }
  if (!isAnyMissing && !keys.includes('unsentFiles')) return;
  await storage.removeItem('unsentFiles');
  showAlert(lost.title, `${lost.reason} ${isAnyMissing ? lost.isGone : lost.isThere}`);
}
