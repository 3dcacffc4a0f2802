import { createShared } from '@/common/createShared';
import type { PickedMedia } from '@/common/types';
import { isNewEntry } from '@/journal/saving/keptEntries';
import { announceUnsentFiles } from '@/services/unsent';

type Held = { files: readonly PickedMedia[]; isSending: boolean };

/**
 * Photos and videos that the service doesn't have yet, by the entry that they belong to. They outlive the editor: an
 * upload goes on when the parent leaves it, and what couldn't be sent is there again when the entry is opened.
 */
const held = createShared<Readonly<Record<string, Held | undefined>>>({});
// A new entry's text lies on the phone, and knows of its files.
announceUnsentFiles(() => Object.entries(held.get()).some(([id, entry]) => entry && !isNewEntry(id)));

/** Uploads that have ended, by entry: a list that was read before doesn't show them. */
const endedUploads = createShared<Readonly<Record<string, number | undefined>>>({});

export function holdFiles(id: string, files: readonly PickedMedia[], isSending = false): void {
  const wasSending = held.get()[id]?.isSending;
  held.set({ ...held.get(), [id]: files.length > 0 ? { files, isSending } : undefined });
  if (wasSending) endedUploads.set({ ...endedUploads.get(), [id]: (endedUploads.get()[id] ?? 0) + 1 });
}

export const useIsSending = (id: string) => held.useValue(all => all[id]?.isSending ?? false);
export const useEndedUploads = (id: string) => endedUploads.useValue(all => all[id] ?? 0);

/** Those that wait to be sent again. */
export function waitingFiles(id: string): readonly PickedMedia[] {
  const entry = held.get()[id];
  return entry && !entry.isSending ? entry.files : [];
}
