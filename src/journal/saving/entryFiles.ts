import { createShared } from '@/common/createShared';
import type { PickedMedia } from '@/common/types';
import { createOutbox } from '@/components/upload/createOutbox';
import { storedId } from '@/components/upload/storedId';
import { isFile } from '@/journal/saving/entry';
import type { Place } from '@/services/keptRecords';

/** Photos and videos of entries whose words the service has. */
export const entryFiles = createOutbox<Place>('journal', { areSentAtOnce: true, goesByItself: true });

/** Under which the service keeps what has arrived while a form still shows the phone's own copy. */
const storedIds = new WeakMap<PickedMedia, string>();

export function noteArrived(arrived: ReadonlyMap<PickedMedia, string>): void {
  arrived.forEach((uploadId, file) => storedIds.set(file, storedId(uploadId)));
}

const outgoing = (file: PickedMedia) => entryFiles.get().find(item => item.file === file);

export const isOnWay = (file: PickedMedia): boolean => outgoing(file)?.isSending ?? false;

/** Picked, and in no entry yet. */
export const isUnsubmitted = (file: PickedMedia): boolean => !outgoing(file) && !storedIds.has(file);

/** What a deletion has to name, if the service has the file or may have it. */
export function storedIdOf(file: PickedMedia): string | undefined {
  if (!file.isLocalmedia) return file.id;
  const uploadId = outgoing(file)?.uploadId;
  return uploadId ? storedId(uploadId) : storedIds.get(file);
}

/** How a saving sees the media of an entry: those that need no place count as stored. `files` are to be sent after it. */
export function sortMedia(all: readonly PickedMedia[]) {
  const files = all.filter(item => isFile(item) && !isOnWay(item) && !storedIds.has(item));
  const needsPlace = (item: PickedMedia) => files.includes(item) && !outgoing(item)?.uploadId;
  const media = all.map(item => (isFile(item) && !needsPlace(item) ? { ...item, isLocalmedia: false } : item));
  return { files, media, needsPlaces: files.some(needsPlace) };
}

export const filesOfEntry = (id: string): PickedMedia[] =>
  entryFiles.get().flatMap(({ place, file }) => (place.id === id ? [file] : []));

export const useIsSending = (id: string) =>
  entryFiles.useValue(all => all.some(({ place, isSending }) => place.id === id && isSending));

/** How often the photos and videos of an entry have changed: a list that was read before doesn't show it. */
const changes = createShared<Readonly<Record<string, number | undefined>>>({});

export const useMediaChanges = (id: string) => changes.useValue(all => all[id] ?? 0);

export function tellMediaChanged(id: string): void {
  changes.set({ ...changes.get(), [id]: (changes.get()[id] ?? 0) + 1 });
}
