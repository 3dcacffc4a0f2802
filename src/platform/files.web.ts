import { safeFileName } from '@/platform/fileNames';

export { safeFileName };

/** A browser gives a page no folders: a path is only the name under which a file may be saved. */
export function passingFolder(): string {
  return '';
}

/** Fetches a file into the page and gives its address there. */
export async function downloadFile(url: string, _path?: string): Promise<string> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The file can’t be fetched (${response.status}).`);
  return URL.createObjectURL(await response.blob());
}

/** The browser itself numbers a name that is taken. */
export async function freeName(_folder: string, name: string): Promise<string> {
  return safeFileName(name);
}

/** Saves the file at an address of this page among the user's downloads. */
export async function saveInBrowser(pageAddress: string, name: string): Promise<void> {
  const link = document.createElement('a');
  link.href = pageAddress;
  link.download = safeFileName(name);
  link.click();
}

export async function saveToDevice({ url, name }: { url: string; name: string; mime: string }): Promise<void> {
  await saveInBrowser(await downloadFile(url), name);
}

/** Only kinds that can't bring scripts into the app's own page open in a tab; all others are saved. */
export async function viewFile(path: string, mime?: string): Promise<void> {
  const blob = await (await fetch(path)).blob();
  const type = mime ?? blob.type;
  if (!/^(application\/pdf|image\/(png|jpeg|gif|webp)|video\/.+|audio\/.+)$/.test(type)) {
    return saveInBrowser(path, 'file');
  }
  const page = URL.createObjectURL(new Blob([blob], { type }));
  // Long after the press that asked for it, a browser opens no tab.
  if (!window.open(page, '_blank')) await saveInBrowser(page, 'Report');
}
