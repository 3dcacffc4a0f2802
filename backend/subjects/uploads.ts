import { randomBytes } from 'node:crypto';
import { newId, type State } from '../records/state';
import { FileKind, type Upload } from '../records/uploads';
import { signedInUser, type Context } from './context';

const ID_PREFIX = 'UploadType-';

export interface FileDescription {
  kind?: number;
  fileExt?: string;
  url?: string;
}

export interface UploadTarget {
  id: string;
  upload_url: { url: string; fields: Record<string, string> };
}

export function newUpload(
  state: State,
  given: Partial<Upload> & Pick<Upload, 'ownerId' | 'userId' | 'childId' | 'kind' | 'fileExt' | 'createdAt'>,
): Upload {
  const upload: Upload = {
    id: newId(state, 'UploadType'),
    signature: randomBytes(16).toString('hex'),
    file: null,
    isConfirmed: false,
    ...given,
  };
  state.uploads.push(upload);
  return upload;
}

/** One presigned form target for each described file, in the same order; `owner` is the record it will belong to */
export function createTargets(
  files: FileDescription[] | null | undefined,
  owner: { id: string; childId?: string | null },
  context: Context,
): UploadTarget[] {
  const user = signedInUser(context);
  return (files ?? []).map(file => {
    const upload = newUpload(context.state, {
      ownerId: owner.id,
      userId: user.id,
      childId: owner.childId ?? null,
      kind: file.kind === FileKind.video ? FileKind.video : FileKind.picture,
      fileExt: /^[a-z0-9.+-]{1,20}$/i.test(file.fileExt ?? '') ? file.fileExt! : 'bin',
      createdAt: context.now().toISOString(),
    });
    return {
      id: upload.id.slice(ID_PREFIX.length),
      upload_url: {
        url: `${context.address}/store`,
        fields: { key: fileKey(upload), signature: upload.signature },
      },
    };
  });
}

/** The uploads of a record that arrived and were confirmed, in the order in which they were asked for */
export function storedUploads(ownerId: string, context: Pick<Context, 'state'>): Upload[] {
  return context.state.uploads.filter(
    upload => (upload.ownerId === ownerId || upload.answerIds?.includes(ownerId)) && upload.file && upload.isConfirmed,
  );
}

/** The same as the app's lists of photos and videos have them */
export function storedMedia(ownerId: string, context: Context) {
  return storedUploads(ownerId, context).map(upload => ({
    id: upload.id,
    file_url: fileAddress(upload, context),
    file_kind: upload.kind,
    video_thumbnail: stillAddress(upload, context),
  }));
}

/** A stored video of the child, which another record may show as well */
export function knownMemory(given: string, childId: string, { state }: Pick<Context, 'state'>): Upload {
  const memory = state.uploads.find(
    upload =>
      upload.id === uploadId(given) &&
      upload.childId === childId &&
      upload.kind === FileKind.video &&
      upload.isConfirmed,
  );
  if (!memory) throw new Error('This video is no longer available.');
  return memory;
}

export function fileAddress(upload: Upload, context: Context): string {
  return `${context.address}/store/${fileKey(upload)}`;
}

/** A still picture for a video, the picture itself otherwise */
export function stillAddress(upload: Upload, context: Context): string {
  if (upload.kind !== FileKind.video) return fileAddress(upload, context);
  const [still] = storedUploads(upload.id, context);
  return still ? fileAddress(still, context) : `${context.address}/scenes/care_film-frames.svg`;
}

export function fileKey(upload: Upload): string {
  return `${upload.id}-${upload.signature.slice(0, 8)}.${upload.fileExt}`;
}

/** Targets carry the bare number of an upload, which comes back with and without its prefix */
export function uploadId(given: string): string {
  return given.startsWith(ID_PREFIX) ? given : ID_PREFIX + given;
}
