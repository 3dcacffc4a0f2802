import { AUTH_TOKEN } from '@/common/Constants';
import { withFolder, withoutFolder } from '@/platform/pickedFiles';
import { storage } from '@/platform/storage';
import { LocalStorage } from '@/services/LocalStorage';

/** `id`: what the record is about, without blanks. */
export type Place = { childId: string; id: string };

/**
 * What a parent has written and the service doesn't have yet, one record a thing. It lies on the phone, outlives the
 * app and an ended session, and is never seen by another parent.
 */
export function keptRecords<Kept>(kind: 'unsentNote' | 'unsentEntry' | 'unsentPage') {
  const keyOf = ({ childId, id }: Place) => `${kind} ${childId} ${id}` as const;

  return {
    read: async (place: Place): Promise<Kept | null> => {
      const kept = storage.getItem(keyOf(place)).then(text => text && JSON.parse(withFolder(text)));
      return kept.catch(() => null);
    },
    write: (place: Place, record: Kept): Promise<void> =>
      storage.setItem(keyOf(place), withoutFolder(JSON.stringify(record))).catch(console.error),
    remove: (place: Place): Promise<void> => storage.removeItem(keyOf(place)).catch(console.error),
    places: async (): Promise<Place[]> => {
      const keys = await storage.unsentKeys().catch(() => []);
      return keys.map(key => key.split(' ')).flatMap(([of, childId, id]) => (of === kind ? [{ childId, id }] : []));
    },
  };
}

export type Written = {
  note: string;
  /** What the service had when the parent wrote it, and what has been sent since without an answer. */
  replaces: readonly string[];
};

/** When somebody else has written meanwhile, both texts. */
export function withStored({ note, replaces }: Written, stored: string): string {
  if (replaces.includes(stored)) return note;
  return stored.includes(note) ? stored : `${stored}\n\n${note}`;
}

/** Answers later whether the same parent is still signed in: nothing goes out under another one's name. */
export async function rememberSession(): Promise<() => Promise<boolean>> {
  const token = await LocalStorage.getData(AUTH_TOKEN);
  return async () => Boolean(token) && (await LocalStorage.getData(AUTH_TOKEN)) === token;
}
