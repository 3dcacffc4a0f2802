import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { State } from '../records/state';
import { FileKind } from '../records/uploads';
import { newUpload } from '../subjects/uploads';

interface Sender {
  userId: string;
  childId: string;
  updatedAt: string;
}

/** A short film of a child at play, for the record that it belongs to */
export function addClip(ownerId: string, sender: Sender, state: State): void {
  const video = addFile('mp4', 'video/mp4', FileKind.video, ownerId, sender, state);
  addFile('jpg', 'image/jpeg', FileKind.picture, video, sender, state);
}

/** The still picture of a video belongs to the video */
function addFile(
  fileExt: string,
  mime: string,
  kind: number,
  ownerId: string,
  { userId, childId, updatedAt }: Sender,
  state: State,
): string {
  const path = fileURLToPath(new URL(`../content/clips/teddy-kicks-ball.${fileExt}`, import.meta.url));
  const upload = newUpload(state, {
    ownerId,
    userId,
    childId,
    kind,
    fileExt,
    file: { path, size: statSync(path).size, mime },
    isConfirmed: true,
    createdAt: updatedAt,
  });
  return upload.id;
}
