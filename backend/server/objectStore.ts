import busboy from 'busboy';
import { createWriteStream } from 'node:fs';
import { rename, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import type { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { fileKey } from '../subjects/uploads';
import { sendFile } from './files';
import { HttpError, type Exchange } from './http';
import { lateness, takePlannedUpload } from './plans';

/**
 * Takes the presigned form of an upload target: its fields first, the file last. 204 is the only success, and only
 * then does the upload hold a file.
 */
export async function takeFile(exchange: Exchange): Promise<void> {
  const { request, response } = exchange;
  const form = busboy({ headers: request.headers, limits: { files: 1 } });
  const fields: Record<string, string> = {};
  let stored: Promise<void> | undefined;
  form.on('field', (name, value) => {
    // what comes after the file isn't part of the signed form
    if (!stored) fields[name] = value;
  });
  form.on('file', (_, file, info) => {
    // a client that goes away in the middle must not take the backend with it
    file.on('error', () => undefined);
    stored = store(file, info, fields, exchange);
    // a refusal is answered when the whole form has come, or a browser takes it for a broken connection
    stored.catch(() => file.resume());
  });
  await pipeline(request, form);
  if (!stored) throw new HttpError(400, 'The form holds no file.');
  await stored;
  response.writeHead(204).end();
}

async function store(file: Readable, info: busboy.FileInfo, fields: Record<string, string>, exchange: Exchange) {
  const { backend, request } = exchange;
  const upload = backend.state.uploads.find(other => fileKey(other) === fields.key);
  if (!upload || upload.signature !== fields.signature) {
    throw new HttpError(403, 'The form is not signed for this file.');
  }
  const user = backend.state.users.find(({ id }) => id === upload.userId)?.email ?? null;
  const name = info.filename ?? '';
  backend.control.received.push({
    kind: 'upload',
    at: backend.now().toISOString(),
    user,
    name,
  });

  const plan = takePlannedUpload(backend.control, name);
  if (plan?.give === 'refuse') throw new HttpError(plan.status ?? 403, 'The store refuses this file.');
  if (plan?.give === 'cut') {
    request.socket.destroy();
    throw new Error('The upload was cut.');
  }
  const path = join(backend.folder, fileKey(upload));
  try {
    await pipeline(file, createWriteStream(`${path}.part`));
    await rename(`${path}.part`, path);
  } catch (error) {
    await rm(`${path}.part`, { force: true });
    throw error;
  }
  if (plan?.give === 'late') await lateness(backend.control, plan.ms);
  upload.file = { path, size: (await stat(path)).size, mime: info.mimeType };
}

export async function giveFile({ request, response, url, backend }: Exchange): Promise<void> {
  const key = url.pathname.slice('/store/'.length);
  const file = backend.state.uploads.find(upload => fileKey(upload) === key)?.file;
  if (!file) throw new HttpError(404, 'There is no such file.');
  // whatever else was sent is only ever downloaded, never run as a page
  const isMedia = /^(image\/(?!svg)|video\/|audio\/)/.test(file.mime);
  await sendFile(request, response, file.path, isMedia ? file.mime : 'application/octet-stream');
}
