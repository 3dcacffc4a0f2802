/*
 * Registers the bundled clips as confirmed uploads, as if a user had sent them.
 */
import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { State } from '../records/state';
import { FileKind, type Upload } from '../records/uploads';
import { newUpload } from '../subjects/uploads';

export type Clip = 'teddy-kicks-ball' | 'blocks-become-a-tower' | 'crayon-scribbles';

interface Place {
  /** the record that the video belongs to */
  ownerId: string;
  userId: string;
  childId: string;
  createdAt: string;
}

/** A short video with its still picture, which belongs to the video */
export function addClip(place: Place, state: State, clip: Clip = 'teddy-kicks-ball'): Upload {
  // The video comes first because the picture needs its id as owner.
  const video = addFile(`${clip}.mp4`, 'video/mp4', FileKind.video, place, state);
  addFile(`${clip}.jpg`, 'image/jpeg', FileKind.picture, { ...place, ownerId: video.id }, state);
  return video;
}

function addFile(name: string, mime: string, kind: number, place: Place, state: State): Upload {
  const path = fileURLToPath(new URL(`../content/clips/${name}`, import.meta.url));
  // Reading the size throws if the file isn't there, so a new clip name needs both an .mp4 and a
  // .jpg in the clips folder.
  const file = { path, size: statSync(path).size, mime };
  // The last three characters are the extension, which holds for mp4 and jpg but not for a longer
  // one.
  return newUpload(state, { ...place, kind, fileExt: name.slice(-3), file, isConfirmed: true });
}
