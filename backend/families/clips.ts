import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { State } from '../records/state';
import { FileKind } from '../records/uploads';
import { newUpload } from '../subjects/uploads';

interface Place {
  /** the record that the video belongs to */
  ownerId: string;
  userId: string;
  childId: string;
  createdAt: string;
}

/** A short video with its still picture, which belongs to the video */
export function addClip(place: Place, state: State): void {
  const video = addFile('mp4', 'video/mp4', FileKind.video, place, state);
  addFile('jpg', 'image/jpeg', FileKind.picture, { ...place, ownerId: video }, state);
}

function addFile(fileExt: string, mime: string, kind: number, place: Place, state: State): string {
  const path = fileURLToPath(new URL(`../content/clips/teddy-kicks-ball.${fileExt}`, import.meta.url));
  const file = { path, size: statSync(path).size, mime };
  return newUpload(state, { ...place, kind, fileExt, file, isConfirmed: true }).id;
}
