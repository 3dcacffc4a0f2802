import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { State } from '../records/state';
import { FileKind, type Upload } from '../records/uploads';
import { newUpload } from '../subjects/uploads';

type Clip = 'teddy-kicks-ball' | 'blocks-become-a-tower' | 'crayon-scribbles';

type Place = Pick<Upload, 'ownerId' | 'userId' | 'childId' | 'createdAt'>;

/** One of the sample videos of content/clips, as if the family had filmed it. Its still picture belongs to the video. */
export function addClip(clip: Clip, { ownerId, userId, childId, createdAt }: Place, state: State): Upload {
  const add = (owner: string, kind: number, fileExt: string, mime: string) => {
    const path = fileURLToPath(new URL(`../content/clips/${clip}.${fileExt}`, import.meta.url));
    const file = { path, size: statSync(path).size, mime };
    return newUpload(state, { ownerId: owner, userId, childId, kind, fileExt, file, isConfirmed: true, createdAt });
  };
  const video = add(ownerId, FileKind.video, 'mp4', 'video/mp4');
  add(video.id, FileKind.picture, 'jpg', 'image/jpeg');
  return video;
}
