import { File, Paths, UploadType } from 'expo-file-system';

import { isWebAddress } from '@/platform/address';

export type UploadFile = { uri: string; name: string; type: string };
export type UploadProgress = (sent: number, total: number) => void;

/**
 * Posts the fields and then the part "file", which has the name that the file has on the phone. Rejects without an
 * answer or with one outside 2xx.
 */
export async function postForm(
  url: string,
  fields: Record<string, string>,
  file: UploadFile,
  onProgress?: UploadProgress,
): Promise<{ status: number }> {
  // A video that the service keeps already can be attached to something else.
  const fetched = isWebAddress(file.uri) && new File(Paths.cache, `upload-${Math.random()}.mp4`);
  try {
    const source = fetched ? await File.downloadFileAsync(file.uri, fetched) : new File(file.uri);
    const { status } = await source.upload(url, {
      uploadType: UploadType.MULTIPART,
      parameters: fields,
      fieldName: 'file',
      mimeType: file.type,
      headers: { Accept: 'application/json' },
      // In the background iOS tries for days: the user would never hear of a failure.
      sessionType: 'foreground',
      onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
    });
    if (status < 200 || status > 299) throw new Error(`The file couldn’t be uploaded (${status}).`);
    return { status };
  } finally {
    if (fetched && fetched.exists) fetched.delete();
  }
}
