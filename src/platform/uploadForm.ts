import { File, FileMode, Paths } from 'expo-file-system';

import { isWebAddress } from '@/platform/address';

export type UploadFile = { uri: string; name: string; type: string };
export type UploadProgress = (sent: number, total: number) => void;

const PIECE = 512 * 1024;

/**
 * Posts the fields in their order and then the part "file". Rejects without an answer or with one outside 2xx.
 *
 * The system's own ways to send a form either hold the whole file in memory or mix up the fields. So the form
 * is put together on the disk, piece by piece, and sent from there.
 */
export async function postForm(
  url: string,
  fields: Record<string, string>,
  file: UploadFile,
  onProgress?: UploadProgress,
): Promise<{ status: number }> {
  const boundary = `form-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
  const form = new File(Paths.cache, boundary);
  const fetched = new File(Paths.cache, `${boundary}-file`);
  try {
    // A video that the service keeps already can be attached to something else.
    const source = isWebAddress(file.uri) ? await File.downloadFileAsync(file.uri, fetched) : new File(file.uri);
    await writeForm(form, boundary, fields, file, source);
    const { status } = await form.upload(url, {
      headers: { Accept: 'application/json', 'Content-Type': `multipart/form-data; boundary=${boundary}` },
      // In the background iOS tries for days: the user would never hear of a failure.
      sessionType: 'foreground',
      onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
    });
    if (status < 200 || status > 299) throw new Error(`The file was refused (${status}).`);
    return { status };
  } finally {
    for (const temporary of [form, fetched]) if (temporary.exists) temporary.delete();
  }
}

async function writeForm(
  form: File,
  boundary: string,
  fields: Record<string, string>,
  file: UploadFile,
  content: File,
) {
  const encoder = new TextEncoder();
  const source = content.open(FileMode.ReadOnly);
  try {
    form.create();
    const target = form.open(FileMode.WriteOnly);
    try {
      const write = (text: string) => target.writeBytes(encoder.encode(text));
      for (const [name, value] of Object.entries(fields)) {
        write(`--${boundary}\r\nContent-Disposition: form-data; name="${quoted(name)}"\r\n\r\n${value}\r\n`);
      }
      write(`--${boundary}\r\nContent-Disposition: form-data; name="file"; filename="${quoted(file.name)}"\r\n`);
      write(`Content-Type: ${quoted(file.type)}\r\n\r\n`);
      for (let piece = source.readBytes(PIECE); piece.length > 0; piece = source.readBytes(PIECE)) {
        target.writeBytes(piece);
        await touchesFirst();
      }
      write(`\r\n--${boundary}--\r\n`);
    } finally {
      target.close();
    }
  } finally {
    source.close();
  }
}

/** Reading and writing hold up everything else, so the user's touches get their turn in between. */
const touchesFirst = () => new Promise(resolve => setTimeout(resolve));

const quoted = (text: string) => text.replace(/"/g, '%22').replace(/\r/g, '%0D').replace(/\n/g, '%0A');
