import { createShared } from '@/common/createShared';
import type { PickedMedia } from '@/common/types';
import type { EntryText } from '@/journal/saving/entry';
import type { Attempt } from '@/journal/saving/sentEntries';
import { keptRecords, type Place, withStored } from '@/services/keptRecords';
import { stillThere } from '@/services/unsentFiles';

/** An entry that lies on the phone, because the service doesn't have it yet. */
type KeptEntry = EntryText & {
  /** The parent has pressed the button: it goes out by itself. Until then it waits for the next visit of the editor. */
  isLogged: boolean;
  /** Sent without an answer: nobody knows whether one of them has arrived. */
  attempts: readonly Attempt[];
  /** Of an entry that is changed: its former text. */
  stored?: string;
  /** Until then the day is that of the visit. */
  isDayChosen?: boolean;
  /** New photos and videos. */
  media: readonly PickedMedia[];
  /** The ids of stored photos and videos that go with the next save. */
  removed?: readonly string[];
};

export type WaitingEntry = Place & KeptEntry;

type EditedText = Pick<KeptEntry, 'description' | 'stored' | 'attempts'>;

/** The words to save where the service has `now`: what somebody else has written there meanwhile stays. */
export function textOver({ description, stored = '', attempts }: EditedText, now: string): string {
  const replaces = [stored, ...attempts.map(attempt => attempt.description)];
  const isUntouched = description === stored && !replaces.includes(now);
  return isUntouched ? now : withStored({ note: description, replaces }, now);
}

const entries = keptRecords<KeptEntry>('unsentEntry');

const NEW = 'new-';
export const newEntryId = () => `${NEW}${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 8)}`;
export const isNewEntry = (id: string) => id.startsWith(NEW);

const waiting = createShared<readonly WaitingEntry[]>([]);

export async function keptEntries(): Promise<WaitingEntry[]> {
  const all = await Promise.all(
    (await entries.places()).map(async place => ({ ...place, ...(await entries.read(place)) }) as WaitingEntry),
  );
  return all.filter(({ date }) => date);
}

/** Those that are still on the phone. */
export const presentMedia = ({ media }: Pick<KeptEntry, 'media'>): Promise<PickedMedia[]> =>
  stillThere(media, ({ path }) => path);

/** What has been logged and not sent, for those who show it. */
export async function tellWaiting(): Promise<void> {
  waiting.set((await keptEntries()).filter(({ isLogged }) => isLogged));
}

export const useWaitingEntries = () => waiting.useValue(all => all);

export async function keepEntry(place: Place, entry: KeptEntry): Promise<void> {
  await entries.write(place, entry);
  await tellWaiting();
}

export async function forgetEntry(place: Place): Promise<void> {
  await entries.remove(place);
  await tellWaiting();
}

/** Entries that an editor has open or is sending: nobody else sends them. */
let held: readonly string[] = [];
export const isHeld = (id: string) => held.includes(id);

export function holdEntry(id: string): () => void {
  held = [...held, id];
  return () => {
    const index = held.indexOf(id);
    held = held.filter((_, position) => position !== index);
  };
}

/** What an earlier visit of the editor has left: for an entry, or for the next new one of the child. */
export async function findDraft(childId: string, journalId: string): Promise<WaitingEntry | undefined> {
  const drafts = (await keptEntries()).filter(entry => entry.childId === childId && !isHeld(entry.id));
  return drafts.find(({ id, isLogged }) => (journalId ? id === journalId : isNewEntry(id) && !isLogged));
}
