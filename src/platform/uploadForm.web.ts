import type { UploadFile, UploadProgress } from '@/platform/uploadForm';

/** As long as a phone waits for a connection on which nothing moves. */
const STALLED = 60_000;

export async function postForm(
  url: string,
  fields: Record<string, string>,
  file: UploadFile,
  onProgress?: UploadProgress,
): Promise<{ status: number }> {
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(name, value));
  const source = await fetch(file.uri);
  // A kept video that is gone answers with a page of text, which must not be stored in its place.
  if (!source.ok) throw new Error(`The file can’t be read (${source.status}).`);
  form.append('file', new Blob([await source.blob()], { type: file.type }), file.name);

  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer = setTimeout(() => request.abort(), STALLED);
    const fail = () => reject(new Error('The connection was lost.'));

    request.upload.onprogress = ({ loaded, total }) => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), STALLED);
      onProgress?.(loaded, total);
    };
    request.onload = () => {
      const { status } = request;
      if (status >= 200 && status <= 299) resolve({ status });
      else reject(new Error(`The file couldn’t be uploaded (${status}).`));
    };
    request.onerror = fail;
    request.onabort = fail;
    request.onloadend = () => clearTimeout(timer);
    request.open('POST', url);
    request.setRequestHeader('Accept', 'application/json');
    request.send(form);
  });
}
