import { useEffect } from 'react';

import type { PickedFile } from '@/platform/mediaPicker';
import { createUnsentFiles } from '@/services/unsentFiles';

/** Photos that the service does not have yet; the profile shows them and sends them again. */
const photos = createUnsentFiles<{ childId: string; photo: PickedFile }>('children', {
  addressOf: ({ photo }) => photo.path,
  asLeft: item => item,
});

export const unsentPhotoOf = (id: string): PickedFile | undefined =>
  photos.get().find(({ childId }) => childId === id)?.photo;

/** What an earlier run of the app has left comes a moment later. */
export function useUnsentPhoto(id: string): PickedFile | undefined {
  useEffect(() => void photos.find(), []);
  return photos.useValue(() => unsentPhotoOf(id));
}

export function keepUnsentPhoto(id: string, photo?: PickedFile): void {
  photos.change(now => [...now.filter(({ childId }) => childId !== id), ...(photo ? [{ childId: id, photo }] : [])]);
}
