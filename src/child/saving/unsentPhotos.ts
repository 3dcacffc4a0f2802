import { createShared } from '@/common/createShared';
import type { PickedFile } from '@/platform/mediaPicker';
import { announceUnsentFiles } from '@/services/unsent';

/** Photos that the service does not have yet, by the child's id; the profile shows them and sends them again. */
const photos = createShared<Readonly<Record<string, PickedFile | undefined>>>({});
announceUnsentFiles(() => Object.values(photos.get()).some(Boolean));

export const unsentPhotoOf = (childId: string) => photos.get()[childId];

export const useUnsentPhoto = (childId: string) => photos.useValue(all => all[childId]);

export function keepUnsentPhoto(childId: string, photo?: PickedFile): void {
  photos.set({ ...photos.get(), [childId]: photo });
}
